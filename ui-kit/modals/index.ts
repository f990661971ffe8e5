export * from './BlurModal';
export * from './ConfirmationModal';
export * from './ErrorModal';
export * from './Modal';
export * from './NativeModal';
export * from './useCloseOnBack';
export * from './useDialog';
