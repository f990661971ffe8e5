import type { ESource_Type } from '@corvane/core';
import type { PhotoFile } from '@corvane/platform';
import { EToastTypes, showToast, useEventCallback } from '@corvane/ui-kit';
import { useRef } from 'react';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { t } from '../../../locales/t';

type Picker = ScreenProps<'SELECT_AVATAR' | 'TAKE_SELFIE'>;

/** Gets a photo, hands it to the profile and leaves the screen. Further presses do nothing unless getting it fails. */
export function useHandOverPhoto({ route, navigation }: Picker, source: ESource_Type) {
  const isLocked = useRef(false);

  return useEventCallback(async (getPhoto: () => Promise<PhotoFile | undefined>) => {
    if (isLocked.current) return;
    isLocked.current = true;

    const photo = await getPhoto().catch(() => undefined);
    if (!navigation.isFocused()) return;
    if (photo) {
      route.params?.selectPhoto?.({ ...photo, source });
      navigation.goBack();
    } else {
      isLocked.current = false;
      showToast(t('common.genericError'), EToastTypes.ERROR);
    }
  });
}
