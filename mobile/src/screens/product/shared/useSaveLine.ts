import {
  addMultipleToBag,
  addToBag,
  apptentiveAddToBag,
  modifyBagWithUnavailableItems,
  type NewBagLine,
  type StoreState,
} from '@corvane/core';
import { useToastOptions } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { useStore } from 'react-redux';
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
import { useFavoriteItemModifiers } from '../../../hooks/favorites/useFavoriteHook';
import { t } from '../../../locales/t';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { acceptRecipe } from '../../../utils/bag/refusals';
import { handleNavigation } from '../../../utils/navigation/handleNavigation';
import { openBag } from '../../../utils/navigation/openTab';

type LineToSave = {
  /** `useSaveLine` adds the product's id and other route parameters. */
  line: Omit<NewBagLine, 'productId'>;
  notice: Omit<BagNotice, 'image' | 'skipShowToast'>;
  /** True if the bag contains the maximum of this product. Changes to an existing line are still saved. */
  isAtLimit?: boolean;
  /** `reachedLimit` is true if `lines` lacks some chosen extras because of the maximum per product. */
  extras?: { lines: NewBagLine[]; reachedLimit: boolean };
};

/** `notSaved`: the product's maximum is reached, or the edited line is being ordered. */
export type SaveLineOutcome = 'added' | 'notSaved' | 'updated';

/** The returned function also leaves the page. */
export function useSaveLine(params: ProductDetailsParams, { followsRedirect = true } = {}) {
  const { id: productId, lineItemId, openedLine, favHashCode, categoryValidity, from, index, isOverDish } = params;
  const dispatch = useAppDispatch();
  const navigation = useNavigation<ScreenProps<'SINGLE_PRODUCT_DETAILS'>['navigation']>();
  const { handleAddToBag } = useAddToBag();
  const checkLineBeingOrdered = useCheckLineBeingOrdered();
  const { getState } = useStore<StoreState>();
  const favorite = useFavoriteItemModifiers(favHashCode);
  const { image } = useAppSelector(select.product.imageById(productId));
  const decision = useOptimizelyDecision(OPTIMIZELY_ADD_TO_BAG_REDIRECT_EXPERIMENT);
  const toastOptions = useToastOptions({ useBottomCTAOffset: true, useTabBarOffset: true });
  // An A/B experiment can open the menu after an addition. Ignore the experiment for edited lines.
  const redirect = followsRedirect && lineItemId === undefined ? decision : '';

  const leave = () => (isOverDish ? navigation.pop(2) : navigation.goBack());

  function showLimitInBag() {
    openBag();
    showBagError(t('bag.itemMaxQuantity'));
  }

  return ({ line, notice, isAtLimit, extras }: LineToSave): SaveLineOutcome => {
    const chosen = { productId, categoryValidity, listName: from, index, ...line };
    const addition = favorite ? acceptRecipe(chosen, favorite, getState().menu) : chosen;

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
