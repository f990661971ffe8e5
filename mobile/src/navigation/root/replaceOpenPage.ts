import { fieldAt } from '@corvane/core';
import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';

/** For a stack's `UNSTABLE_router`. By default, `navigate` to the current page keeps its state, such as a quantity. */
export const replaceOpenPage = <Action extends NavigationAction>({
  getStateForAction,
}: Router<StackNavigationState<ParamListBase>, Action>): Partial<
  Router<StackNavigationState<ParamListBase>, Action>
> => ({
  getStateForAction(state, action, options) {
    const currentPage = state.routes[state.index];
    const { type, payload } = action;
    const targetsCurrentPage = type === 'NAVIGATE' && fieldAt(payload, 'name') === currentPage?.name;
    // If `navigate` opens a screen inside the page, replacing the page would lose its other screens.
    const opensInnerScreen = !!fieldAt(fieldAt(payload, 'params'), 'screen');
    if (!targetsCurrentPage || opensInnerScreen) return getStateForAction(state, action, options);
    return getStateForAction(state, { ...action, type: 'REPLACE' }, options);
  },
});
