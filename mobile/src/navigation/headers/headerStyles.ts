import type { TextStyle, ViewStyle } from 'react-native';

/** The width of the space for a button on each side of Mervos's header title. */
export const TITLE_HORIZONTAL_MARGIN = 70;

/** The width of a header's icon button with its margin. A larger value would truncate long titles on narrow phones. */
const HEADER_SIDE_WIDTH = 56;

/** The style of a title that stays in the middle of the bar, however wide the buttons beside it are. */
export const centralTitleStyles = {
  position: 'absolute',
  alignSelf: 'center',
  left: HEADER_SIDE_WIDTH,
  right: HEADER_SIDE_WIDTH,
} satisfies ViewStyle;

/** The box of `CustomLocationTitle`, the header's title in an experiment. */
export const customHeaderTitleStyles = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 5,
  paddingHorizontal: 12,
  paddingVertical: 11,
  borderWidth: 1,
} satisfies ViewStyle;

/** The text in the box of `CustomLocationTitle`. */
export const customHeaderTextStyle = { paddingRight: 12 } satisfies TextStyle;

/** Makes room in the box of `CustomLocationTitle` for a second line. */
export const customHeaderExpandedStyles = { paddingVertical: 8 } satisfies ViewStyle;

/** The size and position of the dot on the app menu's button. The dot means that the customer has offers. */
export const activeIndicatorStyles = {
  position: 'absolute',
  top: -1,
  right: 3,
  width: 8,
  height: 8,
  paddingHorizontal: 0,
} satisfies ViewStyle;

/** Aligns the menu icon to the right within the touch target of `ProfileAvatar`. */
export const headerProfileIconChildrenStyles = {
  flex: 1,
  width: '100%',
  flexDirection: 'row',
  justifyContent: 'flex-end',
  alignItems: 'center',
} satisfies ViewStyle;
