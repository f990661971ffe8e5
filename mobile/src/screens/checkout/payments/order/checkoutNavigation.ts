// These functions open and close the screens of checkout. They also work after the screen that called them has closed.
import { CommonActions, type NavigationAction, StackActions } from '@react-navigation/native';
import { navigationRef } from '../../../../config/navigation/navigationRef';
import type { RouteParams } from '../../../../config/navigation/routeParams';
import type { STACK_ROUTES } from '../../../../config/navigation/stackRoutes';

type CheckoutRoute = (typeof STACK_ROUTES)['CHECKOUT_STACK'][number];

const checkoutStack = () =>
  navigationRef.current?.getRootState()?.routes.find(({ name }) => name === 'CHECKOUT_STACK')?.state;

/** True if the screen is in the checkout stack, even if another screen covers it. */
export const isOpenInCheckout = (name: CheckoutRoute) => !!checkoutStack()?.routes.some((route) => route.name === name);

/** Closes the modals above the checkout stack, and then dispatches the action to this stack. */
function dispatchInCheckout(action: NavigationAction) {
  const target = checkoutStack()?.key;
  if (!target) return;
  navigationRef.current?.dispatch(StackActions.popTo('CHECKOUT_STACK', undefined, { merge: true }));
  navigationRef.current?.dispatch({ ...action, target });
}

/** Closes all screens above checkout's main screen. */
export const returnToCheckout = () => dispatchInCheckout(StackActions.popTo('CHECKOUT', undefined, { merge: true }));

/** Opens a screen of the checkout stack, and closes the modals above this stack. */
export const openInCheckout = <Name extends CheckoutRoute>(name: Name, params?: RouteParams[Name]) =>
  dispatchInCheckout(CommonActions.navigate(name, params));

/**
 * Opens the animation with which Visa or Mastercard confirms a payment. Replaces all screens of checkout, so that the
 * customer can't go back to the paid order.
 */
export const openPaymentAnimation = (params: RouteParams['PAYMENTS_ANIMATION_SCREEN']) =>
  dispatchInCheckout(CommonActions.reset({ index: 0, routes: [{ name: 'PAYMENTS_ANIMATION_SCREEN', params }] }));
