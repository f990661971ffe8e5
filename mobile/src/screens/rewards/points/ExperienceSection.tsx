/*
 * Shows one block of experiences as a column of tiles, each with an optional link that opens a
 * modal with the details. The block is looked up in the store by its id, and opening a tile's
 * details also logs the block's title and the link's text.
 */
import type { Experience, ExperienceBlockType } from '@corvane/core';
import { RewardTile, SecondaryLink } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { logRewardViewDetailsPress } from '../../../analytics/events/rewards';
import type { RewardEngagementTypes } from '../../../analytics/vocabulary/rewardValues';
import { EModalScreens } from '../../../config/navigation/routes';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { pointsSectionStyle, SectionHeader } from './SectionHeader';

type Props = { blockId: ExperienceBlockType; engagement: RewardEngagementTypes; ref?: Ref<View> };

/** "Experiences" are events or merchandise from the content system. */
export function ExperienceSection({ blockId, engagement, ref }: Props) {
  const navigation = useNavigation();
  const block = useAppSelector(select.experienceBlocks.NKV_getExperienceBlockById(blockId));
  // A missing block and one without experiences both hide the whole section, header included. The
  // ref then stays empty, so its owner must expect null.
  if (!block?.experiences?.length) return null;
  const { title = '', experiences } = block;

  // `link` falls back to an empty string, so the modal receives a string even if the experience
  // has no link.
  function open({ experienceCardModal, link = '', linkText }: Experience) {
    navigation.navigate(EModalScreens.EXPERIENCE_INFO_MODAL, { modal: experienceCardModal, link });
    logRewardViewDetailsPress(title, linkText, engagement);
  }

  // `collapsable={false}` stops Android from removing this plain wrapper from the native view
  // tree, which would leave the ref without a view to measure. The headings serve as keys below,
  // so they must be unique within a block.
  return (
    <View ref={ref} collapsable={false} style={pointsSectionStyle}>
      <SectionHeader title={title} />
      {experiences.map((experience) => (
        <RewardTile
          key={experience.heading}
          isRewardAvailable
          title={experience.heading}
          subtitle={experience.bodyText}
          subtitleNumberOfLines={3}
          subtitleColor="grey.6"
          image={experience.logo}
          style={styles.tile}
        >
          {experience.linkText ? (
            <SecondaryLink
              text={experience.linkText}
              hitSlop={12}
              onPress={() => open(experience)}
              style={styles.link}
            />
          ) : null}
        </RewardTile>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { paddingVertical: 12 },
  link: { alignSelf: 'flex-start', marginTop: 4 },
});
