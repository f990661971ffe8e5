import { useHookConfig } from '../theme/themeHooks';
import type { ToastOptions } from './showToast';
import { BOTTOM_CTA_HEIGHT, DEFAULT_TAB_BAR_HEIGHT, DEFAULT_TOAST_MARGIN_BOTTOM } from './toastConstants';
import { EToastPosition } from './toastEnums';

/** For themes with `shouldUseCustomToastOffset`, where a toast could cover text above a page's bottom button. */
const CUSTOM_MARGIN_BOTTOM = 24;

interface ToastClearance {
  /** Shows the toast above the button at the bottom of the page. */
  useBottomCTAOffset?: boolean;
  /** Shows the toast above the tab bar. */
  useTabBarOffset?: boolean;
  extraOffset?: number;
}

interface ToastOptionsSettings {
  baseParams: { shouldUseCustomToastOffset?: boolean };
}

/** `clearance` says what the toast must not cover. */
export function useToastOptions(clearance: ToastClearance = {}): ToastOptions {
  const { useBottomCTAOffset: hasButton, useTabBarOffset: hasTabBar, extraOffset = 0 } = clearance;
  const { baseParams } = useHookConfig<ToastOptionsSettings>('useToastOptions');
  const margin = baseParams?.shouldUseCustomToastOffset ? CUSTOM_MARGIN_BOTTOM : DEFAULT_TOAST_MARGIN_BOTTOM;
  const occupied = (hasButton ? BOTTOM_CTA_HEIGHT : 0) + (hasTabBar ? DEFAULT_TAB_BAR_HEIGHT : 0);

  return { position: EToastPosition.BOTTOM, bottomOffset: occupied + margin + extraOffset };
}
