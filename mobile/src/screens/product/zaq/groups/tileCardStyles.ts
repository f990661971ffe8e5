import { StyleSheet } from 'react-native';
import { palette } from '../../../../theme/colors/palette';

export const tileCardStyles = StyleSheet.create({
  tile: { width: 120, marginLeft: 16 },
  card: {
    minHeight: 184,
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 4,
    paddingTop: 16,
    paddingBottom: 8,
    borderWidth: 2,
    borderColor: palette.grey[2],
    backgroundColor: palette.common.white,
  },
});
