import { StyleSheet } from 'react-native';
import { loadAs } from '../../testing/loadAs';

const { Text, renderThemed } = loadAs(
  'Mervos',
  () => ({
    ...jest.requireActual<typeof import('./Text')>('./Text'),
    ...jest.requireActual<typeof import('../testing/renderThemed')>('../testing/renderThemed'),
  }),
  { PLATFORM_OS: 'ios' },
);

/** What an iPhone draws (capitalizeText in RCTAttributedTextUtils.mm). */
function seen(text: string, textTransform?: string) {
  if (textTransform !== 'capitalize') return text;
  return text.toLowerCase().replace(/(?<=^| )\p{L}/gu, (first) => first.toUpperCase());
}

test.each([
  ['Chicago, IL 60602', 'Chicago, IL 60602'],
  ['Backyard BBQ', 'Backyard BBQ'],
  ["Mervo's on McDonald St.", "Mervo's On McDonald St."],
  ['extra-crispy (2nd half) äpfel', 'Extra-Crispy (2nd Half) Äpfel'],
])('an iPhone shows the capitalized "%s" as "%s"', async (text, expected) => {
  const { getByTestId } = await renderThemed(
    <Text testID="text" style={[{ textTransform: 'capitalize' }, { fontSize: 20 }]}>
      {text} <Text>{text}</Text>
    </Text>,
  );
  const { style, children } = getByTestId('text').props;
  const [ownText] = children.props.children;
  expect(seen(ownText, StyleSheet.flatten(style).textTransform)).toBe(expected);
});
