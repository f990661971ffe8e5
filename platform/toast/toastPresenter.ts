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

/** Mount this once. `config` has a render function for each type of toast. */
export const ToastHost = Toast;

let stopWaiting = (): void => undefined;

export const toastPresenter = {
  /** In the background, a toast waits until the customer returns. */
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
