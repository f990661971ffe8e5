import { ErrorModal } from '@corvane/ui-kit';
import type { ScreenProps } from '../../config/navigation/routeParams';
import { useCloseScreen } from '../../hooks/screen/useCloseScreen';
import { describeOrderFailure } from './describeOrderFailure';

export const PaymentErrorModal = ({ route }: ScreenProps<'CHECKOUT_ERROR_MODAL'>) => (
  <ErrorModal {...describeOrderFailure(route.params)} onRequestClose={useCloseScreen()} />
);
