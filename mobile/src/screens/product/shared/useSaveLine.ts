import {
  addMultipleToBag,
  addToBag,
  apptentiveAddToBag,
  modifyBagWithUnavailableItems,
  type NewBagLine,
} from '@corvane/core';
import { useToastOptions } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { OPTIMIZELY_ADD_TO_BAG_REDIRECT_EXPERIMENT } from '../../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../../analytics/experiments/useOptimizelyDecision';
import { type BagNotice, showBagError, showBagNotificationTooltip } from '../../../components/notices/notices';
import { shouldHideToolTip } from '../../../components/productPage/productOrigin';
import { LINE_EQUALITY_RULES } from '../../../config/constants/bag';
import type { ProductDetailsParams } from '../../../config/navigation/params/product';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { EMenuTabScreens } from '../../../config/navigation/routes';
import { useAddToBag } from '../../../hooks/bag/useAddToBag';
import { useCheckLineBeingOrdered } from '../../../hooks/bag/useCheckLineBeingOrdered';
import { t } from '../../../locales/t';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { handleNavigation } from '../../../utils/navigation/handleNavigation';
import { openBag } from '../../../utils/navigation/openTab';

type LineToSave = {
  /** The line for the bag. `useSaveLine` adds what it knows from the route's parameters, such as the product's id. */
  line: Omit<NewBagLine, 'productId'>;
  notice: Omit<BagNotice, 'image' | 'skipShowToast'>;
  /**
   * True if the bag already contains the maximum of this product. The app then adds no new line, but still saves
   * changes to an existing one.
   */
  isAtLimit?: boolean;
  /**
   * The chosen extras, such as a drink. `reachedLimit` is true if `lines` contains fewer extras than chosen, because of
   * the maximum per product.
   */
  extras?: { lines: NewBagLine[]; reachedLimit: boolean };
};

/**
 * The result of saving a product in the bag. `notSaved`: the product's maximum is reached, or the edited line is being
 * ordered.
 */
export type SaveLineOutcome = 'added' | 'notSaved' | 'updated';

/**
 * Returns a function that saves the page's product in the bag. The function also leaves the page, so the caller doesn't
 * navigate.
 */
export function useSaveLine(params: ProductDetailsParams, { followsRedirect = true } = {}) {
  const { id: productId, lineItemId, openedLine, categoryValidity, from, index, isOverDish } = params;
  const dispatch = useAppDispatch();
  const navigation = useNavigation<ScreenProps<'SINGLE_PRODUCT_DETAILS'>['navigation']>();
  const { handleAddToBag } = useAddToBag();
  const checkLineBeingOrdered = useCheckLineBeingOrdered();
  const { image } = useAppSelector(select.product.imageById(productId));
  const decision = useOptimizelyDecision(OPTIMIZELY_ADD_TO_BAG_REDIRECT_EXPERIMENT);
  const toastOptions = useToastOptions({ useBottomCTAOffset: true, useTabBarOffset: true });
  // An A/B experiment can let the menu open after a product was added. Ignore the experiment when the customer edits a
  // line.
  const redirect = followsRedirect && lineItemId === undefined ? decision : '';

  const leave = () => (isOverDish ? navigation.pop(2) : navigation.goBack());

  function showLimitInBag() {
    openBag();
    showBagError(t('bag.itemMaxQuantity'));
  }

  return ({ line, notice, isAtLimit, extras }: LineToSave): SaveLineOutcome => {
    const addition = { productId, categoryValidity, listName: from, index, ...line };

    if (lineItemId !== undefined && checkLineBeingOrdered(lineItemId)) {
      leave();
      return 'notSaved';
    }
    if (lineItemId !== undefined) {
      const edit = { productId, categoryValidity, ...line, lineItemId };
      dispatch(modifyBagWithUnavailableItems(edit, { toastOptions, openedLine }));
    } else if (isAtLimit) {
      void apptentiveAddToBag();
      showLimitInBag();
      return 'notSaved';
    } else {
      handleAddToBag(addToBag(addition, LINE_EQUALITY_RULES));
      showBagNotificationTooltip({ ...notice, image, skipShowToast: !redirect && shouldHideToolTip(from) });
    }
    if (extras?.lines.length) handleAddToBag(addMultipleToBag(extras.lines, LINE_EQUALITY_RULES));

    leave();
    if (extras?.reachedLimit) showLimitInBag();
    else if (redirect.toUpperCase() === EMenuTabScreens.MENU) handleNavigation(navigation, redirect);
    return lineItemId === undefined ? 'added' : 'updated';
  };
}
