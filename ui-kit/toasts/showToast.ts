import { type BaseToastProps, type ToastPosition, toastPresenter } from '@corvane/platform';
import type { ReactNode } from 'react';
import { AccessibilityInfo } from 'react-native';
import { definedOnly } from '../styles/definedOnly';
import { EToastTypes } from './toastEnums';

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
  props?: CustomToastProps;
}

const placementOf = ({ position, topOffset, bottomOffset, visibilityTime, autoHide }: ToastOptions) =>
  definedOnly({ position, topOffset, bottomOffset, visibilityTime, autoHide });

export function showToast(text: string, type?: EToastTypes | null, _ignored?: unknown, options?: ToastOptions | null) {
  if (options?.isHidden) return;
  toastPresenter.show({ type: type ?? EToastTypes.SUCCESS, text1: text, ...placementOf(options ?? {}) });
  AccessibilityInfo.announceForAccessibility(text);
}

export function showCustomToast({ props = {}, ...options }: CustomToastOptions) {
  if (options.isHidden) return;
  toastPresenter.show({ type: EToastTypes.CUSTOM, props, ...placementOf(options) });
}

export function hideToast() {
  toastPresenter.hide();
}
