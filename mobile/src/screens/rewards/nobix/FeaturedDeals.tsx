import type { ContentTile, RootState } from '@corvane/core';
import { Divider, HeaderTwo, PrimaryLink, ProductCard, Text } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { logCTAViewDetailsModalEvent } from '../../../analytics/events/modals';
import { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { NobixRewardsPlaceholder } from '../../../assets/images/pictures';
import { EModalScreens } from '../../../config/navigation/routes';
import { t } from '../../../locales/t';
import { useNavigationHandlerFromAPIData } from '../../../navigation/links/useNavigationHandlerFromAPIData';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { DEFAULT_OPACITY } from '../../../theme/constants';
import { theme } from '../../../theme/navigationTheme';
import { capitalized, font } from '../../../theme/textStyle';

export const hasFeaturedDeals = (state: RootState) =>
  !!select.remoteConfig.showFeaturedDeals(state) && select.nationalPromotions.cards(state).length > 0;

/** The national promotions, as plain rows for a scrolling parent. */
export function FeaturedDeals() {
  const isShown = useAppSelector(hasFeaturedDeals);
  const cards = useAppSelector(select.nationalPromotions.cards);
  if (!isShown) return null;

  return (
    <View testID="Featured Deals" style={styles.list}>
      <View testID="Featured Deals header">
        <HeaderTwo role="heading" testID="personalized greeting line two" style={styles.heading}>
          {t('rewards.featuredDeals')}
        </HeaderTwo>
      </View>
      {cards.map((item, index) => (
        <FeaturedDealCard key={item.id} item={item} index={index} />
      ))}
    </View>
  );
}

function FeaturedDealCard({ item, index }: { item: ContentTile; index: number }) {
  const { id, image, title = '', subtitle, primaryCTAText, primaryCTAAction } = item;
  const navigation = useNavigation();
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const runAction = useNavigationHandlerFromAPIData(ERouteNames.OFFER_DETAILS, primaryCTAAction);

  const openDetails = () => navigation.navigate(EModalScreens.OFFER_DETAILS, { cardId: id, item });

  function redeem() {
    runAction();
    logCTAViewDetailsModalEvent(primaryCTAText);
  }

  // The card is no button to screen readers, which could not reach its links otherwise.
  return (
    <Pressable
      accessible={false}
      focusable={false}
      testID={`${index + 1} - offerContainer - ${title}`}
      onPress={openDetails}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <ProductCard
        displayName={subtitle}
        textTransform="capitalize"
        image={image}
        source={NobixRewardsPlaceholder}
        styles={PRODUCT_CARD}
      >
        {title ? <Text style={styles.title}>{title}</Text> : null}
        <View testID={`featuredDealCardButtonsContainer - ${title}`} style={styles.links}>
          {isLoggedIn && primaryCTAText ? (
            <>
              <PrimaryLink
                testID={`Redeem Button - ${title}`}
                text={primaryCTAText}
                hitSlop={10}
                onPress={redeem}
                textStyle={styles.link}
              />
              <Divider vertical color="grey.4" style={styles.divider} />
            </>
          ) : null}
          <PrimaryLink
            testID={`View Details Button - ${title}`}
            text={t('deals.viewDeal')}
            hitSlop={10}
            onPress={openDetails}
            textStyle={[styles.link, font('paragraph', '400')]}
          />
        </View>
      </ProductCard>
    </Pressable>
  );
}

const PRODUCT_CARD = StyleSheet.create({
  row: { flexBasis: 'auto', alignItems: 'center' },
  image: { width: 80, height: 80, resizeMode: 'contain' },
  titleContainer: { flexBasis: 'auto' },
  title: { ...font('subheaderItalic'), fontSize: 12, marginBottom: 5, color: palette.primary.main },
});

const styles = StyleSheet.create({
  list: { gap: 10, paddingHorizontal: 20, paddingBottom: 30 },
  heading: { fontSize: 28, marginTop: 20, marginBottom: 10, color: theme.light.colors.picksHeader },
  card: { borderWidth: 1, borderRadius: 2, borderColor: palette.grey[4], backgroundColor: palette.common.white },
  pressed: { opacity: DEFAULT_OPACITY },
  title: { ...font('subheader', '700'), fontSize: 16 },
  links: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10, rowGap: 4, marginTop: 10 },
  link: { fontSize: 14, ...capitalized },
  divider: { height: 20 },
});
