/*
 * Lists the restaurant's services as bulleted lines in a titled section. The texts are shown as
 * received, without translation.
 */
import { UniversalSubheader6 } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import { colors } from '../../../theme/colors/colors';
import { font } from '../../../theme/textStyle';
import { DetailsSection } from './DetailsSection';

/**
 * Each service text is also its React key, so the list must not contain duplicates. The bullet is
 * hidden from screen readers, which then read only the service. An empty list would leave a bare
 * title, so `LocationDetailsScreen` checks the length first.
 */
export function LocationServices({ services }: { services: string[] }) {
  return (
    <DetailsSection title={t('storeLocation.locationDetails.services')} titleTestID="servicesTitle">
      <View style={styles.list}>
        {services.map((service) => (
          <View key={service} style={styles.row}>
            <UniversalSubheader6 aria-hidden style={styles.bullet}>
              •
            </UniversalSubheader6>
            <UniversalSubheader6 testID={`service - ${service}`}>{service}</UniversalSubheader6>
          </View>
        ))}
      </View>
    </DetailsSection>
  );
}

/**
 * The bullet is black at ZAQ and has the primary color at other brands.
 */
const styles = StyleSheet.create({
  list: { gap: 10, paddingVertical: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  bullet: { ...font('link', 'bold'), fontSize: 16, color: byBrand({ [BRAND_IDS.ZAQ]: colors.black }, colors.primary) },
});
