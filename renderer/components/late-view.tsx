import { lazy, useState, type ComponentType } from 'react'

/** Code that holds the view under this name; other exports don't matter. */
export type CodeOf<Name extends string, Props> = Readonly<Record<Name, ComponentType<Props>>>

/**
 * A view whose code comes when it is first drawn; the `Suspense` around it shows what stands there
 * until then. Code that has come already is drawn at once: `load` may give it without a promise.
 */
export function lateView<Name extends string, Props extends object>(
  load: () => CodeOf<Name, Props> | Promise<CodeOf<Name, Props>>,
  name: Name,
): ComponentType<Props> {
  const pick = (code: CodeOf<Name, Props>): ComponentType<Props> => code[name]
  const Lazy = lazy(async () => ({
    default: pick(await load()),
  })) as unknown as ComponentType<Props>

  return function LateView(props) {
    const [View] = useState(() => {
      const code = load()
      return code instanceof Promise ? Lazy : pick(code)
    })
    return <View {...props} />
  }
}
