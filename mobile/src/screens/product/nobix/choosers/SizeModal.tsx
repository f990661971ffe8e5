import { inDollars } from '@corvane/format';
import {
  HeaderThree,
  hideToast,
  Icon,
  Image,
  Modal,
  ParagraphHint,
  ParagraphStrong,
  ProductTitle,
  Touchable,
  useEventCallback,
} from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../../locales/t';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { palette } from '../../../../theme/colors/palette';
import { asWritten, centred } from '../../../../theme/textStyle';
import { compactPriceAndCalories } from '../../../../utils/product/priceAndCalories';

type Option = {
  key: string;
  text?: string;
  price?: number;
  calories?: string;
  isSelected: boolean;
  testId: string;
  /** Called for the pressed option when the sheet closes. */
  onSelect: () => void;
};

type Props = { questionTitle: string; title?: string; pictureId?: string; testIdBase: string; options: Option[] };

/** The customer must see the check mark move before the sheet closes. */
const PICK_DELAY_MS = 500;

/** Also asks for an ingredient's amount, such as "Extra". */
export function SizeModal({ questionTitle, title, pictureId, testIdBase, options }: Props) {
  const navigation = useNavigation();
  const { image } = useAppSelector(select.product.imageById(pictureId));
  // Each press creates a new object, which restarts the timer below.
  const [pick, setPick] = useState<{ option: Option }>();

  const handBack = useEventCallback(() => pick?.option.onSelect());
  // Call `onSelect` here, because the customer may close the sheet before the timer below ends.
  useEffect(() => navigation.addListener('beforeRemove', handBack), [navigation, handBack]);

  // The toast of the page behind this sheet would cover one of the options.
  useEffect(hideToast, []);

  useEffect(() => {
    if (!pick) return;
    const timer = setTimeout(navigation.goBack, PICK_DELAY_MS);
    return () => clearTimeout(timer);
  }, [pick, navigation]);

  return (
    <Modal
      showCloseIcon={false}
      showDrawer
      drawerTestId="modalSwipableDrawer"
      aria-label={questionTitle}
      onRequestClose={navigation.goBack}
    >
      <HeaderThree role="heading" testID={`${testIdBase} - howMuchHeader`} style={centred}>
        {questionTitle}
      </HeaderThree>
      <Image fadesIn uri={image} resizeMode="contain" testID={`${testIdBase} - image`} style={styles.picture} />
      <ProductTitle testID={`${testIdBase} - productName`} style={styles.title}>
        {title}
      </ProductTitle>
      <View role="radiogroup" aria-label={questionTitle}>
        {options.map((option) => (
          <SelectSizeButton
            key={option.key}
            option={option}
            isSelected={pick ? pick.option.key === option.key : option.isSelected}
            onPress={() => setPick({ option })}
          />
        ))}
      </View>
    </Modal>
  );
}

type RowProps = { option: Option; isSelected: boolean; onPress: () => void };

function SelectSizeButton({ option: { text, price, calories, testId }, isSelected, onPress }: RowProps) {
  const hint = compactPriceAndCalories(
    price && price > 0 ? `+ ${inDollars(price)}` : undefined,
    calories === undefined ? undefined : t('bag.calories', { value: calories }),
  );

  return (
    <Touchable role="radio" aria-checked={isSelected} testID={testId} onPress={onPress} style={styles.row}>
      <View style={styles.texts}>
        <ParagraphStrong testID={`${testId} - text`}>{text}</ParagraphStrong>
        <ParagraphHint color="grey.6" testID={`${testId} - hint`}>
          {hint}
        </ParagraphHint>
      </View>
      {isSelected ? <Icon name="check" size={18} color="primary.main" testID={`${testId} - icon`} /> : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: 120, marginVertical: 12 },
  title: { ...centred, ...asWritten, marginBottom: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 64,
    borderTopWidth: 1,
    borderTopColor: palette.grey[4],
  },
  texts: { flex: 1 },
});
