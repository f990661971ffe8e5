import { type BaseToastProps, type ToastPosition, type ToastShowParams, toastPresenter } from '@corvane/platform';
import { type ReactNode, useEffect } from 'react';
import { announce } from '../accessibility/announce';
import { definedOnly } from '../styles/definedOnly';
import { BOTTOM_CTA_HEIGHT, DEFAULT_TAB_BAR_HEIGHT } from './toastConstants';
import { EToastPosition, EToastTypes } from './toastEnums';

/** What is not given here comes from the host, `ConfiguredToast`. */
export interface ToastOptions {
  position?: ToastPosition;
  topOffset?: number;
  bottomOffset?: number;
  visibilityTime?: number;
  autoHide?: boolean;
  /** Suppresses the toast. */
  isHidden?: boolean;
}

export interface CustomToastProps {
  customRenderComponent?: () => ReactNode;
  /** For the plain body, which is drawn when there is no `customRenderComponent`. */
  baseToastProps?: BaseToastProps;
}

export interface CustomToastOptions extends ToastOptions {
  /** What a screen reader says. */
  text?: string;
  props?: CustomToastProps;
}

const placementOf = ({ position, topOffset, bottomOffset, visibilityTime, autoHide }: ToastOptions) =>
  definedOnly({ position, topOffset, bottomOffset, visibilityTime, autoHide });

export const DEFAULT_VISIBILITY_MS = 4000;

/** No brand shows a toast for longer by itself. */
const LONGEST_USUAL_MS = 5000;

/** Twenty characters a second, and one second to notice. A text that takes longer to read stays for as long. */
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

/** A sheet takes the bottom of the screen, so a toast that names no position goes to the top meanwhile. */
function present(toast: ToastShowParams) {
  shown = toast;
  shownAt = Date.now();
  toastPresenter.show({ ...(openSheets > 0 && { position: EToastPosition.TOP }), ...toast, onHide: forgetShown });
}

/** For a sheet, or a page with buttons all over: keeps toasts off it, also one that was showing when it opened. */
export function useKeepToastsOff() {
  useEffect(() => {
    openSheets += 1;
    // Whatever place it names was free on the page below.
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

/** Gives a function that hides this toast, and leaves alone one that has come in its place. */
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

/** For a screen with buttons above the tabs: hides the toast that is showing, unless it stands clear of them. */
export function hideToastOverButtons() {
  const { position, bottomOffset = 0 } = shown ?? {};
  const isClear = position === EToastPosition.TOP || bottomOffset > DEFAULT_TAB_BAR_HEIGHT + BOTTOM_CTA_HEIGHT;
  if (shown && !isClear) hideToast();
}
