/*
 * Shows the chosen teams as tiles, or an invitation if there are none, above a list of leagues.
 * The query here loads the survey, while `useTeams` reads its questions and replies from the
 * store. Pressing a league opens the details page with that question's answers in the route
 * parameters; removing a tile saves at once.
 */
import { getFilteredReplies, type SurveyQuestion } from '@corvane/core';
import { Divider, Icon, Loader, PullToRefresh, TeamItem, Text, Touchable } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { BannerIcon, Earn50PointsImage } from '../../../assets/images/pictures';
import { AccountBanner } from '../../../components/account/AccountBanner';
import { ListFallback } from '../../../components/emptyState/ListFallback';
import { CarouselCard } from '../../../components/marketing/CarouselCard';
import { Screen } from '../../../components/screen/Screen';
import { useLoadState } from '../../../hooks/app/useLoadState';
import { t } from '../../../locales/t';
import { queryApi } from '../../../store/appStore';
import { palette } from '../../../theme/colors/palette';
import { headers } from '../../../theme/sheets/headers';
import { getTeamIcon } from './getTeamIcon';
import { useTeams } from './useTeams';

/** The survey about favorite teams contains names such as "NFL:". */
const withoutColon = (league = '') => league.replace(/:$/, '');

/** The back end stores the favorite teams as answers to a survey. */
export function MyTeamsScreen() {
  // The loaded data isn't taken from this hook, just the loading flag and `refetch`. The call
  // still matters, because it subscribes the page to the survey and so makes it load.
  const { isLoading, refetch } = queryApi.hooks.useGetMyTeamsSurveyQuery();
  const { questions, surveyId, replies, isSaving, save } = useTeams();
  const load = useLoadState('getMyTeamsSurvey');
  // Replaces the whole page during a save, so no other tile can be removed until it ends.
  if (isSaving) return <Loader isActive />;
  // The fallback needs both conditions. If a refetch fails while questions are already in the
  // store, the page keeps showing them.
  if (load !== 'loaded' && questions.length === 0) {
    return (
      <Screen>
        <ListFallback load={load} onRetry={refetch} />
      </Screen>
    );
  }

  // Some survey answers aren't teams, such as "None" or a placeholder with an empty id.
  const teams = getFilteredReplies(questions, { replies }).filter(({ id }) => id);

  // A tile's key joins the question's and the answer's ids, so equal answer ids in two leagues
  // don't clash. The icon lookup gets the raw league name, because its keys contain the colon:
  // "NFL:" finds 'pro-football', while the tile shows "NFL".
  return (
    <Screen scroll={{ refreshControl: <PullToRefresh refreshing={isLoading} onRefresh={() => void refetch()} /> }}>
      <AccountBanner bannerText={t('account.teamsInfo')} />
      <View style={styles.content}>
        {teams.length === 0 ? (
          <CarouselCard
            cardImage={Earn50PointsImage}
            iconSource={BannerIcon}
            title={t('myTeams.cardTitle')}
            description={t('myTeams.cardDescription')}
            style={styles.invitation}
          />
        ) : (
          <>
            <Heading text={t('myTeams.title')} />
            <View style={styles.teams}>
              {teams.map((team) => (
                <TeamItem
                  key={`${team.questionId} ${team.id}`}
                  displayName={team.text}
                  description={withoutColon(team.questionText)}
                  icon={getTeamIcon(team.questionText)}
                  onPressRemove={() => save({ added: [], removed: [team] })}
                  style={styles.team}
                />
              ))}
            </View>
          </>
        )}
        <Heading text={t('myTeams.addTeams')} />
        <Divider color="grey.4" />
        {questions.map((question) => (
          <TeamCategories key={question.id} question={question} surveyId={surveyId} />
        ))}
      </View>
    </Screen>
  );
}

const Heading = ({ text }: { text: string }) => (
  <Text role="heading" style={styles.heading}>
    {text}
  </Text>
);

/**
 * Passes the answers along in the route parameters, so the details page doesn't have to find the
 * question in the store again.
 */
function TeamCategories({ question, surveyId }: { question: SurveyQuestion; surveyId: string }) {
  const navigation = useNavigation();
  const { id: questionId, text, answers } = question;

  return (
    <>
      <Touchable
        onPress={() => navigation.navigate('MY_TEAMS_DETAILS', { answers, questionId, surveyId })}
        style={styles.category}
      >
        <Text style={styles.categoryName}>{withoutColon(text)}</Text>
        <Icon name="right-arrow" size={16} />
      </Touchable>
      <Divider color="grey.4" />
    </>
  );
}

/**
 * Tiles are 165 wide but at most 48% of the row. On a screen 375 wide, the row is 375 - 2 * 20 =
 * 335, so a tile shrinks to about 161 and two still fit with a gap of about 13. At 412, the limit
 * is about 179 and the tiles keep their 165.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingBottom: 32 },
  invitation: { marginTop: 20 },
  heading: { ...headers.secondaryHeader, marginTop: 28, marginBottom: 16 },
  teams: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 16 },
  team: { width: 165, maxWidth: '48%', borderWidth: 1, borderRadius: 2, borderColor: palette.grey[2] },
  category: { minHeight: 64, flexDirection: 'row', alignItems: 'center', gap: 12 },
  categoryName: { ...headers.secondaryHeaderZaq, flex: 1 },
});
