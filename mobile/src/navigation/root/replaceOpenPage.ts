import { fieldAt } from '@corvane/core';
import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';

/**
 * For `UNSTABLE_router`: if `navigate` names the page in front, a new page replaces it. By default, the page would only
 * get the new parameters, and keep what the customer has chosen in it. A stack isn't replaced if `navigate` also names
 * one of its screens.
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
    if (!isOpen || fieldAt(fieldAt(payload, 'params'), 'screen')) return getStateForAction(state, action, options);
    return getStateForAction(state, { ...action, type: 'REPLACE' }, options);
  },
});
