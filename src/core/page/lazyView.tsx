import type { ComponentType } from 'react';
import { LazyValue } from './lazyValue';
import { prefetchable } from './prefetch';

/** A component whose code is prefetched when the app is idle, or loaded on its first render. */
export function lazyView<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
) {
  const code = new LazyValue(load);
  prefetchable(() => code.load());
  // biome-ignore lint/correctness/noComponentHookFactories: called once per module, like `lazy`.
  return function LazyView(props: Props) {
    const { default: View } = code.read();
    return <View {...props} />;
  };
}
