/*
 * Shows one titled section of the roster, with a counter and a header that opens and closes it.
 * Open sections show their certificates as tiles, cheapest first, and closed ones show only a
 * divider. The section renders nothing while it has no certificates.
 */
import { ERewardsScreen, type RewardCertificate } from '@corvane/core';
import { Divider, HeaderThree, Icon, ParagraphSmall, Touchable } from '@corvane/ui-kit';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../locales/t';
import { font, size } from '../../../theme/textStyle';
import { formatPoints } from '../../../utils/texts/formatPoints';
import { CatalogTile } from './CatalogTile';
import { sortCheapestFirst } from './catalogGroups';

/**
 * `data` may be in any order and is not changed, because sorting works on a copy.
 */
type Props = { title: string; data: readonly RewardCertificate[]; isCollapsed?: boolean };

/**
 * Ignores whether the reward is affordable, since the section's title already tells that.
 */
const priceText = (points: number) => t('rewards.points', { points: formatPoints(points) });

export function TorchingRosterCategory({ title, data, isCollapsed = false }: Props) {
  // `isCollapsed` only sets the first state. Changing the prop later neither opens nor closes the
  // section.
  const [isExpanded, setIsExpanded] = useState(!isCollapsed);
  // This return must stay below `useState`, because hooks have to run in the same order on each
  // render. A section that becomes empty and fills again keeps its open or closed state while it
  // stays mounted.
  if (data.length === 0) return null;

  return (
    <View>
      <Touchable aria-expanded={isExpanded} onPress={() => setIsExpanded(!isExpanded)} style={styles.header}>
        <View style={styles.titles}>
          <HeaderThree style={styles.title}>{title}</HeaderThree>
          <ParagraphSmall style={styles.counter}>
            {t('torchingRewards.redeem.roster.counter', { count: data.length })}
          </ParagraphSmall>
        </View>
        <Icon name="expand_more" size={11} color="common.black" style={isExpanded ? styles.turned : undefined} />
      </Touchable>
      {isExpanded ? (
        <View style={styles.tiles}>
          {sortCheapestFirst(data).map((certificate) => (
            <CatalogTile
              key={certificate.id}
              certificate={certificate}
              screen={ERewardsScreen.LIST}
              placement={title}
              priceText={priceText}
            />
          ))}
        </View>
      ) : (
        <Divider color="grey.4" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', paddingVertical: 16, paddingRight: 4 },
  titles: { flex: 1, flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  title: { ...font('subheader', '700'), fontSize: 18 },
  counter: { ...font('paragraph'), ...size(12, 16) },
  turned: { transform: [{ rotate: '180deg' }] },
  tiles: { gap: 10, paddingBottom: 8 },
});
