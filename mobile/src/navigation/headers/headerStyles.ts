import type { TextStyle, ViewStyle } from 'react-native';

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

export const customHeaderTitleStyles = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 5,
  paddingHorizontal: 12,
  paddingVertical: 11,
  borderWidth: 1,
} satisfies ViewStyle;

export const customHeaderTextStyle = { paddingRight: 12 } satisfies TextStyle;

export const customHeaderExpandedStyles = { paddingVertical: 8 } satisfies ViewStyle;

export const activeIndicatorStyles = {
  position: 'absolute',
  top: -1,
  right: 3,
  width: 8,
  height: 8,
  paddingHorizontal: 0,
} satisfies ViewStyle;

export const headerProfileIconChildrenStyles = {
  flex: 1,
  width: '100%',
  flexDirection: 'row',
  justifyContent: 'flex-end',
  alignItems: 'center',
} satisfies ViewStyle;
