import { type NavigationAction, NavigationContext, type NavigationState, type Router } from '@react-navigation/native';
import { useContext } from 'react';

// A page may change its own parameters at any time.
const PARAMETER_ACTIONS = ['SET_PARAMS', 'REPLACE_PARAMS'];

// It may also close, or make way for its successor, under whatever has covered it by then.
const ACTIONS_ON_ITSELF = ['GO_BACK', 'REPLACE'];

// What the page's own navigator lets through goes on to the navigators above, which do not know the page.
const checkedActions = new WeakSet<NavigationAction>();

// A page that navigates comes to the front, and whatever covers it closes, even if the stack itself stays as it was.
const ignoredActions = new WeakSet<NavigationAction>();

/**
 * For `UNSTABLE_router`. A page that is covered or closing opens and closes nothing but itself: neither by the second of
 * two quick presses, nor by an answer that comes after the customer has moved on. A gesture names its target, and always
 * counts.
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
      // With the stack as its target, the action concerns the page itself, and not the one in front.
      return router.getStateForAction(state, { ...action, target: state.key }, options) ?? state;
    },
    shouldActionChangeFocus: (action) => !ignoredActions.has(action) && router.shouldActionChangeFocus(action),
  });
}
