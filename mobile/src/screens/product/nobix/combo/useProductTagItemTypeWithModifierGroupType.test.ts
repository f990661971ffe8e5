import { EProductTagValues } from '@corvane/core';
import { renderHook } from '@testing-library/react-native';
import { aComboItem } from '../../../../../testing/menuBuilders';
import { useProductTagItemTypeWithModifierGroupType } from './useProductTagItemTypeWithModifierGroupType';

test.each([
  [{ ITEM_TYPE: EProductTagValues.KIDS_ITEM }, 'DRINKS', true],
  [{ ITEM_TYPE: EProductTagValues.KIDS_ITEM }, 'Sauces', false],
  [{}, 'DRINKS', false],
])('a combo tagged %j with a slot of %s offers drinks for kids: %s', (tags, MODIFIER_GROUP_TYPE, isOffered) => {
  const milk = { id: 'milks', products: [{ id: 'small-milk' }, { id: 'milk', metadata: { MODIFIER_GROUP_TYPE } }] };
  const options = {
    productGroup: { products: [{ id: 'sodas', products: [{ id: 'cola' }] }, milk] },
    selectedProduct: aComboItem('milk'),
    modifierGroupTypeCollections: ['DRINKS'],
    tagsItemTypeCollections: [EProductTagValues.KIDS_ITEM],
    tags,
  };
  expect(renderHook(() => useProductTagItemTypeWithModifierGroupType(options)).result.current).toEqual({
    totalProductInGroup: 2,
    isModifierItemTagsWithGroupTypeAvailable: isOffered,
    selectedProductInProductGroup: [milk],
  });
});
