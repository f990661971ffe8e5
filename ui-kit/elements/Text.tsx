import { isBrowser } from '@corvane/platform';
import { Children, createContext, type ReactNode, type Ref, useContext } from 'react';
import { Text as NativeText, type TextProps as NativeTextProps } from 'react-native';
import { Announcement } from '../accessibility/Announcement';
import { useMeantPress } from '../hooks/useMeantPress';
import { useWhileFocused } from '../hooks/useWhileFocused';
import type { ColorToken, ComponentThemeEntry } from '../theme/ThemeObject';
import { useColor, useComponent } from '../theme/themeHooks';
import { iphoneCapitals } from './capitals';
import { roomForTails } from './roomForTails';

export interface TextProps extends NativeTextProps {
  defaultTextColor?: ColorToken;
  ref?: Ref<NativeText>;
}

const IsInsideText = createContext(false);

/**
 * Limits how much the phone's text size enlarges the texts inside. Use it only where the box around a text can't grow. Any
 * other box needs a `minHeight` instead of a `height`, so that it grows with its text.
 */
export const LargestTextScale = createContext<number | undefined>(undefined);

/** For what shares a row with others or has a fixed shape, such as buttons and badges. */
export const LARGEST_SCALE_IN_SMALL_SPACES = 1.3;

/** For a dish's name in a tile or beside a picture, where the words of a larger one would break. */
export const LARGEST_NAME = 1.5;

const UNSEEN = { position: 'absolute', width: 1, height: 1, overflow: 'hidden', clipPath: 'inset(50%)' } as const;

/** In a browser, the app raises the page's own heading to the first level. */
const SECTION_HEADING = { 'aria-level': 2 };

/**
 * A browser that translates the page replaces its text nodes. React then updates and removes only a text that is all that
 * its element holds. Others would go on showing the old price, or end in a crash.
 */
function isolateStrings(children: ReactNode, write = (text: string) => text): ReactNode {
  const parts = Children.toArray(children);
  if (parts.every((part) => typeof part !== 'object')) return write(parts.join(''));
  return parts.map((part, position) => {
    if (typeof part === 'object') return part;
    return isBrowser ? <NativeText key={position}>{part}</NativeText> : write(String(part));
  });
}

/** A link in a text ignores the same presses as a `Touchable`. */
function Link({ onPress, ...rest }: TextProps) {
  return <NativeText {...rest} onPress={useMeantPress(useWhileFocused(onPress))} />;
}

/** With the role "alert", it is said by a screen reader when it comes and when it changes. */
export function Text(ownProps: TextProps) {
  const { baseProps } = useComponent<ComponentThemeEntry<TextProps>>('Text');
  const { defaultTextColor, style, children, role, ...others } = { ...baseProps, ...ownProps };
  const color = useColor(defaultTextColor, true);
  // A nested text takes the colour of the text around it.
  const isNested = useContext(IsInsideText);
  const largestScale = useContext(LargestTextScale);
  const capitals = iphoneCapitals(style);
  const texts = isolateStrings(children, capitals?.write);
  const content = typeof texts === 'string' ? texts : <IsInsideText value={true}>{texts}</IsInsideText>;

  const alert = role === 'alert' && typeof texts === 'string' ? texts : undefined;
  // Some browsers announce such an element by themselves, and it would be said twice.
  const rest: TextProps = isBrowser && alert ? others : { ...others, role };

  const isHeading = rest.role === 'heading' || rest.accessibilityRole === 'header';

  // Browsers tell screen readers only the labels of elements with a role.
  const { accessibilityLabel, 'aria-label': label = accessibilityLabel, ...unlabelled } = rest;
  const replacesLabel = isBrowser && label !== undefined && !rest.role && !rest.accessibilityRole;

  const Shown = rest.onPress ? Link : NativeText;
  const shown = (
    <Shown
      {...(isHeading && SECTION_HEADING)}
      maxFontSizeMultiplier={largestScale}
      {...(replacesLabel ? unlabelled : rest)}
      style={isNested ? [style, capitals?.style] : [color && { color }, style, capitals?.style, roomForTails(style)]}
    >
      {replacesLabel ? (
        <>
          <NativeText style={UNSEEN}>{label}</NativeText>
          <NativeText aria-hidden>{content}</NativeText>
        </>
      ) : (
        content
      )}
    </Shown>
  );
  if (!alert) return shown;
  return (
    <>
      {shown}
      <Announcement text={alert} />
    </>
  );
}
