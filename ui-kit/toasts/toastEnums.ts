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
