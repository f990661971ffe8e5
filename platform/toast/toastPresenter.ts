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

/** Mounted once; draws each toast with the function that `config` holds for its type. */
export const ToastHost = Toast;

let stopWaiting = (): void => undefined;

export const toastPresenter = {
  /** While the app is in the background, a toast's time would run out unseen. So it waits for the customer's return. */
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
