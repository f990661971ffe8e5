import { Paragraph, ParagraphHint } from '@corvane/ui-kit';
import { View } from 'react-native';

type Props = { label: string; value: string; labelTestID: string; valueTestID: string };

/** Despite the name, can also show when the order was placed. */
export function OrderPickupField({ label, value, labelTestID, valueTestID }: Props) {
  if (!value) return null;

  return (
    <View>
      <ParagraphHint color="grey.6" transform="uppercase" testID={labelTestID}>
        {label}
      </ParagraphHint>
      <Paragraph color="common.black" testID={valueTestID}>
        {value}
      </Paragraph>
    </View>
  );
}
