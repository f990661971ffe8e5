/*
 * Holds the shared looks of two kinds of badge with a slanted end.
 */
import type { ThemeStyles } from '@corvane/ui-kit';

export const BADGE_HEIGHT = 21;
/** The triangle gives a badge its slanted end. */
export const TRIANGLE_WIDTH = 11;

/**
 * The slant comes from a rotated black box behind the text. `overflow: 'hidden'` clips what sticks
 * out, and `zIndex` keeps the text on top.
 */
export const commonBadgeStyles: ThemeStyles = {
  badge: { flexDirection: 'row', alignSelf: 'flex-start', borderTopLeftRadius: 6, overflow: 'hidden', paddingRight: 8 },
  badgeText: {
    zIndex: 1,
    paddingHorizontal: 6,
    lineHeight: 18,
    color: 'common.white',
    backgroundColor: 'common.black',
  },
  badgeTriangle: {
    width: TRIANGLE_WIDTH,
    height: 25,
    top: -4,
    left: -4,
    marginBottom: -7,
    marginLeft: -3,
    transform: [{ rotate: '30deg' }],
    backgroundColor: 'common.black',
  },
};

/**
 * The negative `right` equals the triangle's width, so it starts where the badge ends.
 */
export const promotionBadgeStyles: ThemeStyles = {
  badge: { position: 'absolute', top: 0, left: 0, zIndex: 1, height: BADGE_HEIGHT },
  triangle: { right: -TRIANGLE_WIDTH, borderRightWidth: TRIANGLE_WIDTH, borderTopWidth: BADGE_HEIGHT },
};
