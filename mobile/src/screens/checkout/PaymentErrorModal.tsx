import { ErrorModal } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import type { ScreenProps } from '../../config/navigation/routeParams';
import { describeOrderFailure } from './describeOrderFailure';

export const PaymentErrorModal = ({ route }: ScreenProps<'CHECKOUT_ERROR_MODAL'>) => (
  <ErrorModal {...describeOrderFailure(route.params)} onRequestClose={useNavigation().goBack} />
);
