import { Paragraph, ParagraphHint } from '@corvane/ui-kit';
import { View } from 'react-native';

type Props = { label: string; value: string; labelTestID: string; valueTestID: string };

/** A label with a time of the order: when it was placed, or its pickup or delivery time. */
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
