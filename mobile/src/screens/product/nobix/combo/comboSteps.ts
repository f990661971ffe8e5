import { fieldAt } from '@corvane/core';
import { CommonActions, type NavigationAction, StackActions } from '@react-navigation/native';
import { logComboProgressionEvent } from '../../../../analytics/events/products';
import { navigationRef, pushPage } from '../../../../config/navigation/navigationRef';
import type { ComboDraft, ProductDetailsParams } from '../../../../config/navigation/params/product';
import type { ScreenProps } from '../../../../config/navigation/routeParams';
import { EMenuTabScreens, EModalScreens } from '../../../../config/navigation/routes';

export type PageNavigation = ScreenProps<'COMBO_PRODUCT_DETAILS'>['navigation'];

type ComboFlow = {
  params: ProductDetailsParams;
  draft: ComboDraft;
  comboName?: string;
  onAddToBag?: ProductDetailsParams['onAddToBag'];
};

/** The reports know the review as step 3, however many steps come before it. */
const REVIEW_STEP = 3;

/**
 * Opens the step for the slot at this position, or after the last slot the review. `isOverTabs` says that a modal is
 * in front, which would hide a page pushed onto the tab's stack.
 */
export function openComboStep(flow: ComboFlow, position: number, isInModal: boolean): void {
  const { draft, comboName, onAddToBag } = flow;
  const { id, lineItemId, openedLine, from, index, category } = flow.params;
  const { slots, selectedChildProducts, quantity } = draft.read();
  const slot = slots[position];
  const child = selectedChildProducts[position];
  const logStep = (step: number) => () => logComboProgressionEvent(comboName, String(step));

  if (!slot) {
    const review = { id, lineItemId, openedLine, quantity, from, index, category, displayName: comboName };
    pushPage(EModalScreens.PRODUCT_COMBO_REVIEW, {
      ...review,
      draft,
      onAddToBag,
      onClose: logStep(REVIEW_STEP),
    });
  } else if (slot.isEntree && child) {
    const fromCombo = { draft, position, onNext: () => openComboStep(flow, position + 1, isInModal) };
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

/** Closes the review and every modal that led to it. */
export function closeComboModals(root: Pick<ScreenProps<'PRODUCT_COMBO_REVIEW'>['navigation'], 'getState' | 'pop'>) {
  root.pop([...root.getState().routes].reverse().findIndex(({ name }) => !COMBO_MODALS.includes(name)));
}

/**
 * Closes a combo's page in its tab, with the entrée steps above it and the page of the dish that was made this combo. It then shows the
 * category's list if one is given.
 */
export function closeComboPage(
  navigation: PageNavigation,
  pageKey: string,
  category?: ProductDetailsParams['category'],
) {
  const { routes, routeNames } = navigation.getState();
  // The entrée steps may cover the page itself.
  const dispatch = (action: NavigationAction) => navigationRef.current?.dispatch(action);
  const page = routes.findIndex(({ key }) => key === pageKey);
  const position = fieldAt(routes[page]?.params, 'isOverDish') ? page - 1 : page;
  if (position > 0) dispatch(StackActions.pop(routes.length - position));
  // A link can make the page the first of its stack, with nothing below to go back to.
  else if (position === 0) dispatch(CommonActions.reset({ routes: routeNames.slice(0, 1).map((name) => ({ name })) }));
  if (category && routes[position - 1]?.name !== EMenuTabScreens.PRODUCTS)
    pushPage(EMenuTabScreens.PRODUCTS, { category });
}
