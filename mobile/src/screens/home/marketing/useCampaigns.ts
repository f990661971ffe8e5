import { ignoreErrors, KETCH_OPTIONS } from '@corvane/core';
import { messaging } from '@corvane/platform';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { MOENGAGE_CARDS_FLAG, MOENGAGE_FLAG } from '../../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../../analytics/experiments/useOptimizelyDecision';
import { useConsent } from '../../../analytics/useConsent';
import { MOE_CARD_CATEGORIES } from '../../../config/constants/campaigns';
import { EHomeTabScreens } from '../../../config/navigation/routes';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import type { MarketingTile } from '../../../utils/marketing/MarketingTile';
import { fetchMoEngageCards } from './contentCardsService';

/** `useMoengage.ts` must start the marketing service MoEngage first. */
const START_DELAY_MS = 100;
const [WHATS_NEW, EXPLORE_MORE] = MOE_CARD_CATEGORIES;

async function showInAppMessages() {
  await messaging.setContext([EHomeTabScreens.HOME]);
  await messaging.showInApp();
  await messaging.showNudge('any');
}

function useInAppMessages(hasConsent: boolean) {
  const navigation = useNavigation();
  const isDue = useOptimizelyDecision(MOENGAGE_FLAG) && hasConsent;

  useEffect(() => {
    if (!isDue) return;
    // Home's messages must not appear on another page.
    const show = () => navigation.isFocused() && void ignoreErrors(showInAppMessages);
    const timer = setTimeout(show, START_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isDue, navigation]);
}

/** Also shows in-app messages from the marketing service MoEngage. */
export function useCampaigns() {
  const whatsNew = useAppSelector(select.whatsNew.section);
  const exploreMore = useAppSelector(select.exploreMore.section);
  const isFocused = useIsFocused();
  const hasConsent = !!useConsent(KETCH_OPTIONS.PERSONALIZATION);
  const [fetched, setFetched] = useState<MarketingTile[]>();
  const showsCards = useOptimizelyDecision(MOENGAGE_CARDS_FLAG) && hasConsent;

  useInAppMessages(hasConsent);

  // Each customer can have different cards. A sign-in changes `whatsNew` and `exploreMore`, which reloads the cards.
  useEffect(() => {
    if (!showsCards || !isFocused) return;
    const timer = setTimeout(() => void fetchMoEngageCards().then(setFetched), START_DELAY_MS);
    return () => clearTimeout(timer);
  }, [showsCards, isFocused, whatsNew, exploreMore]);

  function withCards(section: { title?: string; cards?: MarketingTile[] }, category: string) {
    const cards = showsCards ? fetched?.filter(({ card }) => card?.category === category) : undefined;
    // MoEngage's marketing cards replace the carousel's own tiles.
    return cards?.length ? { ...section, cards } : section;
  }

  return {
    whatsNew: withCards(whatsNew, WHATS_NEW),
    exploreMore: withCards(exploreMore, EXPLORE_MORE),
  };
}
