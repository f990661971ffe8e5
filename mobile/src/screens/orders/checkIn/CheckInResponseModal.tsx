/*
 * Shows the outcome of a check-in, chosen by the `error` in the route's params. Without an error
 * it is the success notice. An error is sorted by its code into an unavailable stall, a connection
 * problem or a general error, and each version closes by going back.
 */
import { ErrorModal } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { ConnectionIssues, OrderReady, StallUnavailable } from '../../../assets/images/drawings/checkIn';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { t } from '../../../locales/t';
import { CheckInNotice, type CheckInNoticeTestIDs } from './CheckInNotice';
import { ECheckInErrorCode, errorCodeOf } from './checkInError';

const TEST_IDS: CheckInNoticeTestIDs = {
  close: 'modalCloseButton',
  subheader: 'checkInErrorModal-upperTitle',
  title: 'checkInErrorModal-title',
  text: 'checkInErrorModal-subTitle',
  content: 'checkInErrorModal-icon',
  button: 'checkInErrorModal-gotItButton',
};

export function CheckInResponseModal({ route }: ScreenProps<'CHECKIN_RESPONSE_MODAL'>) {
  const { error } = route.params;
  const { goBack } = useNavigation();
  // Tests for truthiness, so any empty value, such as `null` or `undefined`, counts as success.
  return error ? <CheckInErrorModal error={error} onClose={goBack} /> : <CheckInSuccessModal onClose={goBack} />;
}

function CheckInSuccessModal({ onClose }: { onClose: () => void }) {
  return (
    <CheckInNotice
      title={t('checkInDrawer.orderReady.header')}
      text={t('checkInDrawer.orderReady.message')}
      buttonText={t('checkInDrawer.orderReady.ctaText')}
      testIDs={TEST_IDS}
      onClose={onClose}
    >
      <OrderReady />
    </CheckInNotice>
  );
}

function CheckInErrorModal({ error, onClose }: { error: unknown; onClose: () => void }) {
  const code = errorCodeOf(error);
  // Errors with a code other than the one for an unavailable spot get the general modal. An error
  // without a code must fall through, because it is treated as a connection problem below.
  if (code && code !== ECheckInErrorCode.SPOT_CURRENTLY_UNAVAILABLE) {
    return <ErrorModal title={t('menu.error')} subtitle={t('menu.errorMessage')} onRequestClose={onClose} />;
  }
  // After the check above, a code can only mean the unavailable spot. So that code gives
  // `stallUnavailableError` with its drawing, and no code gives `connectionError`. A new code with
  // its own texts would need its own branch before this line.
  const texts = code ? 'stallUnavailableError' : 'connectionError';

  return (
    <CheckInNotice
      subheader={t(`checkInDrawer.${texts}.upperHeader`)}
      title={t(`checkInDrawer.${texts}.header`)}
      text={t(`checkInDrawer.${texts}.message`)}
      buttonText={t(`checkInDrawer.${texts}.ctaText`)}
      testIDs={TEST_IDS}
      onClose={onClose}
    >
      {code ? <StallUnavailable /> : <ConnectionIssues />}
    </CheckInNotice>
  );
}
