/*
 * Lists beers in lines, with the name on the left and the calories on the right. `CaloriesCell`
 * prefers the regular and tall sizes side by side and falls back to one other size with its name
 * below.
 */
import type { TapListBeer } from '@corvane/core';
import { Divider, ParagraphHint, ParagraphSmall, ParagraphSmallStrong } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';

const TEXTS = 'storeLocation.locationDetails.localTapList';

/**
 * A missing amount or the number 0 becomes '-', so 150 gives "150" and the unit, while undefined
 * gives only the dash.
 */
const inWords = (calories?: number | string) => (calories ? `${calories} ${t(`${TEXTS}.calories`)}` : '-');

function CaloriesCell({ calories }: { calories: TapListBeer['caloriesBySize'] }) {
  // One of the two sizes is enough for the split cell: with REGULAR 150 and no TALL, the right
  // half shows '-'. Any other sizes are then left out.
  const { REGULAR: regular, TALL: tall, ...otherSizes } = calories ?? {};
  if (regular || tall) {
    return (
      <View style={[styles.cell, styles.twoSizes]}>
        <ParagraphSmall style={styles.regular}>{inWords(regular)}</ParagraphSmall>
        <Divider vertical color="grey.4" />
        <ParagraphSmall style={styles.tall}>{inWords(tall)}</ParagraphSmall>
      </View>
    );
  }

  // Only the first remaining size is shown. Without one, both values are undefined, which gives a
  // dash and no size line.
  const [size, amount] = Object.entries(otherSizes)[0] ?? [];
  return (
    <View style={styles.cell}>
      <ParagraphSmall style={styles.centred}>{inWords(amount)}</ParagraphSmall>
      {size ? <ParagraphHint style={styles.centred}>{t(`${TEXTS}.availableSize`, { size })}</ParagraphHint> : null}
    </View>
  );
}

/**
 * The beer's name is the key, so it must be unique within `data`. `accessible` makes a screen
 * reader treat each line as one element.
 */
export function LocalTapListTable({ data }: { data: TapListBeer[] }) {
  return (
    <View>
      <View style={[styles.line, styles.head]}>
        <ParagraphSmallStrong style={[styles.cell, styles.centred]}>{t(`${TEXTS}.tableHeader`)}</ParagraphSmallStrong>
      </View>
      {data.map(({ name, caloriesBySize }) => (
        <View key={name} accessible style={styles.line}>
          <ParagraphSmallStrong style={styles.name}>{name}</ParagraphSmallStrong>
          <CaloriesCell calories={caloriesBySize} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: palette.grey[2],
  },
  head: { justifyContent: 'flex-end', paddingTop: 0 },
  name: { flex: 1 },
  cell: { width: 130 },
  twoSizes: { flexDirection: 'row', gap: 8 },
  regular: { flex: 1, textAlign: 'right' },
  tall: { flex: 1 },
  centred: { textAlign: 'center' },
});
