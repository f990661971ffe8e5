import { getAccessibilityLabel, Icon, Text, Touchable } from '@corvane/ui-kit';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { t } from '../../locales/t';
import { brandedCommonStyle } from '../../theme/brandedCommonStyle';
import { theme } from '../../theme/navigationTheme';

export type AddFavoriteProps = { isActive?: boolean; onPress?: () => void; style?: StyleProp<ViewStyle> };

/** Unused. Use `AddFavoriteItem` instead. */
export function AddFavorite({ isActive, onPress, style }: AddFavoriteProps) {
  const { primary, icon } = theme.light.colors;
  const text = isActive ? t('favorite.removeFromFavorite') : t('favorite.addToFavorite');

  return (
    <Touchable {...getAccessibilityLabel(text, 'addFavorite')} onPress={onPress} style={[styles.row, style]}>
      <Icon name={isActive ? 'favorite-active' : 'favorite'} color={isActive ? primary : icon} />
      <Text style={styles.text}>{text}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: {
    ...brandedCommonStyle.underlineBtn,
    textTransform: 'uppercase',
    textDecorationLine: 'underline',
    textAlign: 'center',
    marginTop: 3,
  },
});
