import { type NavigationAction, NavigationContext, type NavigationState, type Router } from '@react-navigation/native';
import { useContext } from 'react';

// The actions that change a page's own parameters. A page may always use them.
const PARAMETER_ACTIONS = ['SET_PARAMS', 'REPLACE_PARAMS'];

// The actions with which a covered page may close or replace itself.
const ACTIONS_ON_ITSELF = ['GO_BACK', 'REPLACE'];

// Actions that the page's own navigator has already checked. If it passes an action on, its parent navigators must let
// the action through. The page isn't one of their own routes, so they would think that it is covered.
const checkedActions = new WeakSet<NavigationAction>();

// Actions that were ignored, because their page is covered. By default, a navigator comes to the front when one of its
// pages dispatches an action, even if the action changes nothing. The pages that cover the navigator would then close.
const ignoredActions = new WeakSet<NavigationAction>();

/**
 * Returns the `UNSTABLE_router` prop for a navigator. With it, a page that is covered or closing can only close or
 * replace itself. Otherwise the second of two quick presses, or a late response, would take the customer away from the
 * page in front. Actions with a `target`, such as a swipe back, are always allowed.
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
