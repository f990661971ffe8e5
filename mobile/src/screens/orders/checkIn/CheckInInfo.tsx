/*
 * Explains one check-in topic, chosen by the route's `topic`, in a notice that closes by going
 * back.
 */
import { useNavigation } from '@react-navigation/native';
import { InsidePickup, StallNumber } from '../../../assets/images/drawings/checkIn';
import type { NoticeSheetProps } from '../../../components/sheets/NoticeSheet';
import type { RouteParams, ScreenProps } from '../../../config/navigation/routeParams';
import { t } from '../../../locales/t';
import { CHECK_IN_INFO_TEST_IDS, CheckInNotice } from './CheckInNotice';

/**
 * Leaves out `onClose`, which needs the navigation hook and is added by the component below.
 */
function noticeAbout(topic: RouteParams['USER_CHECK_IN_INFO']['topic']): Omit<NoticeSheetProps, 'onClose'> {
  if (topic === 'insidePickup') {
    return {
      title: t('checkInDrawer.insidePickupInfo.header'),
      text: t('checkInDrawer.insidePickupInfo.message'),
      buttonText: t('checkInDrawer.insidePickupInfo.ctaText'),
      children: <InsidePickup />,
    };
  }
  // Serves the remaining topics with a shared title, picture and button; only the message sets
  // `expressNumber` apart. `replace` with a string changes the first match only, so a header like
  // "Your  number" becomes "Your number", but a second double space would stay.
  return {
    title: t('checkInDrawer.stallNumberInfo.header').replace('  ', ' '),
    text:
      topic === 'expressNumber'
        ? t('checkInDrawer.stallNumberInfo.message.MOBILEEXPRESS')
        : t('checkInDrawer.stallNumberInfo.message.STALL'),
    buttonText: t('checkInDrawer.stallNumberInfo.ctaText'),
    children: <StallNumber />,
  };
}

export function CheckInInfo({ route }: ScreenProps<'USER_CHECK_IN_INFO'>) {
  const { goBack } = useNavigation();
  return <CheckInNotice {...noticeAbout(route.params.topic)} testIDs={CHECK_IN_INFO_TEST_IDS} onClose={goBack} />;
}
