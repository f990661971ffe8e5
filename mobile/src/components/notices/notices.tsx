import type { ToastPosition } from '@corvane/platform';
import {
  EToastPosition,
  hideToast,
  hideToastOverButtons,
  NotificationTooltip,
  showCustomToast,
  type ToastOptions,
} from '@corvane/ui-kit';
import type { ReactNode } from 'react';
import { AccessibilityInfo } from 'react-native';
import { triggerHaptics } from '../../hooks/favorites/triggerHaptics';
import { MaxQuantityReachedToast } from './MaxQuantityReachedToast';

/** The notice before needs this long to leave. */
const DELAY = 250;
const VISIBILITY_TIME = 5000;
const ABOVE_TAB_BAR = 50;

function replaceNotice(body: ReactNode, placement: ToastOptions) {
  hideToast();
  return setTimeout(
    () =>
      showCustomToast({ ...placement, visibilityTime: VISIBILITY_TIME, props: { customRenderComponent: () => body } }),
    DELAY,
  );
}

function showError(message: string, placement: ToastOptions) {
  replaceNotice(<MaxQuantityReachedToast message={message} />, placement);
  AccessibilityInfo.announceForAccessibility(message);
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

let waitingCard: ReturnType<typeof setTimeout> | undefined;

/** The "added to bag" card that points at the bag's tab. */
export function showBagNotificationTooltip({ skipShowToast, isInBag, ...card }: BagNotice) {
  triggerHaptics();
  if (skipShowToast) return hideToast();

  const body = <NotificationTooltip {...card} showDot={!!card.itemSize} styles={NAME_AS_WRITTEN} />;
  if (isInBag) replaceNotice(body, { position: EToastPosition.TOP });
  else waitingCard = replaceNotice(body, { position: EToastPosition.BOTTOM, bottomOffset: ABOVE_TAB_BAR });
}

/** For the bag as it comes to the front: takes away the card, also one that is about to show, and what else is there. */
export function clearBagButtons() {
  clearTimeout(waitingCard);
  hideToastOverButtons();
}

export const showBagError = (message: string) => showError(message, { position: EToastPosition.TOP });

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
