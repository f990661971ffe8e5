export * from './BlurModal';
export * from './ConfirmationModal';
export * from './ErrorModal';
export { FullWindow } from './FullWindow';
export * from './Modal';
export * from './useCloseOnBack';
export * from './useDialog';
