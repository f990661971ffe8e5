import { type AnyModifierGroup, EModifierGroupType } from '@corvane/core';
import type { SelectionHandler } from '../../../../hooks/product/useModifiersHandler';
import { ModifiersGroup } from './ModifiersGroup';
import { SauceBoxes } from './SauceBoxes';

type Props = { productId: string; groups: readonly AnyModifierGroup[]; handler: SelectionHandler };

/** Extra sauce has no tiles, because it is a checkbox below the sauces. */
export function ModifiersGroupList({ productId, groups, handler }: Props) {
  return groups
    .filter(({ modifierGroupType }) => modifierGroupType !== EModifierGroupType.EXTRASAUCE)
    .map((group) => (
      <ModifiersGroup
        key={`${productId} ${group.productGroupId}`}
        productId={productId}
        group={group}
        handler={handler}
      >
        {group.modifierGroupType === EModifierGroupType.SAUCES ? (
          <SauceBoxes group={group} groups={groups} handler={handler} />
        ) : null}
      </ModifiersGroup>
    ));
}
