import { Checkbox } from 'kivo-components/checkbox.tsx'
import { useIsMobile } from 'kivo-components/use-is-mobile.ts'
import { Iconfonts } from 'kivo-design/iconfonts.ts'
import type { ComponentProps } from 'react'

/** The checkbox that selects a note, or the one that selects all notes of the list. */
export function SelectionBox(props: ComponentProps<typeof Checkbox>) {
  return (
    <Checkbox
      size={useIsMobile() ? 20 : 24}
      uncheckedIconfont={Iconfonts.Checkbox}
      checkedIconfont={Iconfonts.CheckboxSel}
      indeterminateIconfont={Iconfonts.ListCheck}
      {...props}
    />
  )
}
