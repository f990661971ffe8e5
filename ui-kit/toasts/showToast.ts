import { type BaseToastProps, type ToastPosition, type ToastShowParams, toastPresenter } from '@corvane/platform';
import { type ReactNode, useEffect } from 'react';
import { announce } from '../accessibility/announce';
import { definedOnly } from '../styles/definedOnly';
import { BOTTOM_CTA_HEIGHT, DEFAULT_TAB_BAR_HEIGHT } from './toastConstants';
import { EToastPosition, EToastTypes } from './toastEnums';

/** The options of a toast. Most defaults are set by `ConfiguredToast`, the component that renders all toasts. */
export interface ToastOptions {
  position?: ToastPosition;
  /** The distance from the top of the safe area. */
  topOffset?: number;
  /** The distance from the bottom of the safe area. */
  bottomOffset?: number;
  visibilityTime?: number;
  autoHide?: boolean;
  /** If true, the toast is neither shown nor announced. */
  isHidden?: boolean;
}

/** The content of a custom toast: your own element, or the toast library's `BaseToast`. */
export interface CustomToastProps {
  customRenderComponent?: () => ReactNode;
  /** The props of the toast library's `BaseToast`, which is shown if there is no `customRenderComponent`. */
  baseToastProps?: BaseToastProps;
}

/** The options of a toast with your own content. */
export interface CustomToastOptions extends ToastOptions {
  /** The text that screen readers say when the toast appears. Without this text, they don't announce the toast. */
  text?: string;
  props?: CustomToastProps;
}

const placementOf = ({ position, topOffset, bottomOffset, visibilityTime, autoHide }: ToastOptions) =>
  definedOnly({ position, topOffset, bottomOffset, visibilityTime, autoHide });

/** How long a toast is shown by default, unless the theme sets another time. */
export const DEFAULT_VISIBILITY_MS = 4000;

/** The longest default duration in any brand's theme. A text that needs more time gets its own duration. */
const LONGEST_USUAL_MS = 5000;

/**
 * Returns a longer duration for a long text. For a short text, returns an empty object, so that the default applies.
 */
function readingTime(text: string): { visibilityTime?: number } {
  const visibilityTime = 1000 + text.length * 50;
  return visibilityTime > LONGEST_USUAL_MS ? { visibilityTime } : {};
}

let openSheets = 0;
let shown: ToastShowParams | undefined;
let shownAt = 0;

const forgetShown = () => {
  shown = undefined;
};

/** Shows a toast. While a component uses `useMoveToastsToTop`, toasts without a position are shown at the top. */
function present(toast: ToastShowParams) {
  shown = { ...(openSheets > 0 && { position: EToastPosition.TOP }), ...toast };
  shownAt = Date.now();
  toastPresenter.show({ ...shown, onHide: forgetShown });
}

/**
 * While the calling component is mounted, toasts appear at the top by default. So they don't cover the component's
 * buttons.
 */
export function useMoveToastsToTop() {
  useEffect(() => {
    openSheets += 1;
    // Move an already visible toast to the top, whatever its `position` is. Otherwise, the toast could cover the
    // calling component's buttons.
    if (shown && shown.position !== EToastPosition.TOP) {
      const { visibilityTime = DEFAULT_VISIBILITY_MS } = shown;
      const timeLeft = Math.max(0, shownAt + visibilityTime - Date.now());
      present({ ...shown, position: EToastPosition.TOP, visibilityTime: timeLeft });
    }
    return () => {
      openSheets -= 1;
    };
  }, []);
}

/** Shows a text in a toast. Screen readers read it aloud. */
export function showToast(text: string, type?: EToastTypes | null, options?: ToastOptions | null) {
  if (options?.isHidden) return;
  present({ type: type ?? EToastTypes.SUCCESS, text1: text, ...readingTime(text), ...placementOf(options ?? {}) });
  announce(text);
}

/** Shows a toast with your own content. Returns a function that hides it, unless another toast has replaced it. */
export function showCustomToast({ props = {}, text, ...options }: CustomToastOptions): () => void {
  if (!options.isHidden) {
    present({ type: EToastTypes.CUSTOM, props, ...placementOf(options) });
    if (text) announce(text);
  }
  return () => {
    if (shown?.props === props) hideToast();
  };
}

export function hideToast() {
  forgetShown();
  toastPresenter.hide();
}

/** Hides the current toast if it may cover the button above the tab bar. */
export function hideToastOverButtons() {
  const { position, bottomOffset = 0 } = shown ?? {};
  const isClear = position === EToastPosition.TOP || bottomOffset > DEFAULT_TAB_BAR_HEIGHT + BOTTOM_CTA_HEIGHT;
  if (shown && !isClear) hideToast();
}
