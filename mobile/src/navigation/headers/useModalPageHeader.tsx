import { HeaderButtonLeft, useEventCallback } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import type { PageOverTabs, ScreenProps } from '../../config/navigation/routeParams';
import { t } from '../../locales/t';

type ModalPageHeader = {
  /** The default is the route's own title. */
  title?: string;
  button?: 'close' | 'back';
  testID?: string;
  /** Called when the customer presses the header's left button. */
  onClose?: () => void;
  /** True if `onClose` itself shows another page or step. The hook then doesn't call `navigation.goBack()`. */
  onCloseNavigates?: boolean;
};

export function useModalPageHeader({ title, button = 'close', testID, onClose, onCloseNavigates }: ModalPageHeader) {
  const navigation = useNavigation<ScreenProps<PageOverTabs['over']>['navigation']>();

  const close = useEventCallback(() => {
    onClose?.();
    if (!onCloseNavigates) navigation.goBack();
  });

  useLayoutEffect(() => {
    navigation.setOptions({
      ...(title !== undefined && { title }),
      headerLeft: ({ tintColor }) => (
        <HeaderButtonLeft
          closeButton={button === 'close'}
          iconColor={tintColor}
          accessibilityLabel={button === 'close' ? t('common.close') : t('common.back')}
          {...(testID && { testID })}
          onPress={close}
        />
      ),
    });
  }, [navigation, title, button, testID, close]);
}
