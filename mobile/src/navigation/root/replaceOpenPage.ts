import { fieldAt } from '@corvane/core';
import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';

/**
 * If `navigate` targets the page in front, replaces it with a new page, without the customer's old choices. Pass this
 * function as a navigator's `UNSTABLE_router`.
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
    // Keep the page if `navigate` opens a screen inside it.
    if (!isOpen || fieldAt(fieldAt(payload, 'params'), 'screen')) return getStateForAction(state, action, options);
    return getStateForAction(state, { ...action, type: 'REPLACE' }, options);
  },
});
