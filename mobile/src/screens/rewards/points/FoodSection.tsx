/*
 * Shows the food rewards that points can buy, first as a carousel of selected tiles and then as
 * collapsed groups by price. The parent passes the certificates, while the points balance and the
 * lowest price come from the store. The balance influences which tiles the carousel gets, and each
 * tile works out for itself whether it is affordable, which sets its look. The header's wording
 * changes if the customer can't afford any reward.
 */
import { ECertificateStatuses, ERewardsScreen, type RewardCertificate } from '@corvane/core';
import { Carousel, ProductItem } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { RewardsRoasterPlaceholder } from '../../../assets/images/pictures';
import { SCREEN_HORIZONTAL_PADDING } from '../../../config/constants/layout';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { ERewardsScreens } from '../../../config/navigation/routes';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { shadows } from '../../../theme/shadows';
import { UnderlinedButton } from '../../../theme/shared/appButtons';
import { formatPoints } from '../../../utils/texts/formatPoints';
import { CAROUSEL_SIZE, getCarouselCertificates, groupByPrice } from '../certificates/catalogGroups';
import { TileLinks } from '../certificates/TileLinks';
import { TorchingRosterCategory } from '../certificates/TorchingRosterCategory';
import { useCatalogTile } from '../certificates/useCatalogTile';
import { canAffordNoReward } from './canAffordNoReward';
import { pointsSectionStyle, SectionHeader } from './SectionHeader';

const TILE_WIDTH = 162;

type Props = { certificates: readonly RewardCertificate[]; ref?: Ref<View> };

/**
 * The link to the full roster appears only if there are more certificates than `CAROUSEL_SIZE`; an
 * equal number shows no link. The accordion receives the complete list, so certificates left out
 * of the carousel can still be found there. `collapsable={false}` keeps the outer view in
 * Android's native tree for the ref.
 */
export function FoodSection({ certificates, ref }: Props) {
  const navigation = useNavigation<ScreenProps<'USER_REWARDS'>['navigation']>();
  const balance = useAppSelector(select.user.pointsBalance);
  const notEnoughPoints = useAppSelector(canAffordNoReward);

  return (
    <View ref={ref} collapsable={false}>
      <View style={[pointsSectionStyle, styles.header]}>
        <SectionHeader
          title={t(notEnoughPoints ? 'torchingRewards.redeem.foodHeaderDisabled' : 'torchingRewards.redeem.foodHeader')}
        />
        {certificates.length > CAROUSEL_SIZE ? (
          <UnderlinedButton
            text={t('rewards.viewAll')}
            testID="viewall"
            onPress={() => navigation.navigate(ERewardsScreens.TORCHING_ROSTER)}
          />
        ) : null}
      </View>
      <Carousel
        data={getCarouselCertificates(certificates, balance)}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <FoodTile certificate={item} />}
        contentContainerStyle={styles.tiles}
      />
      <RewardsAccordion data={certificates} />
    </View>
  );
}

function FoodTile({ certificate }: { certificate: RewardCertificate }) {
  const { title, imageUrl, points, status } = certificate;
  // Uses the normal header text even while the section shows the one for too few points, so the
  // placement doesn't vary with the balance.
  const placement = t('torchingRewards.redeem.foodHeader');
  const { isAffordable, action, openDetails } = useCatalogTile(certificate, {
    screen: ERewardsScreen.CAROUSEL,
    placement,
  });

  // Only undefined points leave the description empty; a price of 0 is still written out. A
  // certificate whose cancellation is pending doesn't get the locked title, even if it isn't
  // affordable, but it is still dimmed. Pressing the tile and pressing its details link do the
  // same thing.
  return (
    <ProductItem
      displayName={title}
      image={imageUrl}
      fallbackImage={RewardsRoasterPlaceholder}
      description={points === undefined ? '' : t('rewards.fullFormPoints', { points: formatPoints(points) })}
      showLockedTitle={!isAffordable && status !== ECertificateStatuses.PENDING_CANCELLATION}
      onPress={openDetails}
      footerContent={
        <TileLinks
          title={title}
          action={action}
          detailsText={t('rewards.details')}
          onPressDetails={openDetails}
          style={styles.links}
        />
      }
      style={styles.tile}
      styles={isAffordable ? cardStyle : disabledCardStyle}
    />
  );
}

/**
 * Makes one collapsed category per price group. The group's label is both the React key and the
 * points in the title, so labels must be unique.
 */
function RewardsAccordion({ data }: { data: readonly RewardCertificate[] }) {
  // Falls back to 0 while the catalog has no lowest price, so the grouping always receives a
  // number.
  const lowestPrice = useAppSelector(select.rewardsCatalog.minimalCertificatesPrice) ?? 0;

  return (
    <View style={styles.accordion}>
      {groupByPrice(data, lowestPrice).map(({ label, certificates }) => (
        <TorchingRosterCategory
          key={label}
          isCollapsed
          title={t('rewards.fullFormPoints', { points: label })}
          data={certificates}
        />
      ))}
    </View>
  );
}

const cardStyle = StyleSheet.create({
  footer: { borderTopWidth: 1, borderTopColor: palette.grey[4] },
});
/**
 * Spreads `cardStyle` so that a dimmed tile keeps the line above its footer. Only the picture
 * becomes half transparent; the texts and links stay fully opaque.
 */
const disabledCardStyle = { ...cardStyle, image: { opacity: 0.5 } };

/**
 * The carousel has its own horizontal padding inside the scrolled content, so tiles can scroll up
 * to the screen's edge. The header and the accordion are padded separately, so a new child of the
 * section needs its own padding.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  // Without vertical padding, browsers would cut off the tiles' shadows.
  tiles: {
    gap: 12,
    paddingVertical: 16,
    paddingLeft: SCREEN_HORIZONTAL_PADDING,
    paddingRight: SCREEN_HORIZONTAL_PADDING,
  },
  tile: { ...shadows.cardShadow, width: TILE_WIDTH, borderRadius: 6, backgroundColor: palette.common.white },
  links: { flex: 1, justifyContent: 'center', minHeight: 44, marginTop: 0, paddingVertical: 10, paddingHorizontal: 12 },
  accordion: { paddingHorizontal: SCREEN_HORIZONTAL_PADDING },
});
