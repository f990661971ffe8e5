/*
 * Lists the featured deals as cards, provided that a remote setting is on and there is at least
 * one deal. The exported check lets other code ask the same question without rendering the list.
 * Each card opens the details modal, and logged-in users may also get a link that runs the deal's
 * own action.
 */
import type { ContentTile, RootState } from '@corvane/core';
import { DividedRow, HeaderTwo, Text } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { logCTAViewDetailsModalEvent } from '../../../analytics/events/modals';
import { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { DealCardFrame, DealCardLink } from '../../../components/deals/DealCardFrame';
import { EModalScreens } from '../../../config/navigation/routes';
import { t } from '../../../locales/t';
import { useNavigationHandlerFromAPIData } from '../../../navigation/links/useNavigationHandlerFromAPIData';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { theme } from '../../../theme/navigationTheme';
import { capitalized, font } from '../../../theme/textStyle';

/**
 * Gives a plain boolean, so a component selecting it renders again only when the answer changes,
 * not whenever the cards do.
 */
export const hasFeaturedDeals = (state: RootState) =>
  !!select.remoteConfig.showFeaturedDeals(state) && select.nationalPromotions.cards(state).length > 0;

/** The Redux state calls these deals `nationalPromotions`. The parent component scrolls. */
export function FeaturedDeals() {
  const isShown = useAppSelector(hasFeaturedDeals);
  const cards = useAppSelector(select.nationalPromotions.cards);
  // Must stay below both selector calls, because hooks have to run in the same order on each
  // render.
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
  // The empty default for `title` keeps the word "undefined" out of the test IDs and hides the
  // title text.
  const { id, image, title = '', subtitle, primaryCTAText, primaryCTAAction } = item;
  const navigation = useNavigation();
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  // Created for guests as well, since a hook cannot depend on the login state; the check happens
  // where the link is drawn.
  const runAction = useNavigationHandlerFromAPIData(ERouteNames.OFFER_DETAILS, primaryCTAAction);

  // Shared by the card itself and its details link, so both open the same modal. The whole item
  // travels in the params next to its id.
  const openDetails = () => navigation.navigate(EModalScreens.OFFER_DETAILS, { cardId: id, item });

  function redeem() {
    runAction();
    logCTAViewDetailsModalEvent(primaryCTAText);
  }

  // The subtitle goes to the frame as `displayName`, styled by `styles.subtitle` through
  // `titleStyle`, while the title is drawn as a child. Test IDs count from 1, so the card at index
  // 0 starts with "1 - offerContainer". The redeem link needs both a login and a button text; the
  // details link is shown to guests too.
  return (
    <DealCardFrame
      dealName={title}
      displayName={subtitle}
      image={image}
      textTransform="capitalize"
      testID={`${index + 1} - offerContainer - ${title}`}
      onPress={openDetails}
      imageStyle={styles.picture}
      titleStyle={styles.subtitle}
    >
      {title ? <Text style={styles.title}>{title}</Text> : null}
      <DividedRow gap={10} testID={`featuredDealCardButtonsContainer - ${title}`} style={styles.links}>
        {isLoggedIn && primaryCTAText ? (
          <DealCardLink
            testID={`Redeem Button - ${title}`}
            text={primaryCTAText}
            onPress={redeem}
            textStyle={capitalized}
          />
        ) : null}
        <DealCardLink
          testID={`View Details Button - ${title}`}
          text={t('deals.viewDeal')}
          onPress={openDetails}
          textStyle={[capitalized, font('paragraph', '400')]}
        />
      </DividedRow>
    </DealCardFrame>
  );
}

/**
 * Where `font` is spread first, the explicit sizes after it win, such as 12 for the subtitle and
 * 16 for the title.
 */
const styles = StyleSheet.create({
  list: { gap: 10, paddingHorizontal: 20, paddingBottom: 30 },
  heading: { fontSize: 28, marginTop: 20, marginBottom: 10, color: theme.light.colors.picksHeader },
  picture: { width: 80, height: 80 },
  subtitle: { ...font('subheaderItalic'), fontSize: 12, marginBottom: 5, color: palette.primary.main },
  title: { ...font('subheader', '700'), fontSize: 16 },
  links: { marginTop: 10 },
});
