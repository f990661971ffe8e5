import { Icon, ProductTitle, Touchable } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../../locales/t';
import { palette } from '../../../../theme/colors/palette';
import { capitalized, centred } from '../../../../theme/textStyle';
import { tileCardStyles } from './tileCardStyles';

export function ModifierTileViewAll({ groupName = '', onPress }: { groupName?: string; onPress: () => void }) {
  return (
    <Touchable onPress={onPress} style={[tileCardStyles.tile, tileCardStyles.card, styles.card]}>
      <View style={styles.circle}>
        <Icon name="add" size={18} />
      </View>
      <ProductTitle testID="View all options container" style={styles.text}>
        {t('menu.productDetails.viewAllMods', { groupName })}
      </ProductTitle>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { justifyContent: 'center', gap: 12 },
  circle: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    borderWidth: 2,
    borderStyle: 'dotted',
    borderColor: palette.common.black,
  },
  text: { ...capitalized, ...centred },
});
