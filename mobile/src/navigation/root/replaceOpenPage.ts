import { fieldAt } from '@corvane/core';
import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';

/**
 * By itself, `navigate` gives a page that is in front new parameters, and the page keeps what was chosen in it. Here it
 * lays a new page in its place. Only a stack that is named together with one of its screens stays open.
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
