/*
 * Supplies the styles for a loyalty message by laying the entry for its id over a set of defaults.
 * The result is partial, so callers must accept missing parts.
 */
import { ECommunicationModalType } from '@corvane/core';
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';
import { palette } from '../../../theme/colors/palette';
import { size } from '../../../theme/textStyle';

/**
 * Every part is optional. The logo is typed separately because it styles an image, not a view or
 * text.
 */
export type LoyaltyMessageStyles = Partial<Record<'card' | 'close' | 'content' | 'button', ViewStyle>> &
  Partial<Record<'subHeading' | 'heading' | 'bodyText' | 'smallText' | 'buttonText', TextStyle>> & {
    logo?: ImageStyle;
  };

/**
 * `logo(108, 8)` gives full width, a height of 108 and a top margin of 8; without the second
 * argument the margin is 0.
 */
const logo = (height: number, marginTop = 0): ImageStyle => ({ width: '100%', height, marginTop });
const white = palette.common.white;
const hot = palette.error.light;

const BASE: LoyaltyMessageStyles = {
  logo: logo(100),
  content: { paddingTop: 23, paddingBottom: 28 },
  heading: { marginTop: 23 },
  bodyText: { marginTop: 25 },
};

/**
 * The merge works on whole parts, not single properties. `FavoriteTeams` sets `content` to a
 * bottom padding of 30 and so loses the default top padding of 23. `Enrollment` sets only its logo
 * and keeps the default content, heading and body styles. An id with no entry here gets the
 * defaults unchanged.
 */
const BY_KIND: Partial<Record<string, LoyaltyMessageStyles>> = {
  [ECommunicationModalType.FavoriteTeams]: {
    logo: logo(100, 10),
    heading: { marginTop: 30 },
    bodyText: { marginTop: 20 },
    content: { paddingBottom: 30 },
  },
  [ECommunicationModalType.UnredeemedCertificate]: {
    logo: logo(108, 8),
    heading: { marginTop: 16 },
    bodyText: { marginTop: 15 },
    content: { paddingBottom: 15 },
  },
  [ECommunicationModalType.EarningEliteTierStatusApp]: {
    card: { paddingHorizontal: 16 },
    close: { position: 'absolute', top: 20, right: 20, zIndex: 1 },
    content: { paddingTop: 25, paddingBottom: 30 },
    subHeading: { ...size(18, 18), color: white },
    heading: { ...size(30, 30), marginTop: 3, color: hot },
    bodyText: { marginTop: 12, paddingHorizontal: 5, color: white },
    button: { backgroundColor: hot, borderColor: hot },
    smallText: { color: white },
    buttonText: { color: white },
  },
  [ECommunicationModalType.PostLaunchGuest]: { logo: logo(108) },
  [ECommunicationModalType.Enrollment]: { logo: logo(102) },
  [ECommunicationModalType.PreLaunch]: { logo: logo(113) },
};

/** If the message has its own `heading` style, for example, the default `heading` style is ignored. */
export const getModalStyles = (modalId: string): LoyaltyMessageStyles => ({ ...BASE, ...BY_KIND[modalId] });
