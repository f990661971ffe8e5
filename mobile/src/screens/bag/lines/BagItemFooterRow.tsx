import { Divider } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../locales/t';
import { UnderlinedButton } from '../../../theme/shared/appButtons';

type Props = {
  name: string;
  /** Without it only the remove link shows. */
  onModify?: () => void;
  modifyLabel?: string;
  onRemove: () => void;
  removeFirst?: boolean;
};

export function BagItemFooterRow({ name, onModify, modifyLabel, onRemove, removeFirst }: Props) {
  return (
    <View style={[styles.row, removeFirst && styles.reversed]}>
      {onModify ? (
        <>
          <UnderlinedButton
            text={modifyLabel ?? t('menu.productDetails.modify').trim()}
            testID={`${name} - modify`}
            hitSlop={12}
            onPress={onModify}
            style={styles.link}
          />
          <Divider vertical color="grey.4" />
        </>
      ) : null}
      <UnderlinedButton
        text={t('bag.removeProductTitle')}
        testID={`${name}-remove`}
        hitSlop={12}
        onPress={onRemove}
        style={styles.link}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'flex-start', gap: 14, marginTop: 10 },
  reversed: { flexDirection: 'row-reverse' },
  link: { height: 20 },
});
