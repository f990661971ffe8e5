import { useHookConfig } from '../theme/themeHooks';
import type { ToastOptions } from './showToast';
import { BOTTOM_CTA_HEIGHT, DEFAULT_TAB_BAR_HEIGHT, DEFAULT_TOAST_MARGIN_BOTTOM } from './toastConstants';
import { EToastPosition } from './toastEnums';

/**
 * The space below a toast if the theme sets `shouldUseCustomToastOffset`. It is larger than the default, so that the
 * toast doesn't cover a line of text above the page's button.
 */
const CUSTOM_MARGIN_BOTTOM = 24;

interface ToastClearance {
  useBottomCTAOffset?: boolean;
  useTabBarOffset?: boolean;
  extraOffset?: number;
}

interface ToastOptionsSettings {
  baseParams: { shouldUseCustomToastOffset?: boolean };
}

/**
 * Returns the options for a toast at the bottom. If the page has a button or a tab bar there, set `useBottomCTAOffset`
 * or `useTabBarOffset`, so that the toast doesn't cover it.
 */
export function useToastOptions(clearance: ToastClearance = {}): ToastOptions {
  const { useBottomCTAOffset: hasButton, useTabBarOffset: hasTabBar, extraOffset = 0 } = clearance;
  const { baseParams } = useHookConfig<ToastOptionsSettings>('useToastOptions');
  const margin = baseParams?.shouldUseCustomToastOffset ? CUSTOM_MARGIN_BOTTOM : DEFAULT_TOAST_MARGIN_BOTTOM;
  const occupied = (hasButton ? BOTTOM_CTA_HEIGHT : 0) + (hasTabBar ? DEFAULT_TAB_BAR_HEIGHT : 0);

  return { position: EToastPosition.BOTTOM, bottomOffset: occupied + margin + extraOffset };
}
