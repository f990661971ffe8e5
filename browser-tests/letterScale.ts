/** The largest letters that an iPhone offers. */
export const LARGEST_LETTERS = 3.57;

/** The style in react-native-web's `Text` and `TextInput`, in a release build and from the development server. */
const STYLE_OF_TEXTS = /(\w+)\.style,(?=[^,]+&&\s*\w+\.(?:selectable|caretHidden)\b)/g;

/** Enlarges each text up to its `maxFontSizeMultiplier`, as phones do, but react-native-web doesn't. */
export const withLetterScale = (script: string, scale: number) =>
  script.replace(STYLE_OF_TEXTS, (_, props) => `(${enlarge})(${props},${scale}),`);

interface Props {
  style?: object;
  allowFontScaling?: boolean;
  maxFontSizeMultiplier?: number;
}

/** Runs in the page. */
function enlarge({ style, allowFontScaling, maxFontSizeMultiplier }: Props, scale: number) {
  const { fontSize, lineHeight } = Object.assign({}, ...[style].flat(Number.POSITIVE_INFINITY));
  const enlarged = (length?: number) => length && `calc(${length}px * var(--letter-scale, ${scale}))`;
  const limit = allowFontScaling === false ? 1 : maxFontSizeMultiplier;
  return [
    style,
    { fontSize: enlarged(fontSize), lineHeight: enlarged(lineHeight) },
    // Nested texts inherit the limit, as on phones.
    limit && { '--letter-scale': `${Math.min(limit, scale)}` },
  ];
}
