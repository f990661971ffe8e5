import { InsidePickup, StallNumber } from '../../../assets/images/drawings/checkIn';
import type { AppParamList, ScreenProps } from '../../../config/navigation/routeParams';
import { useCloseScreen } from '../../../hooks/useCloseScreen';
import { t } from '../../../locales/t';
import { CheckInNotice, INFO_TEST_IDS, type Notice } from './CheckInNotice';

function noticeAbout(topic: AppParamList['USER_CHECK_IN_INFO']['topic']): Notice {
  if (topic === 'insidePickup') {
    return {
      header: t('checkInDrawer.insidePickupInfo.header'),
      message: t('checkInDrawer.insidePickupInfo.message'),
      buttonText: t('checkInDrawer.insidePickupInfo.ctaText'),
      children: <InsidePickup />,
    };
  }
  return {
    header: t('checkInDrawer.stallNumberInfo.header').replace('  ', ' '),
    message:
      topic === 'expressNumber'
        ? t('checkInDrawer.stallNumberInfo.message.MOBILEEXPRESS')
        : t('checkInDrawer.stallNumberInfo.message.STALL'),
    buttonText: t('checkInDrawer.stallNumberInfo.ctaText'),
    children: <StallNumber />,
  };
}

/** The two explanations behind the links of the stall number screen. */
export function CheckInInfo({ route }: ScreenProps<'USER_CHECK_IN_INFO'>) {
  const close = useCloseScreen();
  return <CheckInNotice {...noticeAbout(route.params.topic)} testIDs={INFO_TEST_IDS} onClose={close} />;
}
