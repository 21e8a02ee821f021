import {
  Breadcrumb,
  BreadcrumbItem,
  BreadcrumbLink,
  BreadcrumbList,
  BreadcrumbPage,
  BreadcrumbSeparator,
} from 'kivo-components/breadcrumb.tsx'
import {
  ContextMenu,
  ContextMenuCheckboxItem,
  ContextMenuContent,
  ContextMenuItem,
  ContextMenuSeparator,
  ContextMenuTrigger,
} from 'kivo-components/context-menu.tsx'
import { CutText } from 'kivo-components/cut-text.tsx'
import {
  DropdownMenu,
  DropdownMenuCheckboxItem,
  DropdownMenuContent,
  DropdownMenuGroup,
  DropdownMenuItem,
  DropdownMenuRadioGroup,
  DropdownMenuRadioItem,
  DropdownMenuSeparator,
  DropdownMenuTrigger,
} from 'kivo-components/dropdown-menu.tsx'
import { HoverCard, HoverCardContent, HoverCardTrigger } from 'kivo-components/hover-card.tsx'
import { IconButton } from 'kivo-components/icon-button.tsx'
import { NavLink } from 'kivo-components/nav-link.tsx'
import { Popover, PopoverContent, PopoverTrigger } from 'kivo-components/popover.tsx'
import { ScrollArea } from 'kivo-components/scroll-area.tsx'
import {
  PlainTabsList,
  PlainTabsTrigger,
  Tabs,
  TabsContent,
  TabsList,
  TabsTrigger,
} from 'kivo-components/tabs.tsx'
import { toast } from 'kivo-components/toast.tsx'
import { ToastBox } from 'kivo-components/toast-box.tsx'
import {
  Tooltip,
  TooltipContent,
  TooltipProvider,
  TooltipTrigger,
} from 'kivo-components/tooltip.tsx'
import { Button } from 'kivo-design/button.tsx'
import { Iconfonts } from 'kivo-design/iconfonts.ts'
import { Tiq } from 'kivo-design/tiq.tsx'
import { useState } from 'react'
import { Alert } from './dialogs.tsx'
import type { Samples } from './samples.ts'
import { Row, Section } from './section.tsx'

interface MenusProps {
  samples: Samples
}

export function Menus({ samples }: MenusProps) {
  return (
    <Section title="Menus and small overlays">
      <Row title="DropdownMenu and ContextMenu on a card that is a link">
        <Card samples={samples} />
      </Row>
      <Row title="DropdownMenu">
        <DropdownMenu>
          <DropdownMenuTrigger asChild>
            <Button variant="secondary">Menu</Button>
          </DropdownMenuTrigger>
          <DropdownMenuContent align="start">
            <DropdownMenuCheckboxItem checked>{samples.word}</DropdownMenuCheckboxItem>
            <DropdownMenuCheckboxItem disabled>{samples.word}</DropdownMenuCheckboxItem>
            <DropdownMenuItem inset>{samples.action}</DropdownMenuItem>
            <DropdownMenuSeparator />
            <DropdownMenuRadioGroup value="0">
              {samples.options.map((option, index) => (
                <DropdownMenuRadioItem key={option} value={String(index)} disabled={index === 2}>
                  {option}
                </DropdownMenuRadioItem>
              ))}
            </DropdownMenuRadioGroup>
          </DropdownMenuContent>
        </DropdownMenu>
      </Row>
      <Row title="Popover, HoverCard, Tooltip">
        <Popover>
          <PopoverTrigger asChild>
            <Button variant="secondary">Popover</Button>
          </PopoverTrigger>
          <PopoverContent className="max-w-80 p-4 type-body-14">
            {samples.description}
          </PopoverContent>
        </Popover>
        <HoverCard>
          <HoverCardTrigger>
            <Button variant="secondary">Hover card</Button>
          </HoverCardTrigger>
          <HoverCardContent className="max-w-80 p-4 type-body-14">
            {samples.description}
          </HoverCardContent>
        </HoverCard>
        <TooltipProvider>
          <Tooltip>
            <TooltipTrigger asChild>
              <Button variant="secondary">Tooltip</Button>
            </TooltipTrigger>
            <TooltipContent>{samples.description}</TooltipContent>
          </Tooltip>
        </TooltipProvider>
      </Row>
      <Row title="Toasts">
        <Button variant="secondary" onClick={() => toast.success(samples.word)}>
          Success
        </Button>
        <Button
          variant="secondary"
          onClick={() => toast.error(samples.title, { description: samples.description })}
        >
          Error
        </Button>
        <Button variant="secondary" onClick={() => toast.warning(samples.title)}>
          Warning
        </Button>
        <Button
          variant="secondary"
          onClick={() =>
            toast.success(samples.word, {
              action: { label: samples.options[1], onClick: () => {} },
            })
          }
        >
          With an action
        </Button>
        <div className="w-full md:w-auto">
          <ToastBox id="shown" type="success" title={samples.word} />
        </div>
        <div className="w-full md:w-auto">
          <ToastBox
            id="shown"
            type="warning"
            title={samples.title}
            description={samples.description}
            action={{ label: samples.options[1], onClick: () => {} }}
          />
        </div>
      </Row>
      <Row title="Tabs">
        <Tabs defaultValue="0" className="max-w-full">
          <TabsList>
            {samples.options.slice(0, 3).map((option, index) => (
              <TabsTrigger key={option} value={String(index)} disabled={index === 2}>
                {option}
              </TabsTrigger>
            ))}
          </TabsList>
          <TabsContent value="0" className="py-3">
            {samples.description}
          </TabsContent>
          <TabsContent value="1" className="py-3">
            {samples.title}
          </TabsContent>
        </Tabs>
        <Tabs defaultValue="0">
          <PlainTabsList className="flex gap-7">
            {samples.options.slice(0, 3).map((option, index) => (
              <PlainTabsTrigger key={option} value={String(index)} disabled={index === 2}>
                {option}
              </PlainTabsTrigger>
            ))}
          </PlainTabsList>
        </Tabs>
      </Row>
      <Row title="Breadcrumb, NavLink">
        <Breadcrumb>
          <BreadcrumbList>
            <BreadcrumbItem>
              <BreadcrumbLink href="#menus">{samples.word}</BreadcrumbLink>
            </BreadcrumbItem>
            <BreadcrumbSeparator />
            <BreadcrumbItem>
              <BreadcrumbPage>{samples.label}</BreadcrumbPage>
            </BreadcrumbItem>
          </BreadcrumbList>
        </Breadcrumb>
        <NavLink href="/dev/kit" className="group">
          <span className="group-data-active:text-brand">{samples.word}</span>
        </NavLink>
      </Row>
      <Row title="ScrollArea">
        <ScrollArea className="h-25 w-full rounded-xl border" viewportClassName="p-4" type="always">
          {samples.options.map((option) => (
            <p key={option} className="py-1">
              {samples.description}
            </p>
          ))}
        </ScrollArea>
      </Row>
    </Section>
  )
}

/** As in the lists of notes: the whole card is a link, and holds a menu that opens a dialog. */
function Card({ samples }: MenusProps) {
  const [presses, setPresses] = useState(0)
  const [asking, setAsking] = useState(false)
  return (
    <ContextMenu modal={false}>
      <ContextMenuTrigger asChild>
        <a
          href="#pressed"
          aria-label="Card"
          draggable={false}
          className="flex w-full items-center gap-3 rounded-2xl border p-4 pressable-card"
          onClick={(event) => {
            event.preventDefault()
            setPresses(presses + 1)
          }}
        >
          <CutText className="min-w-0 flex-1 type-title-16">{samples.title}</CutText>
          <output className="type-caption-14 text-ink-muted">{presses}</output>
          <DropdownMenu>
            <DropdownMenuTrigger asChild>
              <IconButton glyph={Iconfonts.More} aria-label="More" />
            </DropdownMenuTrigger>
            <DropdownMenuContent align="end">
              <DropdownMenuGroup>
                {samples.options.map((option) => (
                  <DropdownMenuItem key={option}>
                    <Tiq size={16}>{Iconfonts.Edit}</Tiq>
                    {option}
                  </DropdownMenuItem>
                ))}
              </DropdownMenuGroup>
              <DropdownMenuSeparator />
              <DropdownMenuItem className="text-danger-deep" onSelect={() => setAsking(true)}>
                <Tiq size={16}>{Iconfonts.DeleteLine}</Tiq>
                {samples.action}
              </DropdownMenuItem>
              <DropdownMenuItem disabled>
                <Tiq size={16}>{Iconfonts.Share2}</Tiq>
                {samples.word}
              </DropdownMenuItem>
            </DropdownMenuContent>
          </DropdownMenu>
          <Alert samples={samples} open={asking} onOpenChange={setAsking} />
        </a>
      </ContextMenuTrigger>
      <ContextMenuContent>
        <ContextMenuCheckboxItem checked>{samples.word}</ContextMenuCheckboxItem>
        <ContextMenuSeparator />
        <ContextMenuItem inset onSelect={() => setAsking(true)}>
          {samples.action}
        </ContextMenuItem>
      </ContextMenuContent>
    </ContextMenu>
  )
}
