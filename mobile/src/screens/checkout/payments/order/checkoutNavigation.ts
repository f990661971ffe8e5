// These functions also work after the screen that called them has closed.
import { CommonActions, type NavigationAction, StackActions } from '@react-navigation/native';
import { navigationRef } from '../../../../config/navigation/navigationRef';
import type { RouteParams } from '../../../../config/navigation/routeParams';
import type { STACK_ROUTES } from '../../../../config/navigation/stackRoutes';

type CheckoutRoute = (typeof STACK_ROUTES)['CHECKOUT_STACK'][number];

const checkoutStack = () =>
  navigationRef.current?.getRootState()?.routes.find(({ name }) => name === 'CHECKOUT_STACK')?.state;

/** Also true if another screen covers this one. */
export const isOpenInCheckout = (name: CheckoutRoute) => !!checkoutStack()?.routes.some((route) => route.name === name);

/** Also closes the modals above the checkout stack. */
function dispatchInCheckout(action: NavigationAction) {
  const target = checkoutStack()?.key;
  if (!target) return;
  navigationRef.current?.dispatch(StackActions.popTo('CHECKOUT_STACK', undefined, { merge: true }));
  navigationRef.current?.dispatch({ ...action, target });
}

export const returnToCheckout = () => dispatchInCheckout(StackActions.popTo('CHECKOUT', undefined, { merge: true }));

export const openInCheckout = <Name extends CheckoutRoute>(name: Name, params?: RouteParams[Name]) =>
  dispatchInCheckout(CommonActions.navigate(name, params));

/** Replaces all screens of checkout, so that the customer can't go back to the paid order. */
export const openPaymentAnimation = (params: RouteParams['PAYMENTS_ANIMATION_SCREEN']) =>
  dispatchInCheckout(CommonActions.reset({ index: 0, routes: [{ name: 'PAYMENTS_ANIMATION_SCREEN', params }] }));
