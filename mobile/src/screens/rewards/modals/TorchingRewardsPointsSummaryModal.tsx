/*
 * Shows the points summary in a bottom sheet, using the entry for that tier among the modals in
 * the store. If there is no such entry, the screen closes itself.
 */
import type { RootState } from '@corvane/core';
import { LargeBlockTitle, ParagraphSmall } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { centred } from '../../../theme/textStyle';
import { BenefitColumn, BenefitsSheet, TierHeading } from './benefitParts';

/**
 * Returns the first match as the object held in the list, not a copy, so an unchanged store gives
 * the same reference and causes no extra render.
 */
const selectContent = (state: RootState) =>
  select.tierMemberModals.data(state).items?.find(({ tier }) => tier === 'POINTS_SUMMARY');

export function TorchingRewardsPointsSummaryModal() {
  const content = useAppSelector(selectContent);
  const { goBack } = useNavigation();

  // Navigation is a side effect and must not run during render. The component therefore renders
  // null first, and this effect then goes back.
  useEffect(() => {
    if (!content) goBack();
  }, [content, goBack]);

  if (!content) return null;

  // Body items show their text only when title and message are both filled. An item with an icon
  // and a title but no message is cut down to its icon, since `BenefitColumn` alone would still
  // draw the title.
  return (
    <BenefitsSheet label={content.heading} onClose={goBack}>
      <TierHeading content={content} iconStyle={styles.headingIcon}>
        <LargeBlockTitle role="heading" color="common.black" style={styles.heading}>
          {content.heading}
        </LargeBlockTitle>
      </TierHeading>
      {content.bodyItems?.map((item, index) => (
        <BenefitColumn
          key={index}
          item={item.title && item.message ? item : { icon: item.icon }}
          iconStyle={styles.icon}
        />
      ))}
      {content.bottomMessage ? <ParagraphSmall style={centred}>{content.bottomMessage}</ParagraphSmall> : null}
    </BenefitsSheet>
  );
}

const styles = StyleSheet.create({
  headingIcon: { width: 30, height: 37 },
  heading: { ...centred, flexShrink: 1 },
  icon: { width: 100, height: 100 },
});
