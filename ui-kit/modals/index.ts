export * from './BlurModal';
export * from './ConfirmationModal';
export * from './ErrorModal';
export * from './Modal';
export * from './useCloseOnBack';
export * from './useDialog';
