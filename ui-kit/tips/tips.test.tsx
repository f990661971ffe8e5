/*
 * Tests the tip cells through `TipsNew`, by what the row shows and what reaches `onSetTip`. The
 * tests of presets render the row with a fixed selection or none. Those of the custom field start
 * with `openRow`, whose host component stores each reported tip, because the field stays hidden
 * until its option is selected. They then send edits and blur events to `field()` and compare the
 * last report.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { TextInput } from 'react-native';
import { hidden, palette, renderThemed } from '../testing/renderThemed';
import { ETipType, type TipOption } from './TipOption';
import { TipsNew, type TipsNewProps } from './TipsNew';

const three: TipOption = { id: 3, type: ETipType.fixed, currency: '$', amount: 3, percent: 15 };
/**
 * Has no `amount`, so the field starts empty and shows its placeholder.
 */
const other: TipOption = { id: 'other', type: ETipType.variable, currency: '$', text: 'Other' };

/**
 * The styles are set on `Tips` and reach the cells through the row's `styles`. `noTipText` is set
 * on `Tip` itself, because `TipsNew` has no such prop to pass on.
 */
const theme = {
  Tip: { baseProps: { noTipText: 'No tip' } },
  Tips: {
    baseStyles: {
      activeTipBackground: { backgroundColor: 'common.black' },
      activeTipText: { color: 'common.white' },
      inputText: { color: 'common.black' },
    },
  },
};

/** Presses "Other". As in checkout, the tip passed to `onSetTip` becomes selected. */
async function openRow(custom: Partial<TipOption> = {}, props: TipsNewProps = {}) {
  const reported = jest.fn();
  function Row() {
    const [tip, setTip] = useState<TipOption>();
    const choose = (chosen: TipOption) => {
      reported(chosen);
      setTip(chosen);
    };
    // `props` comes last, so a test can replace even `tips` or `selectedTip`.
    return <TipsNew tips={[three, { ...other, ...custom }]} selectedTip={tip} onSetTip={choose} {...props} />;
  }
  await renderThemed(<Row />, theme);
  await userEvent.press(screen.getByText('Other'));
  // The mock already holds one call, because the press on "Other" reported the tip.
  return reported;
}

/**
 * The rest of the test ID contains the selection and the text, which change during a test, so only
 * its start is matched.
 */
const field = () => screen.getByTestId(/^customTipInput/, hidden);

// The expected strings join all lines of a cell: "$00%" is the amount "$0" followed by "0%", which
// shows that a percentage of 0 isn't treated as missing. 1.005 must give "$1.01", although its
// binary value lies just below and `toFixed(2)` would give "1.00".
test.each([
  [{ amount: 10 }, '$10'],
  [{ amount: 10.5 }, '$10.50'],
  [{ amount: 3.0015 }, '$3'],
  [{ amount: 1.005 }, '$1.01'],
  [{ amount: '2.5' }, '$2.50'],
  [{ amount: 0, percent: 0 }, '$00%'],
  [{ amount: 0, text: 'No tip' }, 'No tip'],
  [{ amount: 0.35, type: ETipType.change }, '$0.35Keep the change'],
])('the preset %j reads %s', async (tip, text) => {
  // Each case gets `changeTipText`, but only the one of type `change` may show it.
  await renderThemed(<TipsNew tips={[{ id: 1, currency: '$', ...tip }]} changeTipText="Keep the change" />, theme);
  expect(screen.getByRole('radio')).toHaveTextContent(text);
});

test('the cell with the selected id is marked, and a press reports the very option', async () => {
  const onSetTip = jest.fn();
  const tips = [three, { ...three, id: 4, amount: 4 }];
  await renderThemed(<TipsNew tips={tips} selectedTip={{ id: 4 }} onSetTip={onSetTip} />, theme);

  expect(screen.getByRole('radio', { checked: true })).toHaveStyle({ backgroundColor: palette.common.black });
  expect(screen.getByTestId('tipTextField:true - $4')).toHaveStyle({ color: palette.common.white });
  await userEvent.press(screen.getByTestId('tipTextField:false - $3'));
  // `toBe` compares identity, so a copy of the option would fail.
  expect(onSetTip.mock.calls[0][0]).toBe(three);
});

test('a warning shows only while it has a text', async () => {
  await renderThemed(<TipsNew error="Too much" />);
  expect(screen.getByTestId('tipLimitationWarningLabel')).toHaveTextContent('Too much');
  await screen.rerender(<TipsNew error="" />);
  expect(screen.queryByTestId('tipLimitationWarningLabel')).toBeNull();
});

test('choosing the custom cell shows its field and gives it the focus', async () => {
  // Forgets the calls of earlier tests, or the count below would include them.
  const focus = jest.mocked(TextInput.prototype.focus).mockClear();
  const reported = await openRow();
  // `TipCustom` moves the focus in a timer, after the render that shows the field. This timer is
  // set later with the same delay, so it fires after that one.
  await act(() => new Promise((resolve) => setTimeout(resolve)));

  expect(reported.mock.calls).toEqual([[other]]);
  expect(field()).toBeVisible();
  expect(focus).toHaveBeenCalledTimes(1);
});

/**
 * With this pattern, "12." doesn't match as a whole, so `format` keeps the previous "12".
 */
const WHOLE = { disableCents: true, regex: /^\d+$/ };

// The columns are the name, the successive contents of the field, changes to `other`, the default
// amount, the text after blur and the reported amount. Whether the field was empty matters:
// "12.345" typed into an empty field is cut to "12.34", but "2.678" after "2.67" is refused,
// because its cut form differs from what was entered.
test.each<[string, string[], Partial<TipOption>, number | string | undefined, string, number | undefined]>([
  ['a comma is a point', ['5,5'], {}, undefined, '5.50', 5.5],
  ['a pasted amount is read without its currency and blanks', [' $4 '], {}, undefined, '4.00', 4],
  ['a comma before three digits separates thousands', ['$1,000'], {}, undefined, '1000.00', 1000],
  ['thousands and cents are told apart', ['1.234,50'], {}, undefined, '1234.50', 1234.5],
  ['the default can be typed', ['12.50'], {}, '12.50', '12.50', 12.5],
  ['a second point is refused', ['1.2', '1.2.3'], {}, undefined, '1.20', 1.2],
  ['a lone point is no amount', ['.'], {}, undefined, '', 0],
  ['a third decimal is not taken', ['2.67', '2.678'], {}, undefined, '2.67', 2.67],
  ['a pasted amount ends with its cents', ['12.345'], {}, undefined, '12.34', 12.34],
  ['what is typed between the cents is not taken', ['5.00', '5.200', '5.500'], {}, undefined, '5.00', 5],
  ['an amount pasted behind another is not taken', ['5.00', '5.00$7.50', '5.007.50'], {}, undefined, '5.00', 5],
  ['digits of other scripts are read', ['٥'], {}, undefined, '5.00', 5],
  ['a currency typed over an amount makes room for another one', ['5.00', '$'], {}, undefined, '', 0],
  ['a letter does not replace an amount', ['5.00', 'x'], {}, undefined, '5.00', 5],
  ['a pattern may leave the cents out', ['12.5'], { regex: '\\d+' }, undefined, '12.00', 12],
  ['nothing typed is 0', [], {}, undefined, '', 0],
  ['nothing typed leaves the amount to the caller that has a default', [], {}, '12.5', '', undefined],
  ['an erased amount does so, too', ['5', ''], {}, 12.5, '', undefined],
  ['without cents a point is refused', ['12', '12.'], WHOLE, undefined, '12', 12],
  ['without cents the last digit can be erased', ['1', ''], WHOLE, undefined, '', 0],
  ['without cents a lone point is 0', ['.'], { disableCents: true }, undefined, '.', 0],
])(
  'at each keystroke and on leaving the field, %s',
  async (_, contents, custom, defaultCustomTipAmount, shown, amount) => {
    const reported = await openRow(custom, { defaultCustomTipAmount });
    const expected = { ...other, ...custom, amount };
    // Each entry is the field's whole content after an edit, not an added character. The row must
    // render in between, because `format` compares the content with the current text.
    for (const content of contents) await fireEvent.changeText(field(), content);
    // Without edits, the only report so far is the press, which has no amount. The 0 is reported
    // on blur.
    if (contents.length > 0) expect(reported).toHaveBeenLastCalledWith(expected);

    await fireEvent(field(), 'blur');
    expect(field()).toHaveDisplayValue(shown);
    expect(reported).toHaveBeenLastCalledWith(expected);
  },
);

test('a preset chosen with the keypad open stays chosen, and the typed amount is forgotten', async () => {
  const reported = await openRow({}, { defaultCustomTipAmount: 12.5 });
  await fireEvent.changeText(field(), '7');

  // `TipCustom` also calls `blur` when it mounts unselected, so earlier calls must not count.
  const blur = jest.mocked(TextInput.prototype.blur).mockClear();
  await userEvent.press(screen.getByText('$3'));
  expect(blur).toHaveBeenCalledTimes(1);
  // By now the preset is selected, so `commit` must return early. Otherwise, the last report would
  // be the custom tip instead of `three`.
  await fireEvent(field(), 'blur');
  expect(reported).toHaveBeenLastCalledWith(three);
  expect(field()).not.toBeVisible();

  // The text was cleared when the option lost its selection, so "7" must not come back.
  await userEvent.press(screen.getByText('Other'));
  expect(field()).toHaveDisplayValue('');
  expect(field()).toHaveProp('placeholder', '12.5');
});
