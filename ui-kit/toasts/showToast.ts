import { type BaseToastProps, type ToastPosition, type ToastShowParams, toastPresenter } from '@corvane/platform';
import { type ReactNode, useEffect } from 'react';
import { announce } from '../accessibility/announce';
import { definedOnly } from '../styles/definedOnly';
import { BOTTOM_CTA_HEIGHT, DEFAULT_TAB_BAR_HEIGHT } from './toastConstants';
import { EToastPosition, EToastTypes } from './toastEnums';

/** `ConfiguredToast` sets most defaults. */
export interface ToastOptions {
  position?: ToastPosition;
  /** From the top of the safe area. */
  topOffset?: number;
  /** From the bottom of the safe area. */
  bottomOffset?: number;
  visibilityTime?: number;
  autoHide?: boolean;
  /** If true, the toast is neither shown nor announced. */
  isHidden?: boolean;
}

/** Your own element, or the toast library's `BaseToast`. */
export interface CustomToastProps {
  customRenderComponent?: () => ReactNode;
  baseToastProps?: BaseToastProps;
}

export interface CustomToastOptions extends ToastOptions {
  /** What screen readers say. Without it, they don't announce the toast. */
  text?: string;
  props?: CustomToastProps;
}

const placementOf = ({ position, topOffset, bottomOffset, visibilityTime, autoHide }: ToastOptions) =>
  definedOnly({ position, topOffset, bottomOffset, visibilityTime, autoHide });

export const DEFAULT_VISIBILITY_MS = 4000;

/** The longest duration in any brand's theme. A text that needs more time gets a duration of its own. */
const LONGEST_USUAL_MS = 5000;

/** Empty for a short text, so that the default duration applies. */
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

/** Toasts without a position are at the top while a component uses `useMoveToastsToTop`. */
function present(toast: ToastShowParams) {
  shown = { ...(openSheets > 0 && { position: EToastPosition.TOP }), ...toast };
  shownAt = Date.now();
  toastPresenter.show({ ...shown, onHide: forgetShown });
}

/** Toasts could cover the calling component's buttons. */
export function useMoveToastsToTop() {
  useEffect(() => {
    openSheets += 1;
    // Also move a visible toast, whatever its `position` is.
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

export function showToast(text: string, type?: EToastTypes | null, options?: ToastOptions | null) {
  if (options?.isHidden) return;
  present({ type: type ?? EToastTypes.SUCCESS, text1: text, ...readingTime(text), ...placementOf(options ?? {}) });
  announce(text);
}

/** Returns a function that hides the toast, unless another one has replaced it. */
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

/** Hides the toast if it may cover the button above the tab bar. */
export function hideToastOverButtons() {
  const { position, bottomOffset = 0 } = shown ?? {};
  const isClear = position === EToastPosition.TOP || bottomOffset > DEFAULT_TAB_BAR_HEIGHT + BOTTOM_CTA_HEIGHT;
  if (shown && !isClear) hideToast();
}
