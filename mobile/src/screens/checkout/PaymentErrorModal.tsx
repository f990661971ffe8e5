import { ErrorModal } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import type { ScreenProps } from '../../config/navigation/routeParams';
import { describeOrderFailure } from './describeOrderFailure';

/** Says that the order wasn't placed, that its outcome is unknown, or that its total has changed. */
export const PaymentErrorModal = ({ route }: ScreenProps<'CHECKOUT_ERROR_MODAL'>) => (
  <ErrorModal {...describeOrderFailure(route.params)} onRequestClose={useNavigation().goBack} />
);
