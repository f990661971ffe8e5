import type { TextStyle, ViewStyle } from 'react-native';

/**
 * The space for a button on each side of the title in Mervos's main header. Most other headers use `HEADER_SIDE_WIDTH`.
 */
export const TITLE_HORIZONTAL_MARGIN = 70;

/**
 * The space for a button on each side of a header's title. A larger value would truncate long titles on narrow phones.
 */
const HEADER_SIDE_WIDTH = 56;

/** Keeps a title in the middle of the header, even if the buttons beside the title differ in width. */
export const centralTitleStyles = {
  position: 'absolute',
  alignSelf: 'center',
  left: HEADER_SIDE_WIDTH,
  right: HEADER_SIDE_WIDTH,
} satisfies ViewStyle;

/**
 * Styles the box around the main header's title, if an experiment shows `CustomLocationTitle` instead of the normal
 * title.
 */
export const customHeaderTitleStyles = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 5,
  paddingHorizontal: 12,
  paddingVertical: 11,
  borderWidth: 1,
} satisfies ViewStyle;

/**
 * Styles the first line of `CustomLocationTitle`, which an experiment shows instead of the main header's normal title.
 */
export const customHeaderTextStyle = { paddingRight: 12 } satisfies TextStyle;

/** Reduces the padding of `CustomLocationTitle`, an experiment's header title, so that a second line fits. */
export const customHeaderExpandedStyles = { paddingVertical: 8 } satisfies ViewStyle;

/** The size and position of the dot on the app menu's button. The dot means that the customer has offers or rewards. */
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
