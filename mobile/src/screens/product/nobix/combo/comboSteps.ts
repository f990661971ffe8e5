import { fieldAt } from '@corvane/core';
import { CommonActions, type NavigationAction, StackActions } from '@react-navigation/native';
import { logComboProgressionEvent } from '../../../../analytics/events/products';
import { navigationRef, pushPage } from '../../../../config/navigation/navigationRef';
import type { ComboDraft, ProductDetailsParams } from '../../../../config/navigation/params/product';
import type { ScreenProps } from '../../../../config/navigation/routeParams';
import { EMenuTabScreens, EModalScreens } from '../../../../config/navigation/routes';

export type ComboPageNavigationProp = ScreenProps<'COMBO_PRODUCT_DETAILS'>['navigation'];

type ComboFlow = {
  params: ProductDetailsParams;
  draft: ComboDraft;
  comboName?: string;
  onAddToBag?: ProductDetailsParams['onAddToBag'];
};

/** Analytics expects 3 for the review page of all combos, whatever their number of steps. */
const REVIEW_STEP_IN_ANALYTICS = 3;

/** After the last item, opens the page where the customer checks all choices. */
export function openComboStep(flow: ComboFlow, position: number, isInModal: boolean): void {
  const { draft, comboName, onAddToBag } = flow;
  const { id, lineItemId, openedLine, from, index, category } = flow.params;
  const { slots, selectedChildProducts, quantity } = draft.read();
  const slot = slots[position];
  const child = selectedChildProducts[position];
  const previous = selectedChildProducts[position - 1];
  // Keep the entrée that the customer has seen. The default one changes if a hot dog runs out or comes back.
  if (previous) draft.onChildProductModifierChange(position - 1, previous.modifierGroups ?? []);
  const logStep = (step: number) => () => logComboProgressionEvent(comboName, String(step));

  if (!slot) {
    const review = { id, lineItemId, openedLine, quantity, from, index, category, displayName: comboName };
    pushPage(EModalScreens.PRODUCT_COMBO_REVIEW, {
      ...review,
      draft,
      onAddToBag,
      onClose: logStep(REVIEW_STEP_IN_ANALYTICS),
    });
  } else if (slot.isEntree && child) {
    const fromCombo = { draft, position, onNext: () => openComboStep(flow, position + 1, isInModal) };
    // Both routes show the same page, but open modals would cover `SINGLE_PRODUCT_DETAILS`, which is in a tab.
    const route = isInModal ? EModalScreens.PRODUCT_SINGLE_MODIFY : EMenuTabScreens.SINGLE_PRODUCT_DETAILS;
    pushPage(route, { id: child.productId, from, index, fromCombo });
  } else {
    pushPage(EModalScreens.PRODUCT_CHOOSE_ITEM_GROUP, {
      draft,
      position,
      onNext: () => openComboStep(flow, position + 1, true),
      onClose: logStep(position),
      logAnalyticsEvent: logStep(position + 1),
    });
  }
}

const COMBO_MODALS: readonly string[] = [
  EModalScreens.PRODUCT_COMBO_REVIEW,
  EModalScreens.PRODUCT_CHOOSE_ITEM_GROUP,
  EModalScreens.PRODUCT_COMBO_MODIFY,
  EModalScreens.PRODUCT_SINGLE_MODIFY,
];

/** If the combo's page is open in a tab behind the modals, the page stays open. */
export function closeComboModals(root: Pick<ScreenProps<'PRODUCT_COMBO_REVIEW'>['navigation'], 'getState' | 'pop'>) {
  root.pop([...root.getState().routes].reverse().findIndex(({ name }) => !COMBO_MODALS.includes(name)));
}

/** Also closes the page of the combo's main dish if the combo was opened from there (`isOverDish`). */
export function closeComboPage(
  navigation: ComboPageNavigationProp,
  pageKey: string,
  category?: ProductDetailsParams['category'],
) {
  const { routes, routeNames } = navigation.getState();
  // While another page covers the combo's page, `useIgnoreCoveredPages` ignores actions from `navigation`.
  const dispatch = (action: NavigationAction) => navigationRef.current?.dispatch(action);
  const pageIndex = routes.findIndex(({ key }) => key === pageKey);
  const firstIndexToClose = fieldAt(routes[pageIndex]?.params, 'isOverDish') ? pageIndex - 1 : pageIndex;
  if (firstIndexToClose > 0) dispatch(StackActions.pop(routes.length - firstIndexToClose));
  // A stack can't be empty, so show its start page (the first of `routeNames`).
  else if (firstIndexToClose === 0)
    dispatch(CommonActions.reset({ routes: routeNames.slice(0, 1).map((name) => ({ name })) }));
  if (category && routes[firstIndexToClose - 1]?.name !== EMenuTabScreens.PRODUCTS)
    pushPage(EMenuTabScreens.PRODUCTS, { category });
}
