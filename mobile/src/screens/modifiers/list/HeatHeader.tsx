import { type AnyModifierGroup, EModifierGroupType } from '@corvane/core';
import { SectionHeaderExtended } from './SectionHeaderExtended';

type Props = { group: AnyModifierGroup; level: { heatIndexName: string; counter?: number } };

/** The heading above the sauces of one heat level, such as "Hot". */
export function HeatHeader({ group, level: { heatIndexName, counter } }: Props) {
  if (group.modifierGroupType !== EModifierGroupType.SAUCES || !heatIndexName) return null;
  return <SectionHeaderExtended headerText={heatIndexName} subheaderText={`(${counter})`} testID={heatIndexName} />;
}
