import { dropOffInstructionsOf, type OrderRecord } from '@corvane/core';
import { ParagraphStrong, Subheader2 } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { isBrandIn } from '../../../config/brand';
import { SHOW_DROP_OFF_INSTRUCTIONS } from '../../../config/features/orders';
import { formatDropOffInstructions } from '../../../utils/orders/dropOffInstructions';

type Props = { order: OrderRecord; hidesNote?: boolean };

export function DropOffInstructions({ order, hidesNote }: Props) {
  const [option, note] = formatDropOffInstructions(dropOffInstructionsOf(order));
  if (!isBrandIn(SHOW_DROP_OFF_INSTRUCTIONS) || !(option || note)) return null;

  return (
    <View style={styles.block}>
      {option ? <Subheader2 color="primary.main">{option}</Subheader2> : null}
      {note && !hidesNote ? <ParagraphStrong color="grey.5">{note}</ParagraphStrong> : null}
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: 4 } });
