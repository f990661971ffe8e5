import { type NavigationAction, NavigationContext, type NavigationState, type Router } from '@react-navigation/native';
import { useContext } from 'react';

// The actions that change a page's own parameters. Allowed even while another page covers this page.
const PARAMETER_ACTIONS = ['SET_PARAMS', 'REPLACE_PARAMS'];

// The actions with which a covered page may close or replace itself.
const ACTIONS_ON_ITSELF = ['GO_BACK', 'REPLACE'];

const checkedByOwnNavigator = new WeakSet<NavigationAction>();

const actionsOfInactivePages = new WeakSet<NavigationAction>();

/**
 * Stops covered pages from opening other pages, for example after a late server response. Pass the result to a
 * navigator as `UNSTABLE_router`.
 */
export function useIgnoreCoveredPages() {
  const parentNavigation = useContext(NavigationContext);

  return <State extends NavigationState, Action extends NavigationAction>(
    router: Router<State, Action>,
  ): Router<State, Action> => ({
    ...router,
    getStateForAction(state, action, options) {
      const { type, source, target } = action;
      // Always allow actions with a `target`, because they may change a covered page on purpose. For example,
      // `closePage` sends such actions.
      const isAllowed = checkedByOwnNavigator.has(action) || !source || !!target || PARAMETER_ACTIONS.includes(type);
      // Mark the action as checked, in case React Navigation passes it on to other navigators. Otherwise, they could
      // block it, because they don't contain the page that sent it.
      checkedByOwnNavigator.add(action);
      const isInFront = state.routes[state.index]?.key === source && (parentNavigation?.isFocused() ?? true);
      if (isAllowed || isInFront) return router.getStateForAction(state, action, options);

      actionsOfInactivePages.add(action);
      const isOpen = state.routes.some(({ key }) => key === source);
      if (!isOpen || !ACTIONS_ON_ITSELF.includes(type)) return state;
      // Set the `target`. Otherwise, the action would close or replace the page in front instead of the covered page.
      return router.getStateForAction(state, { ...action, target: state.key }, options) ?? state;
    },
    shouldActionChangeFocus: (action) => !actionsOfInactivePages.has(action) && router.shouldActionChangeFocus(action),
  });
}
