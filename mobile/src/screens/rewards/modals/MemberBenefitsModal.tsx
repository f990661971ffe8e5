/*
 * Lists member benefits in a bottom sheet, with all content passed in through the route params, as
 * the link in `CommunicationModal` does. Nothing is read from the store.
 */
import { Image, ParagraphHint, PrimaryButton, Subheader1 } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { centred, size } from '../../../theme/textStyle';
import { BenefitColumn, BenefitsSheet, SiteLink } from './benefitParts';

export function MemberBenefitsModal({ route }: ScreenProps<'MEMBER_BENEFIT_MODAL'>) {
  // `heading` is used as an image address, not as text. The spoken and visible heading is
  // `subHeading`, which also labels the sheet. `modal` is required here: reading these fields
  // fails if the params lack it.
  const { heading, subHeading, items, bottomText, bottomLinkText, bottomLink, ctaText } = route.params.modal;
  const { goBack } = useNavigation();

  // The closing button calls `goBack` just like the sheet's own close request. `SiteLink` needs no
  // guard because it renders nothing without a text.
  return (
    <BenefitsSheet label={subHeading} onClose={goBack}>
      {heading ? <Image uri={heading} resizeMode="contain" style={styles.heading} /> : null}
      {subHeading ? (
        <Subheader1 role="heading" style={[centred, size(24, 26)]}>
          {subHeading}
        </Subheader1>
      ) : null}
      {items?.map((item, index) => (
        <BenefitColumn key={index} item={item} iconStyle={styles.icon} />
      ))}
      {bottomText ? <ParagraphHint style={centred}>{bottomText}</ParagraphHint> : null}
      <SiteLink text={bottomLinkText} path={bottomLink} />
      {ctaText ? <PrimaryButton text={ctaText} onPress={() => goBack()} /> : null}
    </BenefitsSheet>
  );
}

const styles = StyleSheet.create({
  heading: { width: '100%', height: 101 },
  icon: { width: 126, height: 108 },
});
