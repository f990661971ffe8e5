/** The types differ in their icon. Don't pass `CUSTOM` to `showToast`, but call `showCustomToast`. */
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
