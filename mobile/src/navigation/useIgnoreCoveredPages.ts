import { type NavigationAction, NavigationContext, type NavigationState, type Router } from '@react-navigation/native';
import { useContext } from 'react';

// A covered page may change its own parameters.
const PARAMETER_ACTIONS = ['SET_PARAMS', 'REPLACE_PARAMS'];

// A covered page may close or replace itself.
const ACTIONS_ON_ITSELF = ['GO_BACK', 'REPLACE'];

const checkedByOwnNavigator = new WeakSet<NavigationAction>();

const actionsOfInactivePages = new WeakSet<NavigationAction>();

/** For a navigator's `UNSTABLE_router`. Stops covered pages from opening others, for example after a late response. */
export function useIgnoreCoveredPages() {
  const parentNavigation = useContext(NavigationContext);

  return <State extends NavigationState, Action extends NavigationAction>(
    router: Router<State, Action>,
  ): Router<State, Action> => ({
    ...router,
    getStateForAction(state, action, options) {
      const { type, source, target } = action;
      // Actions with a `target` may change a covered page on purpose. For example, `closePage` sends such actions.
      const isAllowed = checkedByOwnNavigator.has(action) || !source || !!target || PARAMETER_ACTIONS.includes(type);
      // React Navigation may pass the action on to other navigators, which must not block the action.
      checkedByOwnNavigator.add(action);
      const isInFront = state.routes[state.index]?.key === source && (parentNavigation?.isFocused() ?? true);
      if (isAllowed || isInFront) return router.getStateForAction(state, action, options);

      actionsOfInactivePages.add(action);
      const isOpen = state.routes.some(({ key }) => key === source);
      if (!isOpen || !ACTIONS_ON_ITSELF.includes(type)) return state;
      // Without the `target`, the action would close or replace the page in front.
      return router.getStateForAction(state, { ...action, target: state.key }, options) ?? state;
    },
    shouldActionChangeFocus: (action) => !actionsOfInactivePages.has(action) && router.shouldActionChangeFocus(action),
  });
}
