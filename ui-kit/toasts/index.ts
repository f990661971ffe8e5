export * from './ConfiguredToast';
export * from './NotificationTooltip';
export * from './StyledToast';
export * from './showToast';
export * from './toastEnums';
export * from './useToastOptions';
