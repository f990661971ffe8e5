import { type NavigationAction, NavigationContext, type NavigationState, type Router } from '@react-navigation/native';
import { useContext } from 'react';

// The actions that change a page's own parameters. A page may always use them.
const PARAMETER_ACTIONS = ['SET_PARAMS', 'REPLACE_PARAMS'];

// The actions with which a covered page may close or replace itself.
const ACTIONS_ON_ITSELF = ['GO_BACK', 'REPLACE'];

// Actions that a navigator has already checked. If it can't handle an action, React Navigation passes the action on to
// the parent navigator. The parent must not check it again: the page isn't one of its own routes, so the page would
// seem to be covered.
const checkedActions = new WeakSet<NavigationAction>();

// Actions that came from a covered page. They must not change the focus. Otherwise, the page's navigator would come to
// the front, and the pages that cover it would close.
const ignoredActions = new WeakSet<NavigationAction>();

/**
 * Returns the `UNSTABLE_router` prop for a navigator. With it, a page that is covered by another page, or is already
 * closing, can't open pages any more. Otherwise the second of two quick presses, or a late response, would take the
 * customer away from the page in front. Actions with a `target`, such as a swipe back, are always allowed.
 */
export function useIgnoreCoveredPages() {
  const parentNavigation = useContext(NavigationContext);

  return <State extends NavigationState, Action extends NavigationAction>(
    router: Router<State, Action>,
  ): Router<State, Action> => ({
    ...router,
    getStateForAction(state, action, options) {
      const { type, source, target } = action;
      const isAllowed = checkedActions.has(action) || !source || !!target || PARAMETER_ACTIONS.includes(type);
      checkedActions.add(action);
      const isInFront = state.routes[state.index]?.key === source && (parentNavigation?.isFocused() ?? true);
      if (isAllowed || isInFront) return router.getStateForAction(state, action, options);

      ignoredActions.add(action);
      const isOpen = state.routes.some(({ key }) => key === source);
      if (!isOpen || !ACTIONS_ON_ITSELF.includes(type)) return state;
      // Set the navigator as the `target`. Otherwise, the action would close or replace the page in front instead of
      // this one.
      return router.getStateForAction(state, { ...action, target: state.key }, options) ?? state;
    },
    shouldActionChangeFocus: (action) => !ignoredActions.has(action) && router.shouldActionChangeFocus(action),
  });
}
