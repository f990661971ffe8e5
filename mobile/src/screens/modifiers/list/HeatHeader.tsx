import { type AnyModifierGroup, EModifierGroupType } from '@corvane/core';
import { SectionHeaderExtended } from './SectionHeaderExtended';

type Props = { group: AnyModifierGroup; level: { heatIndexName: string; counter?: number } };

/** The heading above the sauces with the same level of heat. Lists without sauces have no such headings. */
export function HeatHeader({ group, level: { heatIndexName, counter } }: Props) {
  if (group.modifierGroupType !== EModifierGroupType.SAUCES || !heatIndexName) return null;
  return <SectionHeaderExtended headerText={heatIndexName} subheaderText={`(${counter})`} testID={heatIndexName} />;
}
