/*
 * Shows a restaurant's delivery partners as a titled section with one button for each. A tap is
 * logged under the partner's name and then opens the partner's link. The provider's `name` is at
 * once the React key, the analytics value and the basis of the label, so it must be unique within
 * the list.
 */
import { type DeliveryProvider, EDeliveryPartners } from '@corvane/core';
import { Paragraph, ParagraphStrong } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { logPartnerDelivery } from '../../../analytics/events/fulfillment';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';
import { FilledButton } from '../../../theme/shared/appButtons';
import { size } from '../../../theme/textStyle';
import { openLink } from '../../../utils/navigation/openLink';
import { DetailsSection } from './DetailsSection';

/**
 * A partner without an entry is still shown, with its raw `name` as the label.
 */
const PARTNER_NAMES: Partial<Record<string, string>> = {
  [EDeliveryPartners.GRUBHUB]: 'Grubhub',
  [EDeliveryPartners.UBEREATS]: 'Uber Eats',
};

/** There is no logo, because the app has no license for it. */
function DeliveryProviderButton({ name, url }: DeliveryProvider) {
  // The tap is logged even if the provider has no `url`; in that case nothing opens.
  function open() {
    logPartnerDelivery(name);
    if (url) void openLink(url);
  }

  return (
    <FilledButton testID={`deliveryBtn - ${name}`} hasShadow={false} style={styles.button} onPress={open}>
      <ParagraphStrong testID={`deliveryBtnLogo - ${name}`} style={styles.name}>
        {PARTNER_NAMES[name] ?? name}
      </ParagraphStrong>
    </FilledButton>
  );
}

/**
 * An empty list would leave a title and description without buttons, so `LocationDetailsScreen`
 * renders this section only when there is at least one provider.
 */
export function GetDeliverySection({ deliveryProviders }: { deliveryProviders: DeliveryProvider[] }) {
  const title = t('storeLocation.locationDetails.getDeliveryTitle');

  return (
    <DetailsSection testID="getDeliveryContainer" title={title} titleTestID={`getDeliveryTitle - ${title}`}>
      <Paragraph testID="getDeliveryDesc" style={styles.description}>
        {t('storeLocation.locationDetails.getDeliveryDescription')}
      </Paragraph>
      {deliveryProviders.map((provider) => (
        <DeliveryProviderButton key={provider.name} {...provider} />
      ))}
    </DetailsSection>
  );
}

const styles = StyleSheet.create({
  description: { paddingTop: 10 },
  button: { height: 50, marginTop: 20, borderWidth: 2, backgroundColor: palette.common.white },
  name: size(18, 22),
});
