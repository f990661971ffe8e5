import { screen } from '@testing-library/react-native';

/** React gives a component a new list of hooks whenever it renders, and keeps the old one when it skips it. */
const hookListsOf = (component: string): unknown[] =>
  screen.UNSAFE_root.findAll(({ type }) => typeof type === 'function' && type.name === component).map(
    (instance) => Reflect.get(instance, '_currentFiber').call(instance).memoizedState,
  );

/** For a row of the bench: how many instances of the component render during `change`. */
export async function countRenders(component: string, change: () => Promise<unknown>) {
  const before = hookListsOf(component);
  await change();
  const rendered = hookListsOf(component).filter((hooks) => !before.includes(hooks));
  return `${rendered.length} of ${before.length} (target 1 at most)`;
}
