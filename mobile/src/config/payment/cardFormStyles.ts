import { colors } from '../../theme/colors/colors';

type Rules = Record<string, Record<string, string>>;

const { primary, filledBtnText, gray6, darkGray, black } = colors;
const SHADOW = '0 20px 20px rgba(0, 0, 0, 0.1)';
const PLAIN_FONT = 'Arial, sans-serif';
const DISPLAY_FONT = `League Gothic, ${PLAIN_FONT}`;

function toStyleSheet(rules: Rules): string {
  return Object.entries(rules)
    .flatMap(([selector, declarations]) => [
      `${selector} {`,
      ...Object.entries(declarations).map(([property, value]) => `  ${property}: ${value};`),
      '}',
    ])
    .join('\n');
}

const fieldStates: Rules = {
  'input:focus': { 'box-shadow': 'none', 'border-color': gray6 },
  '.invalid input': { 'border-color': primary },
  '.invalid input:not(:disabled)': { 'border-color': primary, 'border-right-width': '17px' },
  '.invalid input:not(:disabled):focus': { 'border-color': primary, 'box-shadow': 'none' },
  '.valid input:not(:disabled)': { 'border-color': gray6 },
  '.valid input:not(:disabled):focus': { 'border-color': gray6, 'box-shadow': 'none' },
};

const validationMessage: Rules = { '.validation-message.feedback': { 'line-height': '12px' } };

const cardPayment: Rules = {
  button: {
    'font-family': DISPLAY_FONT,
    'font-size': '26px',
    'line-height': '26px',
    color: filledBtnText,
    height: '50px',
    'background-color': primary,
    'border-radius': '0',
    'box-shadow': SHADOW,
    border: 'none',
  },
  'button:hover': { 'background-color': primary },
  'button:focus': { border: 'none' },
  input: { 'border-color': gray6, 'border-radius': '0', height: '50px', padding: '0 0 0 20px' },
  ...fieldStates,
  label: { color: '#2a221c', 'font-family': PLAIN_FONT, 'text-transform': 'uppercase' },
  ...validationMessage,
};

/** For paying with a new card. */
export const cardPaymentStyles = toStyleSheet(cardPayment);

/** For paying with a saved card. */
export const cardOnFileStyles = toStyleSheet({
  ...cardPayment,
  'input:focus': { 'box-shadow': 'none', 'border-color': '#000000' },
  label: { color: darkGray, 'font-family': DISPLAY_FONT, 'text-transform': 'uppercase', 'font-size': '11px' },
});

export const addCardStyles = toStyleSheet({
  button: {
    'font-family': PLAIN_FONT,
    'font-size': '20px',
    'text-transform': 'uppercase',
    color: colors.text ?? filledBtnText,
    'font-weight': 'bold',
    'line-height': '23px',
    height: '60px',
    'background-color': primary,
    'box-shadow': SHADOW,
    border: 'none',
  },
  'button:focus': { border: 'none' },
  input: { 'border-color': black, 'font-size': '16px', height: '50px', padding: '0 0 0 20px' },
  'input::placeholder': { 'font-family': DISPLAY_FONT, 'font-size': '16px' },
  ...fieldStates,
  label: { color: darkGray, 'font-family': DISPLAY_FONT, 'text-transform': 'uppercase', 'font-size': '12px' },
  ...validationMessage,
});
