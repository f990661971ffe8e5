import type { TextStyle, ViewStyle } from 'react-native';

/** The space for a button on each side of the title in Mervos's main header. */
export const TITLE_HORIZONTAL_MARGIN = 70;

/** The space for a button on each side of a title. A larger value would truncate long titles on narrow phones. */
const HEADER_SIDE_WIDTH = 56;

/** Keeps a title in the middle of the header, even if the buttons beside the title differ in width. */
export const centralTitleStyles = {
  position: 'absolute',
  alignSelf: 'center',
  left: HEADER_SIDE_WIDTH,
  right: HEADER_SIDE_WIDTH,
} satisfies ViewStyle;

/** For the box around an experiment's title, `CustomLocationTitle`. */
export const customHeaderTitleStyles = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 5,
  paddingHorizontal: 12,
  paddingVertical: 11,
  borderWidth: 1,
} satisfies ViewStyle;

/** For the first line of `CustomLocationTitle`. */
export const customHeaderTextStyle = { paddingRight: 12 } satisfies TextStyle;

/** Makes room for a second line in `CustomLocationTitle`. */
export const customHeaderExpandedStyles = { paddingVertical: 8 } satisfies ViewStyle;

/** For the dot on the app menu's button. */
export const activeIndicatorStyles = {
  position: 'absolute',
  top: -1,
  right: 3,
  width: 8,
  height: 8,
  paddingHorizontal: 0,
} satisfies ViewStyle;

export const rightAlignedMenuIconStyles = {
  flex: 1,
  width: '100%',
  flexDirection: 'row',
  justifyContent: 'flex-end',
  alignItems: 'center',
} satisfies ViewStyle;
