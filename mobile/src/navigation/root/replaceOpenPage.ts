import { fieldAt } from '@corvane/core';
import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';

/**
 * Pass this to a stack as `UNSTABLE_router`. If `navigate` names the page that is already in front, a new page then
 * replaces it. By default, the old page would stay, with everything that the customer has chosen in it, and only get
 * new parameters. The default still applies if `navigate` also names a screen inside the page.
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
