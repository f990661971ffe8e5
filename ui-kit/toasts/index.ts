export * from './ConfiguredToast';
export * from './NotificationTooltip';
export * from './StyledToast';
export {
  type CustomToastOptions,
  type CustomToastProps,
  hideToast,
  hideToastOverButtons,
  showCustomToast,
  showToast,
  type ToastOptions,
  useMoveToastsToTop,
} from './showToast';
export * from './toastEnums';
export * from './useToastOptions';
