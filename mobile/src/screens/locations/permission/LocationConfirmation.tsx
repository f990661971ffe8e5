import { os } from '@corvane/platform';
import { type AnyStyle, ButtonGroup, Modal, Paragraph, SmallBlockTitle, Subheader1Stylized } from '@corvane/ui-kit';
import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { logShareLocation } from '../../../analytics/events/locations';
import { logCTALocationShareModalEvent, logImpressionLocationShareModalEvent } from '../../../analytics/events/modals';
import { byBrand, isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { t } from '../../../locales/t';
import { slices } from '../../../store/appStore';
import { useAppDispatch } from '../../../store/hooks';
import { upper } from '../../../theme/textStyle';
import {
  checkLocationPermissions,
  PermissionResult,
  requestLocationPermissions,
} from '../../../utils/permissions/permissions';
import { openStoreList } from '../../../utils/stores/openLocations';
import { offerLocationSettings } from './offerLocationSettings';

const askForPermission = async () =>
  (await checkLocationPermissions()) === PermissionResult.Blocked
    ? offerLocationSettings()
    : requestLocationPermissions();

/** The customer must answer with a button, so the back button and the backdrop don't close the prompt. */
const stayOpen = () => {};

const logImpression = () => void logImpressionLocationShareModalEvent();

/** False after a permanent refusal, because the system doesn't show its permission dialog any more. */
function useIsSystemToAsk() {
  const [status, setStatus] = useState<PermissionResult>(PermissionResult.Denied);
  useEffect(() => void checkLocationPermissions().then(setStatus, () => undefined), []);
  return status === PermissionResult.Denied;
}

/** Opens over the list of restaurants, or after a sign-up. */
export function LocationConfirmation({ navigation, route }: ScreenProps<'SHARE_LOCATION'>) {
  const dispatch = useAppDispatch();
  // Asks for the permission, and tells the list of restaurants the answer. `undefined` after a sign-up.
  const request = route.params?.onPressRequestLocation;
  const [isAnswered, setIsAnswered] = useState(false);
  const isSystemToAsk = useIsSystemToAsk();

  useFocusEffect(logImpression);

  function close(isRefused: boolean) {
    const choice = { dontAskForLocation: !!request, isGeolocationPermissionBlocked: !!request && isRefused };
    dispatch(slices.app.actions.setDontAskForLocation(choice));
    navigation.goBack();
  }

  async function share() {
    setIsAnswered(true);
    logCTALocationShareModalEvent(t('storeLocation.useMyLocationButtonTitle'));
    if (isBrandIn(BRAND_IDS.Nobix)) logShareLocation();
    const status = await (request ?? askForPermission)().catch(() => PermissionResult.Denied);
    const isGranted = status === PermissionResult.Granted;
    // Check this before `close`, because a closed screen isn't focused.
    const isInFront = navigation.isFocused();
    close(!isGranted);
    // After a sign-up, open the list of nearby restaurants. If `request` is defined, this list is already open.
    if (isGranted && !request && isInFront) openStoreList({ startsAtOwnPosition: true });
  }

  function decline() {
    setIsAnswered(true);
    logCTALocationShareModalEvent(t('storeLocation.noThanks'));
    close(false);
  }

  return (
    <Modal
      showCloseIcon={false}
      onRequestClose={stayOpen}
      modalTestId="Share Your Location - modalPromptContainer"
      footer={
        <ButtonGroup
          // On iPhones, customers must see the system's dialog, because Apple requires this.
          showSecondaryButton={os !== 'ios' || !isSystemToAsk}
          secondaryText={t('storeLocation.noThanks')}
          testIdSecondary="Location Confirmation - No"
          onSecondaryClick={isAnswered ? undefined : decline}
          primaryText={t('common.continue')}
          testIdPrimary="Location Confirmation - Share"
          onPrimaryClick={isAnswered ? undefined : () => void share()}
        />
      }
    >
      <Subheader1Stylized
        testID="Location Confirmation - Subheader"
        style={[styles.subheader, look.all, look.subheader]}
      >
        {t('storeLocation.whereAreYou')}
      </Subheader1Stylized>
      <SmallBlockTitle
        role="heading"
        testID="Location Confirmation - Title"
        style={[styles.title, look.all, look.title]}
      >
        {t('storeLocation.shareYourLocation')}
      </SmallBlockTitle>
      <Paragraph testID="Location Confirmation - Subtitle" style={[styles.text, look.all, look.text]}>
        {t('storeLocation.useMyLocationTitle')}
      </Paragraph>
    </Modal>
  );
}

const styles = StyleSheet.create({
  subheader: { fontSize: 16, textAlign: 'center' },
  title: { fontSize: 34, lineHeight: 37, marginTop: 4, textAlign: 'center' },
  text: { marginTop: 12, marginBottom: 24, textAlign: 'center' },
});

const look = byBrand<Partial<Record<keyof typeof styles | 'all', AnyStyle>>>(
  {
    [BRAND_IDS.Mervos]: {
      all: { textAlign: 'left' },
      subheader: { ...upper, fontFamily: 'MervosSmoked-Bold' },
      title: { fontFamily: 'MervosSirloin-Regular' },
    },
    [BRAND_IDS.ZAQ]: {
      subheader: { ...upper, fontFamily: 'Barlow', fontWeight: '700' },
      title: upper,
      text: { fontFamily: 'Barlow', fontWeight: '500' },
    },
    [BRAND_IDS.Nobix]: { title: { fontSize: 30 } },
  },
  {},
);
