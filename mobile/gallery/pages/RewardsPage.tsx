import { ActivationCodeCard, HintLink, ProgressBar, RewardTile, TeamItem } from '@corvane/ui-kit';
import { useState } from 'react';
import { foodPictureUrl } from '../foodPictureUrl';
import { LONG_TEXT, Page, Sample } from '../Sample';

const GOAL = 100;
const team = {
  footerButtonLabel: 'Remove',
  onPressRemove: () => {},
  style: { flex: 1 },
  styles: { buttonContainer: { height: 44 } },
};
const deal = {
  timerBannerTitle: 'Show this code at the counter',
  reactivateTitle: 'Expires in',
  loaderTitle: 'Getting your code',
};

export function RewardsPage() {
  const [spent, setSpent] = useState(20);

  return (
    <Page>
      <Sample title="ProgressBar: growing, well on, unlocked, empty and long">
        <ProgressBar steps={GOAL} step={spent} message={`$${spent} of $${GOAL}`} isBonusUnlocked={spent >= GOAL} />
        <HintLink text="Spend $40" onPress={() => setSpent(spent >= GOAL ? 20 : spent + 40)} />
        <ProgressBar steps={GOAL} step={70} message="$30 to go" />
        <ProgressBar steps={GOAL} isBonusUnlocked message="Top tier" />
        <ProgressBar steps={GOAL} step={0} message={LONG_TEXT} />
      </Sample>
      <Sample title="RewardTile: available, locked and long, without a picture">
        <RewardTile title="Free fries" subtitle="450 points" image={foodPictureUrl('🍟')} isRewardAvailable>
          <HintLink text="Redeem" style={{ alignSelf: 'flex-start' }} />
        </RewardTile>
        <RewardTile
          title={LONG_TEXT}
          subtitle={LONG_TEXT}
          image={foodPictureUrl('🥪')}
          subtitleColor="grey.6"
          lockIconColor="grey.6"
        />
        <RewardTile title="Mystery reward" image="" isRewardAvailable />
      </Sample>
      <Sample title="TeamItem" row style={{ alignItems: 'stretch' }}>
        <TeamItem {...team} displayName="Denver Peaks" description="Football" icon="favorite" />
        <TeamItem {...team} displayName={LONG_TEXT} description={LONG_TEXT} icon="fire" />
      </Sample>
      <Sample title="ActivationCodeCard: ready, in its last minute, loading">
        <ActivationCodeCard {...deal} activeCode="48 21 07 33" timeLeft="14:52" />
        <ActivationCodeCard {...deal} activeCode="48 21 07 33" timeLeft="00:42" isLastMinute />
        <ActivationCodeCard {...deal} isLoading />
      </Sample>
    </Page>
  );
}
