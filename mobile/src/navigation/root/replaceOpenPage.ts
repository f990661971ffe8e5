import { fieldAt } from '@corvane/core';
import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';

/**
 * Replaces the open page if `navigate` opens the same page again. Otherwise, the customer's old choices would stay.
 * Pass this function to `UNSTABLE_router`.
 */
export const replaceOpenPage = <Action extends NavigationAction>({
  getStateForAction,
}: Router<StackNavigationState<ParamListBase>, Action>): Partial<
  Router<StackNavigationState<ParamListBase>, Action>
> => ({
  getStateForAction(state, action, options) {
    const front = state.routes[state.index];
    const { type, payload } = action;
    const isOpen = type === 'NAVIGATE' && fieldAt(payload, 'name') === front?.name;
    // If `navigate` also names a screen inside the page, keep the page.
    if (!isOpen || fieldAt(fieldAt(payload, 'params'), 'screen')) return getStateForAction(state, action, options);
    return getStateForAction(state, { ...action, type: 'REPLACE' }, options);
  },
});
