import { Checkbox } from 'kivo-components/checkbox.tsx'
import { useIsMobile } from 'kivo-components/use-is-mobile.ts'
import { Iconfonts } from 'kivo-design/iconfonts.ts'
import type { ComponentProps } from 'react'

/** The box of a note, or of all of them. */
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
