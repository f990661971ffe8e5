import Toast, { type ToastShowParams } from 'react-native-toast-message';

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

export const toastPresenter = {
  show: (params: ToastShowParams): void => Toast.show(params),
  hide: (): void => Toast.hide(),
};
