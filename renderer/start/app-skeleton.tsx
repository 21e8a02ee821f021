/** The workbench's outline, as the start page draws it before any code has come. */
export function AppSkeleton() {
  return (
    <div className="app-skeleton" aria-busy>
      <div className="app-skeleton__sidebar" />
      <div className="app-skeleton__main">
        <div className="app-skeleton__block app-skeleton__block--header" />
        <div className="app-skeleton__block app-skeleton__block--body" />
      </div>
    </div>
  )
}
