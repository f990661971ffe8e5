/*
 * Shows the status modal for base or elite members in one layout. A flag in the route params
 * selects the store content, the heading colour and the direction of the heading icon. The content
 * goes through the shared `TierHeading` and `SiteLink`, with the benefits as rows in between, and
 * the optional button only closes the modal.
 */
import type { BenefitItem } from '@corvane/core';
import {
  BlurModal,
  Image,
  ParagraphHint,
  ParagraphSmall,
  ParagraphSmallStrong,
  PrimaryButton,
  SmallBlockTitle,
} from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { centred, font } from '../../../theme/textStyle';
import { SiteLink, TierHeading } from './benefitParts';

export function TorchingRewardsStatusModal({ route }: ScreenProps<'TORCHING_REWARDS_STATUS_MODAL'>) {
  // Params are optional; when they or the flag are missing, the value is undefined and the elite
  // version is shown.
  const isBaseMember = route.params?.isBaseMember;
  const { getBaseTierMemberModal, getEliteTierMemberModal } = select.tierMemberModals;
  const content = useAppSelector(isBaseMember ? getBaseTierMemberModal : getEliteTierMemberModal);
  const { goBack } = useNavigation();

  // Without content this yields null, and the button is left out too, leaving an empty modal that
  // can still be closed. For elite members `mirrored` flips the heading icon horizontally with a
  // `scaleX` of -1.
  const renderContent = () =>
    content ? (
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <TierHeading content={content} iconStyle={[styles.headingIcon, !isBaseMember && styles.mirrored]}>
          <SmallBlockTitle role="heading" color={isBaseMember ? 'common.black' : 'error.light'} style={styles.heading}>
            {content.heading}
          </SmallBlockTitle>
        </TierHeading>
        {content.bodyItems?.map((item, index) => (
          <BenefitRow key={index} item={item} />
        ))}
        {content.bottomMessage ? <ParagraphHint style={centred}>{content.bottomMessage}</ParagraphHint> : null}
        <SiteLink text={content.bottomLinkText} path={content.bottomLink} />
      </ScrollView>
    ) : null;

  return (
    <BlurModal
      onRequestClose={goBack}
      renderContent={renderContent}
      renderButtons={() =>
        content?.ctaText ? (
          <PrimaryButton text={content.ctaText} onPress={() => goBack()} style={styles.button} />
        ) : null
      }
      styles={CARD}
    />
  );
}

/**
 * Places icon and text side by side, unlike `BenefitColumn`, which stacks them. The title runs
 * inline into the message within one text element, so the two wrap together. If either is missing,
 * neither is drawn and only the icon remains.
 */
function BenefitRow({ item: { icon, title, message } }: { item: BenefitItem }) {
  return (
    <View style={styles.row}>
      {icon ? <Image uri={icon} resizeMode="contain" style={styles.icon} /> : null}
      {title && message ? (
        <ParagraphSmall style={styles.rowText}>
          <ParagraphSmallStrong>{title}</ParagraphSmallStrong> {message}
        </ParagraphSmall>
      ) : null}
    </View>
  );
}

/**
 * Kept outside the component so that each render passes the same object.
 */
const CARD = { container: { paddingHorizontal: 24 } };

/**
 * `flex: 1` on `rowText` gives the text the width left beside the 74-wide icon, so long messages
 * wrap there instead of running past the row.
 */
const styles = StyleSheet.create({
  content: { gap: 12 },
  headingIcon: { width: 36, height: 50 },
  mirrored: { transform: [{ scaleX: -1 }] },
  heading: { ...centred, flexShrink: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 74, height: 74 },
  rowText: { ...font('paragraph'), flex: 1 },
  button: { marginTop: 20 },
});
