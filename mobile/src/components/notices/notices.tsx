import type { ToastPosition } from '@corvane/platform';
import { EToastPosition, hideToast, NotificationTooltip, showCustomToast, type ToastOptions } from '@corvane/ui-kit';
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
  setTimeout(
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
};

const NAME_AS_WRITTEN = { itemName: { textTransform: 'none' } } as const;

/** The "added to bag" card that points at the bag's tab. */
export function showBagNotificationTooltip({ skipShowToast, ...card }: BagNotice) {
  triggerHaptics();
  if (skipShowToast) return hideToast();

  replaceNotice(<NotificationTooltip {...card} showDot={!!card.itemSize} styles={NAME_AS_WRITTEN} />, {
    position: EToastPosition.BOTTOM,
    bottomOffset: ABOVE_TAB_BAR,
  });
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
