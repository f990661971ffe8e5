/** The looks of a toast. A `CUSTOM` toast has its own content: use `showCustomToast`. */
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
