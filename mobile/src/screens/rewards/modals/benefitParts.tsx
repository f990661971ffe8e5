/*
 * Holds the building blocks shared by the benefit and tier modals: a heading block, a stacked
 * benefit, a link to the web site and the bottom sheet around them. They keep no state and read
 * nothing from the store; callers pass the content, the icon sizes and the close handler. Empty
 * fields are left out, so callers can hand over partly filled content.
 */
import type { BenefitItem, TierModalContent } from '@corvane/core';
import { Image, Modal, Paragraph, ParagraphSmall, PrimaryLink, Subheader1, Subheader2 } from '@corvane/ui-kit';
import type { ReactNode } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { ExternalLinkIcon } from '../../../assets/images/drawings/signs';
import { BuildConfig } from '../../../config/BuildConfig';
import { capitalized, centred, font, size, upper } from '../../../theme/textStyle';
import { shareOfWindowHeight } from '../../../theme/windowLengths';
import { openLink } from '../../../utils/navigation/openLink';

/** `children` is the main heading. */
export function TierHeading({
  content,
  iconStyle,
  children,
}: {
  content: TierModalContent;
  iconStyle: StyleProp<ImageStyle>;
  children: ReactNode;
}) {
  // The main heading comes in as `children` because the modals use different text components and
  // colours for it. It shares a centred row with `headingIcon`.
  const { logo, headingIcon, subheading, topMessage } = content;

  // The gap under the subheading depends on what follows: 8 before a top message, 20 when the
  // subheading ends the block.
  return (
    <View>
      {logo ? <Image uri={logo} resizeMode="contain" style={styles.logo} /> : null}
      <View style={styles.headingRow}>
        {headingIcon ? <Image uri={headingIcon} resizeMode="contain" style={iconStyle} /> : null}
        {children}
      </View>
      {subheading ? (
        <Subheader2 color="secondary.brown" style={[styles.subheading, { marginBottom: topMessage ? 8 : 20 }]}>
          {subheading}
        </Subheader2>
      ) : null}
      {topMessage ? <Paragraph style={styles.topMessage}>{topMessage}</Paragraph> : null}
    </View>
  );
}

/**
 * Each field is checked separately, so a title without a message is still shown. A caller that
 * wants both or neither has to reduce the item first, as the points summary does.
 */
export function BenefitColumn({ item, iconStyle }: { item: BenefitItem; iconStyle: StyleProp<ImageStyle> }) {
  return (
    <View style={styles.column}>
      {item.icon ? <Image uri={item.icon} resizeMode="contain" style={iconStyle} /> : null}
      {item.title ? <Subheader1 style={[centred, size(24, 26)]}>{item.title}</Subheader1> : null}
      {item.message ? <ParagraphSmall style={styles.message}>{item.message}</ParagraphSmall> : null}
    </View>
  );
}

/** `path` is a path on the brand's web site, or a complete URL. */
export function SiteLink({ text, path = '' }: { text?: string; path?: string }) {
  if (!text) return null;
  // A path of `terms` becomes the base URL, a slash and `terms`, while anything containing `://`
  // is used unchanged. The slash is added here, so a relative path is expected without a leading
  // one. An empty path would give the bare base URL, but the press handler checks `path` and opens
  // nothing.
  const address = path.includes('://') ? path : `${BuildConfig.SITE_BASE_URL}/${path}`;

  return (
    <PrimaryLink
      role="link"
      text={text}
      hitSlop={LINK_HIT_SLOP}
      onPress={() => path && void openLink(address)}
      style={styles.link}
      textStyle={styles.linkText}
    >
      <ExternalLinkIcon />
    </PrimaryLink>
  );
}

export function BenefitsSheet({
  label,
  onClose,
  children,
}: {
  label?: string;
  onClose: () => void;
  children: ReactNode;
}) {
  return (
    <Modal
      showDrawer
      showCloseIcon={false}
      aria-label={label}
      onRequestClose={onClose}
      contentStyle={styles.sheetContent}
      styles={SHEET}
    >
      {children}
    </Modal>
  );
}

/**
 * Extends the touch area beyond the small link, by 40 on the right and 10 on the other sides.
 */
const LINK_HIT_SLOP = { top: 10, bottom: 10, left: 10, right: 40 };

/**
 * The keys name the parts of `Modal` being styled. The divider's radius of 2 is half its height of
 * 4, which rounds its ends fully. The header is collapsed to zero height, as the sheet shows no
 * close icon.
 */
const SHEET = StyleSheet.create({
  modal: {
    height: shareOfWindowHeight(1, -175),
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
  topBlock: { height: 30, alignItems: 'center', justifyContent: 'center' },
  divider: { width: 40, height: 4, borderRadius: 2 },
  header: { height: 0 },
});

const styles = StyleSheet.create({
  logo: { width: '100%', height: 82, marginBottom: 8 },
  headingRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, marginBottom: 6 },
  subheading: { ...centred, ...upper, fontSize: 17 },
  topMessage: { ...font('paragraph'), ...centred, marginBottom: 12 },
  column: { alignItems: 'center', gap: 6 },
  message: { ...font('paragraph'), ...centred },
  link: { alignSelf: 'center', flexDirection: 'row', gap: 6 },
  linkText: { ...font('link', '700'), fontSize: 14, ...capitalized },
  sheetContent: { gap: 20, paddingTop: 10, paddingBottom: 40 },
});
