import { Image } from '@corvane/ui-kit';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { EmptyContainer } from '../../assets/images/brandImages';
import {
  BUTTON_RADIUS,
  LARGE_BUTTON_HEIGHT,
  SCREEN_HORIZONTAL_PADDING,
  TAB_BAR_PADDING_BOTTOM,
} from '../../config/constants/layout';
import { t } from '../../locales/t';
import { FilledButton } from '../../theme/shared/appButtons';

export const EmptyStatePicture = ({ testID }: { testID: string }) => (
  <Image source={EmptyContainer} resizeMode="contain" testID={testID} style={styles.picture} />
);

export const StartOrderButton = (props: { onPress: () => void; textStyle: StyleProp<TextStyle> }) => (
  <FilledButton text={t('common.startOrder')} testID="startAnOrderButton" {...props} style={styles.button} />
);

const styles = StyleSheet.create({
  picture: { width: 60, height: 60, marginTop: 20 },
  button: {
    height: LARGE_BUTTON_HEIGHT,
    marginHorizontal: SCREEN_HORIZONTAL_PADDING,
    marginBottom: TAB_BAR_PADDING_BOTTOM,
    borderRadius: BUTTON_RADIUS,
  },
});
