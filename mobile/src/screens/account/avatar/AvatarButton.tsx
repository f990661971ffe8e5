/*
 * Shows the customer's picture with a camera badge and starts the change of it. A press opens
 * `CHANGE_AVATAR` and passes `selectPhoto` along as a route parameter, so the screens that obtain
 * a photo hand it back here, where it is checked, uploaded and deleted from the cache. The loading
 * state comes from `useProfileAvatar` and covers removals as well as uploads.
 */
import { deleteCachedPhoto } from '@corvane/platform';
import { EToastTypes, Icon, showToast, useEventCallback } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { PickedPhoto } from '../../../config/navigation/params/account';
import { t } from '../../../locales/t';
import { ProfileAvatar } from '../../../navigation/headers/ProfileAvatar';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { useProfileAvatar } from './useProfileAvatar';

/**
 * 20 × 1024 × 1024 = 20,971,520 bytes. A file of exactly this size is still accepted.
 */
const MAX_FILE_SIZE = 20 * 1024 * 1024;

export function AvatarButton() {
  const navigation = useNavigation();
  const { profileAvatarUrl, defaultProfileAvatarUrl } = useAppSelector(select.user.userDetails);
  const { uploadProfileAvatar, isLoading } = useProfileAvatar();

  const selectPhoto = useEventCallback(async ({ uri, fileSize, source }: PickedPhoto) => {
    // A size of `null` or 0 counts as unknown and passes this check; `TakeSelfieScreen` sends
    // `null`.
    if (fileSize && fileSize > MAX_FILE_SIZE)
      showToast(t('profile.avatar.reachedAvatarSizeLimitMessage'), EToastTypes.ERROR);
    else await uploadProfileAvatar({ payload: { uri }, meta: source });
    // Runs for a rejected photo as well as an uploaded one. It has to come after the awaited
    // upload, which is given this same `uri`.
    deleteCachedPhoto(uri);
  });

  return (
    <View style={styles.frame}>
      <ProfileAvatar
        url={profileAvatarUrl}
        defaultAvatarUrl={defaultProfileAvatarUrl}
        isUploading={isLoading}
        accessibilityLabel={t('profile.avatar.change')}
        onPress={() => navigation.navigate('CHANGE_AVATAR', { selectPhoto })}
      >
        <View testID="uploadPhotoIcon" style={styles.badge}>
          <Icon name="camera" size={16} color="common.white" />
        </View>
      </ProfileAvatar>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: 120, height: 120, alignSelf: 'center', marginBottom: 24 },
  badge: {
    position: 'absolute',
    top: 85,
    left: 85,
    width: 35,
    height: 35,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    borderWidth: 2,
    borderColor: palette.common.white,
    backgroundColor: palette.primary.main,
  },
});
