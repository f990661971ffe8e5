import { fieldAt } from '@corvane/core';
import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';

/**
 * If `navigate` targets the current page, replaces this page with a new one. By default, React Navigation keeps the
 * page and its state, such as the previous product's quantity. Use this as a stack's `UNSTABLE_router`.
 */
export const replaceOpenPage = <Action extends NavigationAction>({
  getStateForAction,
}: Router<StackNavigationState<ParamListBase>, Action>): Partial<
  Router<StackNavigationState<ParamListBase>, Action>
> => ({
  getStateForAction(state, action, options) {
    const currentPage = state.routes[state.index];
    const { type, payload } = action;
    const targetsCurrentPage = type === 'NAVIGATE' && fieldAt(payload, 'name') === currentPage?.name;
    // Don't replace the page if `navigate` opens a screen inside it. Otherwise, the page's other screens would be lost.
    const opensInnerScreen = !!fieldAt(fieldAt(payload, 'params'), 'screen');
    if (!targetsCurrentPage || opensInnerScreen) return getStateForAction(state, action, options);
    return getStateForAction(state, { ...action, type: 'REPLACE' }, options);
  },
});
