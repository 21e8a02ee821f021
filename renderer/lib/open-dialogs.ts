/** Whether any dialog is open, so that hints and offers stay quiet. */
export function hasAnyOpenDialogInDOM(): boolean {
  return document.querySelector(':is([role=dialog], [role=alertdialog])[data-state=open]') !== null
}
