/*
 * Runs a hook against a fresh test store that already holds the given menu, and returns the
 * store's `app` beside the usual `renderHook` result for later reads and dispatches.
 */
import type { MenuContent } from '@corvane/core';
import { createTestStore } from '@corvane/core/testing';
import { renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';

/** The listeners in `mobile/src/store/listeners` don't run. */
export function renderHookWithMenu<Result, Props>(
  menu: MenuContent,
  hook: (props: Props) => Result,
  initialProps?: Props,
) {
  const app = createTestStore();
  // Before rendering, so that the hook's first render already sees the menu.
  app.dispatch(app.slices.menu.actions.setMenu(menu));
  const rendered = renderHook(hook, {
    initialProps,
    wrapper: ({ children }) => <Provider store={app.store}>{children}</Provider>,
  });
  return { ...rendered, app };
}
