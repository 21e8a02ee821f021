let count = 0

/** An editor holds changes that are saved nowhere yet; gives the function that ends it. */
export function holdUnsavedEdits(): () => void {
  count += 1
  return () => {
    count -= 1
  }
}

export const hasUnsavedEdits = () => count > 0
