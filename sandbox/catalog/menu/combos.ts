/*
 * Turns the combo rows of a section into products whose slots offer dishes that are already in the
 * draft. For each size, the main dish fills the first slot and the section's slots follow, and
 * each slot has a standard item that is selected by default. The combo's price and allergens come
 * from those standard items, while its calorie range covers all choices. Amounts are added and
 * compared in cents and become dollars only in the results. Since everything is looked up by name,
 * the dishes must have been added before.
 */
import {
  type ChildSlot,
  type ChildSlotEntry,
  EModifierGroupType,
  EProductKinds,
  EProductTagValues,
  type MenuProduct,
} from '@corvane/core/domain';
import { sum, toCents, toDollars } from '../../money';
import { type Draft, idOf } from './Draft';
import { sharedFieldsOf, sizesOf } from './dishes';
import type { Combo, ComboSlot, Section } from './MenuTable';
import { nutritionOf } from './nutrition';

/**
 * The price of an item inside a combo is its own price minus the slot's saving. An item at 3.50 in
 * a slot that saves 1 counts as 350 - 100 = 250 cents.
 */
const centsIn = (slot: ComboSlot, product: MenuProduct) => toCents(product.defaultPrice) - toCents(slot.saving);

const caloriesOf = (product: MenuProduct) => Number(product.nutritionData?.calories);

const entryOf = ({ id, tags }: MenuProduct, cents: number, isDefault: boolean): ChildSlotEntry => ({
  id,
  kind: EProductKinds.PRODUCT,
  price: toDollars(cents),
  isSelectedByDefault: isDefault,
  metadata: tags?.PRODUCT === EProductTagValues.DRINK ? { MODIFIER_GROUP_TYPE: EModifierGroupType.DRINKS } : {},
});

/** The offered sizes of a combo's item, such as small and large fries. */
function groupOf(draft: Draft, slot: ComboSlot, choice: MenuProduct, standard: MenuProduct): ChildSlotEntry {
  const name = choice.displayName ?? '';
  const groupId = draft.nameGroup(name, idOf('any', name));
  // A slot with a fixed size offers just that product, and other slots offer all its sizes. If the
  // standard item comes to 200 cents and a smaller size to 150, the smaller one is also entered at
  // 200.
  const products = (slot.size ? [choice] : draft.sizesOf(name)).map((product) => {
    // In the app, a cheaper item or size doesn't reduce the combo's price, so use at least the default item's price.
    const entry = entryOf(product, Math.max(centsIn(slot, product), centsIn(slot, standard)), product === choice);
    // The comparison is by object, not by id, so this relies on the draft returning the same
    // product object for each lookup.
    return product === standard ? { ...entry, metadata: { ...entry.metadata, COMBO_DEFAULT_PRICE: 'true' } } : entry;
  });
  // This searches only `dishes`, so an item that is a recipe has no `comboSection`.
  const comboSection = draft.table.sections.find((section) => section.dishes?.some(([dish]) => dish === name))?.name;
  return { id: groupId, groupId, kind: EProductKinds.GROUP, comboSection, products };
}

/**
 * A size set on the slot takes precedence over the combo's size. The first choice is the standard
 * item, so the order of `choices` decides the default and the price.
 */
function fill(draft: Draft, slot: ComboSlot, size: string) {
  const choices = slot.choices.map((name) => draft.dish(name, slot.size ?? size));
  const standard = draft.dish(slot.choices[0] ?? '', slot.size ?? size);
  const childSlot: ChildSlot = {
    displayName: slot.name,
    isEntree: slot.isEntree ?? false,
    defaultProductId: standard.id,
    products: choices.map((choice) =>
      draft.table.hasNobixCombos && slot.saving > 0
        ? groupOf(draft, slot, choice, standard)
        : entryOf(choice, centsIn(slot, choice), choice === standard),
    ),
  };
  // All choices report their calories, because the range needs the extremes. Choices of 300 and
  // 450 add 300 to the combo's minimum and 450 to its maximum.
  return { childSlot, standard, cents: centsIn(slot, standard), calories: choices.map(caloriesOf) };
}

function comboOf(draft: Draft, section: Section, [name, , entree, description]: Combo, size: string): MenuProduct {
  const choices = [entree].flat();
  // The main dish gives no saving, so it counts at full price and `fill` never wraps it in a group
  // of sizes. The slot takes its name from the product kind of the first choice.
  const entreeSlot = { name: draft.dish(choices[0] ?? '').productKind ?? '', choices, saving: 0, isEntree: true };
  const slots = [entreeSlot, ...(section.slots ?? [])].map((slot) => fill(draft, slot, size));
  const entrees = slots.filter(({ childSlot }) => childSlot.isEntree).flatMap(({ childSlot }) => childSlot.products);
  const hasSecondEntree = section.slots?.some(({ isEntree }) => isEntree);
  // Without this mark, Nobix's app charges extra for the second main dish.
  if (hasSecondEntree) {
    for (const entry of entrees) entry.metadata = { COMBO_DEFAULT_BUILD: 'true' };
  }
  // `nutritionOf` writes text such as "Contains: Milk, Wheat" and accepts a bare list such as
  // "Milk, Wheat", so the prefix is cut off here. An item without allergens gives undefined, which
  // `nutritionOf` skips.
  const allergens = slots.map(({ standard }) => standard.nutritionData?.allergicInformation?.split(': ')[1]);
  return {
    ...sharedFieldsOf(section, name, size),
    description: description ?? `${entree} with a side and a drink of your choice.`,
    hasChildItems: true,
    modifiers: [],
    // At Nobix, a combo's price includes its default items. The other apps add up the chosen items' prices.
    defaultPrice: draft.table.hasNobixCombos ? toDollars(sum(slots, ({ cents }) => cents)) : 0,
    promoPrice: draft.table.promoPrices[name] ?? 0,
    childProducts: slots.map(({ childSlot }) => childSlot),
    nutritionData: {
      ...nutritionOf(
        sum(slots, ({ standard }) => caloriesOf(standard)),
        section.kind,
        allergens,
      ),
      calorieRange: {
        min: sum(slots, ({ calories }) => Math.min(...calories)),
        max: sum(slots, ({ calories }) => Math.max(...calories)),
      },
    },
  };
}

/** Also marks the dishes that customers can upgrade to a combo. */
export function addCombos(draft: Draft, section: Section): void {
  for (const combo of section.combos ?? []) {
    const [name, picture, entree] = combo;
    const sizes = sizesOf(section).map(([size]) => comboOf(draft, section, combo, size));
    draft.addDish(name, sizes, draft.picture('dish', picture, section.colour));
    // These combos are in the draft by now, but they don't become an upgrade of a dish. With
    // several main dishes, there is no single dish to mark.
    if (section.tag === EProductTagValues.KIDS_ITEM || section.within || Array.isArray(entree)) continue;
    // If two combos have the same main dish, the later one replaces the earlier one's
    // `upgradeProducts`.
    Object.assign(draft.dish(entree), { makeItAMeal: true, upgradeProducts: [draft.dish(name).id] });
  }
}
