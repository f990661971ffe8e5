/**
 * The types of toasts, which differ in their icon. For a `CUSTOM` toast with your own content, call `showCustomToast`.
 */
export enum EToastTypes {
  SUCCESS = 'success',
  ERROR = 'error',
  CUSTOM = 'custom',
  INFO = 'info',
}

export enum EToastPosition {
  TOP = 'top',
  BOTTOM = 'bottom',
}
