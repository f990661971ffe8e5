import { CardNameContext, DetailsHeader, HeaderTwo } from '@corvane/ui-kit';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isBrandIn } from '../../config/brand';
import { BRANDS_WITH_ASAP_TIMESLOTS, BRANDS_WITH_HEADER_TIMESLOTS } from '../../config/features/hours';
import { palette } from '../../theme/colors/palette';
import { homeHeadingFont } from '../../theme/homeHeadingFont';

type RowProps = { hasBookmarkStrip?: boolean; testID?: string; children: ReactNode };

/** Keeps its height while the title loads. */
export function CaptionRow({ hasBookmarkStrip, testID, children }: RowProps) {
  return (
    <View testID={testID} style={styles.caption}>
      {hasBookmarkStrip ? <View style={styles.strip} /> : null}
      <View style={styles.row}>{children}</View>
    </View>
  );
}

type Props = {
  title?: string;
  /** The color of the small box before the title. Only used at Mervos. */
  bookmarkColor?: string;
  testID?: string;
  /** Shown at the end of the row, such as a button. */
  children?: ReactNode;
};

export function SectionCaption({ title, bookmarkColor = palette.primary.main, testID, children }: Props) {
  return (
    <CaptionRow hasBookmarkStrip={isBrandIn(BRANDS_WITH_HEADER_TIMESLOTS)} testID={testID}>
      {isBrandIn(BRANDS_WITH_ASAP_TIMESLOTS) ? (
        <DetailsHeader
          headerStyle={homeHeadingFont}
          bookmarkStyle={{ backgroundColor: bookmarkColor }}
          style={styles.title}
        >
          {title}
        </DetailsHeader>
      ) : (
        <HeaderTwo role={title ? 'heading' : undefined} style={styles.title}>
          {title}
        </HeaderTwo>
      )}
      <CardNameContext value={title}>{children}</CardNameContext>
    </CaptionRow>
  );
}

const styles = StyleSheet.create({
  caption: { marginHorizontal: 20 },
  strip: { width: 40, height: 8, marginBottom: 4, backgroundColor: palette.primary.main },
  row: { minHeight: 40, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { flexShrink: 1 },
});
