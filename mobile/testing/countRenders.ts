import { screen } from '@testing-library/react-native';

/** Each render replaces the component's list of hooks, so `countRenders` can see which instances have rendered. */
const hookListsOf = (component: string): unknown[] =>
  screen.UNSAFE_root.findAll(({ type }) => typeof type === 'function' && type.name === component).map(
    (instance) => Reflect.get(instance, '_currentFiber').call(instance).memoizedState,
  );

/** Resolves with a text for `printMeasurement` (bench/bench.ts), such as "1 of 20 (target 1 at most)". */
export async function countRenders(component: string, change: () => Promise<unknown>) {
  const before = hookListsOf(component);
  await change();
  const rendered = hookListsOf(component).filter((hooks) => !before.includes(hooks));
  return `${rendered.length} of ${before.length} (target 1 at most)`;
}
