import { type NavigationAction, NavigationContext, type NavigationState, type Router } from '@react-navigation/native';
import { useContext } from 'react';

// A page may change its own parameters at any time.
const OWN_PARAMETERS = ['SET_PARAMS', 'REPLACE_PARAMS'];

// What the page's own navigator lets through goes on to the navigators above, which do not know the page.
const judged = new WeakSet<NavigationAction>();

/**
 * For `UNSTABLE_router`. A page that is covered or closing opens and closes nothing: neither by the second of two quick
 * presses, nor by an answer that comes after the customer has moved on. A gesture names its target, and always counts.
 */
export function useFrontPageOnly() {
  const holder = useContext(NavigationContext);

  return <State extends NavigationState, Action extends NavigationAction>({
    getStateForAction,
  }: Router<State, Action>): Partial<Router<State, Action>> => ({
    getStateForAction(state, action, options) {
      const { type, source, target } = action;
      const isJudged = judged.has(action) || !source || !!target || OWN_PARAMETERS.includes(type);
      judged.add(action);
      const isInFront = state.routes[state.index]?.key === source && (holder?.isFocused() ?? true);
      return isJudged || isInFront ? getStateForAction(state, action, options) : state;
    },
  });
}
