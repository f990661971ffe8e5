import { inDollars } from '@corvane/format';
import type { ToastPosition } from '@corvane/platform';
import {
  EToastPosition,
  EToastTypes,
  hideToast,
  NotificationTooltip,
  showCustomToast,
  showToast,
  type ToastOptions,
  useEventCallback,
} from '@corvane/ui-kit';
import { useFocusEffect } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { triggerHaptics } from '../../hooks/favorites/triggerHaptics';
import { t } from '../../locales/t';
import type { PressOutcome } from '../../utils/product/groupPress';
import { MaxQuantityReachedToast } from './MaxQuantityReachedToast';

/** In milliseconds. The previous toast needs this time to disappear. */
const DELAY = 250;
const VISIBILITY_TIME = 5000;
const ABOVE_TAB_BAR = 50;

/** Returns a function that hides or cancels the new toast. */
function replaceNotice(text: string, body: ReactNode, placement: ToastOptions) {
  let hide: (() => void) | undefined;
  hideToast();
  const timer = setTimeout(() => {
    const props = { customRenderComponent: () => body };
    hide = showCustomToast({ ...placement, text, visibilityTime: VISIBILITY_TIME, props });
  }, DELAY);
  return () => {
    clearTimeout(timer);
    hide?.();
  };
}

function showError(message: string, placement: ToastOptions) {
  replaceNotice(message, <MaxQuantityReachedToast message={message} />, placement);
}

export type BagNotice = {
  name?: string;
  image?: string;
  price?: number;
  /** The reduced price, not the amount that is taken off. 0 means free. */
  discount?: number;
  itemSize?: string;
  /** If true, the phone only vibrates, and no toast appears. */
  skipShowToast?: boolean;
  /** True if the bag is the current page. A toast at the bottom would cover the bag's buttons. */
  isInBag?: boolean;
};

const NAME_AS_WRITTEN = { itemName: { textTransform: 'none' } } as const;

let takeCardBack = () => {};

export function showBagNotificationTooltip({ skipShowToast, isInBag, ...card }: BagNotice) {
  triggerHaptics();
  if (skipShowToast) return hideToast();

  const body = <NotificationTooltip {...card} showDot={!!card.itemSize} styles={NAME_AS_WRITTEN} />;
  const { name, price, discount = price } = card;
  const text = [t('common.addedToYourOrder'), name, discount && inDollars(discount)].filter(Boolean).join(' ');
  if (isInBag) replaceNotice(text, body, { position: EToastPosition.TOP });
  else takeCardBack = replaceNotice(text, body, { position: EToastPosition.BOTTOM, bottomOffset: ABOVE_TAB_BAR });
}

/** Hides the "added to bag" toast, which would cover buttons. A `Screen` with a `footer` includes this component. */
export function HideBagToastOnFocus() {
  useFocusEffect(useEventCallback(() => takeCardBack()));
  return null;
}

export const showBagError = (message: string) => showError(message, { position: EToastPosition.TOP });

const ABOVE_BUTTONS = { bottomOffset: 120 };

export const showChangesSaved = (productKind?: string) => showToast(t('toast.modifyItem', { productKind }));

export const showGroupIsFull = (
  { displayName: groupName, maxQuantity: limit }: { displayName?: string; maxQuantity?: number },
  placement: ToastOptions = ABOVE_BUTTONS,
) => showToast(t('toast.cantSelectMoreMods', { groupName, limit }), EToastTypes.ERROR, placement);

/** Explains the press in a toast if necessary. Otherwise, hides the visible toast. */
export function explainPress(
  outcome: PressOutcome,
  group: Parameters<typeof showGroupIsFull>[0],
  item = '',
  placement: ToastOptions = ABOVE_BUTTONS,
) {
  if (outcome === 'refuse') showGroupIsFull(group, placement);
  else if (outcome === 'goFirst') showToast(t('toast.nextChoiceReplaces', { item }), EToastTypes.SUCCESS, placement);
  else hideToast();
}

export function handleFavoriteItemError(
  message: string,
  withHaptics = true,
  position: ToastPosition = EToastPosition.TOP,
  bottomOffset = ABOVE_TAB_BAR,
) {
  if (withHaptics) triggerHaptics();
  showError(message, { position, bottomOffset });
}
