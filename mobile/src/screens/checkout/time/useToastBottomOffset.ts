/*
 * Returns one bottom offset for toasts on Android and another on every other platform.
 */
import { os } from '@corvane/platform';
import { DEFAULT_AOS_BOTTOM_TOAST_OFFSET, DEFAULT_IOS_BOTTOM_TOAST_OFFSET } from '../../../theme/constants';

export const useToastBottomOffset = (): number =>
  os === 'android' ? DEFAULT_AOS_BOTTOM_TOAST_OFFSET : DEFAULT_IOS_BOTTOM_TOAST_OFFSET;
