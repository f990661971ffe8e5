/*
 * Draws one row of the bag's totals, with a title on the left and a value on the right. While the
 * store reports that the discount is loading, a skeleton replaces the whole row. The brand and
 * `kind` choose the text component and its style, and a fee adds an icon that opens the fee modal.
 */
import { BagFooterSkeleton, Icon, Paragraph, ParagraphSmall, Subheader3, Touchable } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import type { FeeKind } from '../../../config/navigation/params/bag';
import { EModalScreens } from '../../../config/navigation/routes';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { isDiscountLoading } from '../../../store/isDiscountLoading';
import { colors } from '../../../theme/colors/colors';

type Props = {
  /** The test ids are this followed by "Text" and "Amount". */
  id: string;
  title: string;
  /**
   * Shown as it is, so the caller formats amounts and may also pass words.
   */
  value: string;
  kind?: 'saving' | 'total';
  /** Adds the icon that opens this fee's explanation. */
  fee?: FeeKind;
};

/**
 * The second argument is the default for brands without an entry of their own.
 */
const PlainText = byBrand({ [BRAND_IDS.Nobix]: ParagraphSmall }, Paragraph);

export function BagDescriptionRow({ id, title, value, kind, fee }: Props) {
  const navigation = useNavigation();
  const isLoading = useAppSelector(isDiscountLoading);
  if (isLoading) return <BagFooterSkeleton styles={SKELETON} />;

  const RowText = kind === 'total' ? Subheader3 : PlainText;
  // The kinds double as keys of `styles`, so a new kind needs a style of the same name. Without a
  // kind, the text keeps its component's look.
  const style = kind && styles[kind];
  return (
    <View style={styles.row}>
      <View style={styles.title}>
        <RowText numberOfLines={2} testID={`${id}Text`} style={style}>
          {title}
        </RowText>
        {fee ? (
          <Touchable
            aria-label={t('bag.aboutFee', { fee: title })}
            hitSlop={12}
            onPress={() => navigation.navigate(EModalScreens.FEE_MODAL, { info: fee })}
          >
            <Icon name="info" size={16} color="common.black" />
          </Touchable>
        ) : null}
      </View>
      <RowText numberOfLines={2} testID={`${id}Amount`} style={style}>
        {value}
      </RowText>
    </View>
  );
}

/**
 * Declared above `SKELETON` and `styles`, because both read it while the module loads. It is a
 * minimum: a title that wraps to two lines can make the row higher.
 */
const ROW_HEIGHT = byBrand({ [BRAND_IDS.Nobix]: 36 }, 40);

/** The skeleton is as high as the row that it stands for, so that the page does not jump. */
const SKELETON = {
  bagFooterRowContainerSkeleton: {
    minHeight: ROW_HEIGHT,
    alignItems: 'center',
    paddingHorizontal: 0,
    marginVertical: 0,
  },
  bagFooterSubtotalTextSkeleton: { height: 20 },
  bagFooterSubtotalValueSkeleton: { height: 20 },
} as const;

const styles = StyleSheet.create({
  row: { minHeight: ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  total: { fontSize: 18, lineHeight: 24 },
  // ZAQ's primary colour is a yellow that cannot be read on white.
  saving: { color: byBrand({ [BRAND_IDS.ZAQ]: colors.success }, colors.primary) },
});
