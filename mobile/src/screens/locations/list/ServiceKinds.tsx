/*
 * Explains the brand's two kinds of service in up to two rows, both filled from one request. Each
 * row decides for itself whether it has enough content to appear.
 */
import { Image, ParagraphHint, ParagraphHintStrong } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { queryApi } from '../../../store/appStore';
import { size } from '../../../theme/textStyle';

const { useGetStoreLocationServiceDetailQuery } = queryApi.hooks;

type LocationServiceDetailsProps = { title?: string; description?: string; assetUrl?: string };

function LocationServiceDetails({ title, description, assetUrl }: LocationServiceDetailsProps) {
  // An empty text counts as missing too. A row with a title and a description but no picture is
  // left out completely, and the other row isn't affected.
  if (!title || !description || !assetUrl) return null;

  return (
    <View style={styles.row}>
      <Image uri={assetUrl} resizeMode="contain" style={styles.picture} />
      <View style={styles.texts}>
        <ParagraphHintStrong testID="store-service-title" style={styles.text}>
          {title}
        </ParagraphHintStrong>
        <ParagraphHint testID="store-service-description" style={styles.text}>
          {description}
        </ParagraphHint>
      </View>
    </View>
  );
}

/** The brand has restaurants with and without table service. */
export function ServiceKinds() {
  // Until the data arrives, or if the request fails without any, all props are undefined and
  // nothing is shown. There is no loader or error message here.
  const { data } = useGetStoreLocationServiceDetailQuery();

  return (
    <>
      <LocationServiceDetails
        title={data?.fullServiceTitle}
        description={data?.fullServiceDescription}
        assetUrl={data?.fullServiceAssetUrl}
      />
      <LocationServiceDetails
        title={data?.goServiceTitle}
        description={data?.goServiceDescription}
        assetUrl={data?.goServiceAssetUrl}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 20, marginTop: 30, marginHorizontal: 30 },
  picture: { width: 48, height: 48 },
  texts: { flex: 1 },
  text: size(16, 20),
});
