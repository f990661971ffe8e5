/*
 * Asks for confirmation before the picture is removed. It closes without waiting for the answer,
 * and `useProfileAvatar` reports the outcome by toast.
 */
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { t } from '../../../locales/t';
import { QuestionSheet } from '../QuestionSheet';
import { useProfileAvatar } from './useProfileAvatar';

export function RemoveAvatarModal({ navigation }: ScreenProps<'REMOVE_AVATAR'>) {
  const { removeProfileAvatar } = useProfileAvatar();

  function remove() {
    // Not awaited: the removal state is shared by cache key, so `AvatarButton` shows the progress
    // after this sheet has gone.
    void removeProfileAvatar();
    navigation.goBack();
  }

  return (
    <QuestionSheet
      subheader={t('profile.avatar.areYouSure')}
      title={t('profile.avatar.removePrompt')}
      left={{ text: t('common.yes'), onPress: remove }}
      right={{ text: t('common.no'), onPress: navigation.goBack }}
    />
  );
}
