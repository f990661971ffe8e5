/**
 * The types of toasts, which differ in their icon. Don't pass `CUSTOM` to `showToast`, because only `showCustomToast`
 * supports custom content.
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
