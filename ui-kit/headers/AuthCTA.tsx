import { View, type ViewProps } from 'react-native';
import { SecondaryLink } from '../buttons/namedButtons';
import type { StylesOf } from '../styles/Style';
import { useComponent } from '../theme/themeHooks';
import { defineStyles, useThemedStyles } from '../theme/useThemed';
import { ParagraphSmall } from '../typography/variants';

export enum EAuthCTAComponents {
  AuthCTA = 'AuthCTA',
}

const defaultStyles = defineStyles({
  singInWrap: { width: '100%', flexDirection: 'row', justifyContent: 'center', alignItems: 'flex-start' },
  paragraph: { lineHeight: 18, flexShrink: 1 },
  signInBtn: { height: 18 },
  signIn: { marginHorizontal: 6 },
});

export interface AuthCTAProps extends ViewProps {
  title?: string;
  buttonText?: string;
  onPress?: () => void;
  styles?: StylesOf<typeof defaultStyles>;
}

/** A question with a link, such as "Already have an account? Sign in". */
export function AuthCTA({ title, buttonText, onPress, styles: ownStyles, style, ...rest }: AuthCTAProps) {
  const { baseStyles } = useComponent(EAuthCTAComponents.AuthCTA);
  const styles = useThemedStyles(defaultStyles, baseStyles, ownStyles);

  return (
    <View {...rest} style={[styles.singInWrap, style]}>
      <ParagraphSmall style={styles.paragraph}>{title}</ParagraphSmall>
      <SecondaryLink
        text={buttonText}
        onPress={onPress}
        styles={{ container: styles.signInBtn, text: styles.signIn }}
      />
    </View>
  );
}
