/*
 * Renders a section's title under a small coloured bookmark, which turns red for elite members,
 * and exports the spacing that the sections around such titles share.
 */
import { ETierCodes } from '@corvane/core';
import { DetailsHeader } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { SCREEN_HORIZONTAL_PADDING } from '../../../config/constants/layout';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';

export function SectionHeader({ title }: { title: string }) {
  // The selector returns a boolean rather than the tier object, so other changes to the tier info
  // don't re-render the header.
  const isElite = useAppSelector((state) => select.user.NKV_currentTierInfo(state).code === ETierCodes.ELITE);

  return (
    <DetailsHeader bookmarkStyle={[styles.bookmark, isElite && styles.elite]} style={styles.header}>
      {title}
    </DetailsHeader>
  );
}

const styles = StyleSheet.create({
  header: { flexShrink: 1, flexDirection: 'column', alignItems: 'flex-start' },
  bookmark: { width: 40, height: 8, marginBottom: 4 },
  elite: { backgroundColor: palette.secondary.hotRed },
});

/**
 * Belongs on the view around a header and its content: `gap` sets the distance between them, so
 * neither needs a margin of its own.
 */
export const pointsSectionStyle = { paddingTop: 30, paddingHorizontal: SCREEN_HORIZONTAL_PADDING, gap: 12 };
