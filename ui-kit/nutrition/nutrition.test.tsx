/*
 * Checks the nutrition panel and the sodium warning by the text they render, read in order from
 * the root, so that both content and placement are covered. Icons appear in that text as glyphs,
 * which lets one string show where an icon stands between the words. The panel starts closed, so
 * each of its tests presses the title line before looking at the facts.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { glyph, renderThemed } from '../testing/renderThemed';
import { NutritionInfo, type NutritionInfoProps } from './NutritionInfo';
import { ESodiumWarningMessageTextPosition, SodiumWarningMessage } from './SodiumWarningMessage';

/**
 * The titles and the statement come from the theme here, so the tests also cover the theme's
 * default props.
 */
const theme = {
  NutritionInfo: { baseProps: { hiddenTitle: 'View info', expandedTitle: 'Hide', noNutritionFactsString: 'None' } },
};
const ARROW = glyph('right-arrow');
/**
 * A zero amount, which a plain truthiness check would take for missing.
 */
const fat = { name: 'Fat', value: 0 };

// In the usual design the facts come before the arrow and the title, and in the fancy one after
// the title and arrow. The three entries without a usable fact fail in different ways: no value,
// no name, and no entry at all.
test.each<[string, NutritionInfoProps, string]>([
  ['a zero, then allergens', { nutritionalFacts: [fat], allergensInfo: 'Milk' }, `Fat0Milk${ARROW}Hide`],
  [
    'an unknown amount',
    { nutritionalFacts: [{ name: 'Fat', value: null }] },
    `FatInformation not available.${ARROW}Hide`,
  ],
  ['no usable fact', { nutritionalFacts: [{ name: 'Fat' }, { value: 1 }, undefined] }, `None${ARROW}Hide`],
  ['no fact and no statement', { shouldShowEmptyNutritionFactsStr: false, tabs: ['Small'] }, `${ARROW}Hide`],
  ['its name on top', { nutritionalFacts: [fat], shouldUseFancyDesign: true, name: 'Fries' }, `Fries${ARROW}Fat0`],
])('an opened panel shows %s', async (_, props, text) => {
  await renderThemed(<NutritionInfo {...props} />, theme);
  await userEvent.press(screen.getByRole('button', { expanded: false }));
  expect(screen.root).toHaveTextContent(text);
});

// Both facts are named Fat, so keys made of the name alone would collide, and React could leave an
// old row behind after the update.
test('facts of one name are all replaced when the list changes', async () => {
  await renderThemed(<NutritionInfo nutritionalFacts={[fat, { ...fat, value: 1 }]} />, theme);
  await userEvent.press(screen.getByRole('button'));
  await screen.rerender(<NutritionInfo nutritionalFacts={[{ name: 'Salt', value: 2 }, fat]} />);
  expect(screen.root).toHaveTextContent(`Salt2Fat0${ARROW}Hide`);
});

test('toggling and tabs are reported, and the chosen tab outlasts closing', async () => {
  const [onExpand, onTabChange] = [jest.fn(), jest.fn()];
  await renderThemed(<NutritionInfo tabs={['Small', 'Large']} onExpand={onExpand} onTabChange={onTabChange} />, theme);
  await userEvent.press(screen.getByTestId('viewInfo - CondenseButton'));
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Small');

  // Choosing a tab, closing and reopening must leave one `onTabChange` call: neither the initial
  // selection nor the reopening is reported.
  await userEvent.press(screen.getByText('Large'));
  await userEvent.press(screen.getByTestId('hide - ExpandButton'));
  expect(screen.queryByText('Large')).toBeNull();
  await userEvent.press(screen.getByText('View info'));

  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Large');
  expect(onTabChange.mock.calls).toEqual([['Large']]);
  expect(onExpand.mock.calls).toEqual([[true], [false], [true]]);
});

// `undefined` lets the default position apply, which puts the lead words before the icon.
test.each([
  [undefined, `Warning: ${glyph('sodium_warning')} Too salty`],
  [ESodiumWarningMessageTextPosition.ABOVE_ICON, `${glyph('sodium_warning')} Warning: Too salty`],
])('the sodium warning in position %s', async (position, text) => {
  await renderThemed(
    <SodiumWarningMessage sodiumMessageText="Warning:" sodiumMessagePosition={position} message="Too salty" />,
  );
  expect(screen.root).toHaveTextContent(text);
});
