/*
 * Offers the ways to change the picture: choose one from the library, take one, or remove the
 * current one. The `selectPhoto` callback in the route parameters is either called here after
 * picking or passed on to `TAKE_SELFIE`. The camera and removal screens replace this sheet instead
 * of opening above it, so a single `goBack` there returns to the screen below.
 */
import { ESource_Type } from '@corvane/core';
import { pickPhoto } from '@corvane/platform';
import {
  Divider,
  EToastTypes,
  Icon,
  type IconName,
  Modal,
  SmallBlockTitle,
  showToast,
  Text,
  Touchable,
} from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { centred, font, size } from '../../../theme/textStyle';
import { PermissionResult, requestCameraPermission } from '../../../utils/permissions/permissions';

export function ChangeAvatarModal({ route, navigation }: ScreenProps<'CHANGE_AVATAR'>) {
  // Removal is offered only for a picture of the customer's own: with no URL, or one equal to the
  // default, the row is left out.
  const { profileAvatarUrl, defaultProfileAvatarUrl } = useAppSelector(select.user.userDetails);

  async function takePhoto() {
    // A failed request becomes `undefined` and is then handled like a refusal.
    const answer = await requestCameraPermission().catch(() => undefined);
    if (answer === PermissionResult.Granted) return navigation.replace('TAKE_SELFIE', route.params);
    // The sheet closes first, and the toast then explains why no camera opened.
    navigation.goBack();
    showToast(t('common.cameraUnavailable'), EToastTypes.ERROR);
  }

  function upload() {
    // The picker's promise outlives this sheet, which closes right away below. The callback
    // belongs to the screen underneath, so it can still take the photo later. An empty result
    // means there is nothing to hand over and is passed over silently, while a rejection shows a
    // toast.
    pickPhoto()
      .then((photo) => photo && route.params?.selectPhoto?.({ ...photo, source: ESource_Type.GALLERY }))
      .catch(() => showToast(t('common.genericError'), EToastTypes.ERROR));
    navigation.goBack();
  }

  return (
    <Modal onRequestClose={navigation.goBack}>
      <SmallBlockTitle role="heading" style={styles.title}>
        {t('profile.avatar.change')}
      </SmallBlockTitle>
      <Divider color="grey.4" />
      <Row icon="picture" text={t('profile.avatar.upload')} onPress={upload} />
      <Row icon="camera" text={t('profile.avatar.takePhoto')} onPress={() => void takePhoto()} />
      {profileAvatarUrl && profileAvatarUrl !== defaultProfileAvatarUrl ? (
        <Row icon="trash_nobix" text={t('profile.avatar.remove')} onPress={() => navigation.replace('REMOVE_AVATAR')} />
      ) : null}
    </Modal>
  );
}

function Row({ icon, text, onPress }: { icon: IconName; text: string; onPress: () => void }) {
  return (
    <>
      <Touchable onPress={onPress} style={styles.row}>
        <Icon name={icon} size={16} color="common.black" />
        <Text style={styles.label}>{text}</Text>
      </Touchable>
      <Divider color="grey.4" />
    </>
  );
}

const styles = StyleSheet.create({
  title: { ...centred, marginBottom: 24 },
  row: { minHeight: 58, flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { ...font('link', '700'), ...size(18, 20), color: palette.common.black },
});
