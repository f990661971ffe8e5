import type { PlacePrediction } from '@corvane/core';
import { Announcement, Divider, NotFound, Paragraph, SearchBarList, Text } from '@corvane/ui-kit';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { colors } from '../../../theme/colors/colors';
import { FilledButton } from '../../../theme/shared/appButtons';
import { font, size, upper } from '../../../theme/textStyle';

const SEARCH_NO_RESULTS_HEIGHT = 344;

const getSearchBarListId = (place: PlacePrediction) => place.place_id;
const getSearchBarListMainText = (place: PlacePrediction) => place.structured_formatting?.main_text ?? '';
const getSearchBarListSecondaryText = (place: PlacePrediction) => place.structured_formatting?.secondary_text ?? '';

type SearchResultsProps = {
  /** True if the suggestions couldn't be loaded. */
  hasFailed: boolean;
  onChoose: (address: string, placeId: string) => void;
  onPickupInstead: () => void;
};

/** The suggestions cover everything below the search field. */
export function AddressSuggestions({ hasFailed, onChoose, onPickupInstead }: SearchResultsProps) {
  const places = useAppSelector(select.geolocation.locationPredictions);
  const foundNothing = useAppSelector(select.geolocation.isPlaceSearchEmpty);

  const choose = (place: PlacePrediction) =>
    onChoose(`${getSearchBarListMainText(place)} ${getSearchBarListSecondaryText(place)}`, place.place_id);

  if (places.length > 0) {
    return (
      <>
        <Announcement text={t('locations.suggestions', { count: places.length })} />
        <SearchBarList
          list={places}
          getId={getSearchBarListId}
          getMainText={getSearchBarListMainText}
          getSecondaryText={getSearchBarListSecondaryText}
          onItemPress={choose}
          style={styles.cover}
        />
      </>
    );
  }
  if (hasFailed) return <PlainMessage text={t('common.genericError')} />;
  if (!foundNothing) return null;
  if (isBrandIn(BRAND_IDS.Nobix)) return <PlainMessage text={t('locations.noAddressFound')} />;
  return <SearchNotFound onPickupInstead={onPickupInstead} />;
}

const PlainMessage = ({ text }: { text: string }) => (
  <View style={styles.cover}>
    <Text role="alert" style={styles.plainTitle}>
      {text}
    </Text>
  </View>
);

function SearchNotFound({ onPickupInstead }: { onPickupInstead: () => void }) {
  const title = t('locations.noAddressFound');
  const message = t('locations.noAddressFoundMessage');

  return (
    <ScrollView keyboardShouldPersistTaps="handled" style={styles.cover} contentContainerStyle={styles.notFound}>
      <Announcement text={`${title}. ${message}`} />
      <NotFound
        iconPositionTop
        iconName="car"
        title={title}
        titleTestId="noAddressFoundTitle"
        message={message}
        subtitleTestID="noAddressFoundMessage"
      />
      <View style={styles.or}>
        <Divider color="grey.4" style={styles.line} />
        <Paragraph style={upper}>{t('locations.or')}</Paragraph>
        <Divider color="grey.4" style={styles.line} />
      </View>
      <FilledButton
        text={t('locations.actionInstead', { action: t('locations.pickup') })}
        testID="Pickup Instead"
        onPress={onPickupInstead}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', inset: 0, paddingHorizontal: 24, backgroundColor: colors.white },
  plainTitle: { ...font('paragraph'), ...size(14, 18), paddingTop: 24, color: colors.gray6 },
  notFound: { minHeight: SEARCH_NO_RESULTS_HEIGHT, justifyContent: 'center', paddingBottom: 20 },
  or: { flexDirection: 'row', alignItems: 'center', gap: 7, marginBottom: 20 },
  line: { flex: 1 },
});
