import { type NavigationAction, NavigationContext, type NavigationState, type Router } from '@react-navigation/native';
import { useContext } from 'react';

// The actions that change a page's own parameters. A page may always use them.
const PARAMETER_ACTIONS = ['SET_PARAMS', 'REPLACE_PARAMS'];

// The actions with which a covered page may close or replace itself.
const ACTIONS_ON_ITSELF = ['GO_BACK', 'REPLACE'];

// Actions that were already checked in the page's own navigator. If that navigator passes them on, its parents must not
// check them again, because they don't know the page.
const checkedActions = new WeakSet<NavigationAction>();

// By default, a navigator comes to the front when one of its pages navigates, even if nothing changes in it. An ignored
// action must not do that, because it would close what covers the page.
const ignoredActions = new WeakSet<NavigationAction>();

/**
 * Returns a value for `UNSTABLE_router`. A page that is covered or closing can then only close or replace itself.
 * Otherwise the second of two quick presses, or a late response, would take the customer away from the page in front. A
 * gesture names its `target`, and is always allowed.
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
      // With the stack as its target, the action applies to this page, and not to the one in front.
      return router.getStateForAction(state, { ...action, target: state.key }, options) ?? state;
    },
    shouldActionChangeFocus: (action) => !ignoredActions.has(action) && router.shouldActionChangeFocus(action),
  });
}
