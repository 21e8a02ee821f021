import * as Primitive from 'radix-ui/context-menu'
import { createMenuParts } from './menu.tsx'

const parts = createMenuParts(Primitive)

export const ContextMenu = Primitive.Root
/** Opens the menu at each `contextmenu` event that reaches it, also one sent by code. */
export const ContextMenuTrigger = Primitive.Trigger
export const ContextMenuContent = parts.Content
export const ContextMenuGroup = Primitive.Group
export const ContextMenuItem = parts.Item
export const ContextMenuCheckboxItem = parts.CheckboxItem
export const ContextMenuRadioGroup = Primitive.RadioGroup
export const ContextMenuRadioItem = parts.RadioItem
export const ContextMenuSeparator = parts.Separator
