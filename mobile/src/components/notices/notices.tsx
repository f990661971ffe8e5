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

/** The notice before needs this long to leave. */
const DELAY = 250;
const VISIBILITY_TIME = 5000;
const ABOVE_TAB_BAR = 50;

/** Gives the function that takes the notice back, also one that is still about to show. */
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
  /** The price after a deal; 0 for a free item. */
  discount?: number;
  itemSize?: string;
  /** For an addition made inside the bag, which is felt but needs no notice. */
  skipShowToast?: boolean;
  /** The bag is in front, whose buttons need the place above the tabs. */
  isInBag?: boolean;
};

const NAME_AS_WRITTEN = { itemName: { textTransform: 'none' } } as const;

let takeCardBack = () => {};

/** The "added to bag" card that points at the bag's tab. */
export function showBagNotificationTooltip({ skipShowToast, isInBag, ...card }: BagNotice) {
  triggerHaptics();
  if (skipShowToast) return hideToast();

  const body = <NotificationTooltip {...card} showDot={!!card.itemSize} styles={NAME_AS_WRITTEN} />;
  const { name, price, discount = price } = card;
  const text = [t('common.addedToYourOrder'), name, discount && inDollars(discount)].filter(Boolean).join(' ');
  if (isInBag) replaceNotice(text, body, { position: EToastPosition.TOP });
  else takeCardBack = replaceNotice(text, body, { position: EToastPosition.BOTTOM, bottomOffset: ABOVE_TAB_BAR });
}

/** Stands on a page with buttons at its foot. The card would lie over them, so it makes way when the page opens. */
export function KeepCardOffButtons() {
  useFocusEffect(useEventCallback(() => takeCardBack()));
  return null;
}

export const showBagError = (message: string) => showError(message, { position: EToastPosition.TOP });

const ABOVE_BUTTONS = { bottomOffset: 120 };

/** Says that a dish has got the choices of a list. */
export const showModified = (productKind?: string) => showToast(t('toast.modifyItem', { productKind }));

/** Says why a press on a further item of the group does nothing. */
export const showGroupIsFull = (
  { displayName: groupName, maxQuantity: limit }: { displayName?: string; maxQuantity?: number },
  placement: ToastOptions = ABOVE_BUTTONS,
) => showToast(t('toast.cantSelectMoreMods', { groupName, limit }), EToastTypes.ERROR, placement);

/** Says what a press has done where the page shows no difference. What the last press has said no longer holds. */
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

/** Says that a favourite item or restaurant could not be saved or removed. */
export function handleFavoriteItemError(
  message: string,
  withHaptics = true,
  position: ToastPosition = EToastPosition.TOP,
  bottomOffset = ABOVE_TAB_BAR,
) {
  if (withHaptics) triggerHaptics();
  showError(message, { position, bottomOffset });
}
