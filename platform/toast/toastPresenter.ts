import Toast, { type ToastShowParams } from 'react-native-toast-message';
import { appState } from '../appState/appState';

export type {
  BaseToastProps,
  ToastConfig,
  ToastConfigParams,
  ToastPosition,
  ToastShowParams,
} from 'react-native-toast-message';
export { BaseToast } from 'react-native-toast-message';

/** Renders the toasts. Mount it once. `config` has a render function for each type of toast. */
export const ToastHost = Toast;

let stopWaiting = (): void => undefined;

/** Shows and hides the toasts that `ToastHost` renders. */
export const toastPresenter = {
  /**
   * Shows a toast. If the app is in the background, the toast waits until the customer returns, or else nobody would
   * see it.
   */
  show(params: ToastShowParams): void {
    stopWaiting();
    const isAway = appState.current() === 'background';
    if (isAway) stopWaiting = appState.onChange((state) => state === 'active' && toastPresenter.show(params));
    else Toast.show(params);
  },
  hide(): void {
    stopWaiting();
    Toast.hide();
  },
};
