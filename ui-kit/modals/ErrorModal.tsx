import { PrimaryButton } from '../buttons/namedButtons';
import type { StylesOf } from '../styles/Style';
import type { ThemeStyles } from '../theme/ThemeObject';
import { defineStyles, useThemed, useThemedStyles } from '../theme/useThemed';
import type { TypographyComponent } from '../typography/OverridableTypography';
import { HeaderOne, Paragraph, ParagraphSmallStrong } from '../typography/variants';
import { Modal, type ModalProps } from './Modal';

export enum EErrorModalComponents {
  ErrorModal = 'ErrorModal',
}

const defaultStyles = defineStyles({
  wrapper: {},
  title: { textAlign: 'center', color: 'primary.main', fontSize: 28, lineHeight: 28, marginBottom: 40 },
  subtitle: { textAlign: 'center', fontSize: 14 },
  highlightLabelStyle: { textAlign: 'center' },
  button: { height: 50, marginBottom: 40 },
  buttonText: {},
});

export interface ErrorModalProps extends Omit<ModalProps, 'styles' | 'children'> {
  title?: string;
  subtitle?: string;
  highlightedLabel?: string;
  /** The text of the button that closes the sheet. Without it, there is no button. */
  buttonText?: string;
  titleComponent?: TypographyComponent;
  /** The space below `highlightedLabel`. */
  marginBottomWithButton?: number;
  marginBottomWithoutButton?: number;
  styles?: StylesOf<typeof defaultStyles>;
}

/** For sheets that look like `ErrorModal`. */
export const useErrorModalStyles = (baseStyles?: ThemeStyles) => useThemedStyles(defaultStyles, baseStyles);

/** A bottom sheet with a message, usually about an error. */
export function ErrorModal(ownProps: ErrorModalProps) {
  const [props, styles] = useThemed(EErrorModalComponents.ErrorModal, ownProps, defaultStyles);
  const {
    title,
    subtitle,
    highlightedLabel,
    buttonText,
    titleComponent,
    onRequestClose,
    marginBottomWithButton,
    marginBottomWithoutButton,
    style,
    ...rest
  } = props;
  const marginBottom = buttonText ? marginBottomWithButton : marginBottomWithoutButton;
  const Title = titleComponent ?? HeaderOne;

  return (
    <Modal
      style={[styles.wrapper, style]}
      closeTestId="modalCloseButton"
      onRequestClose={onRequestClose}
      footer={
        buttonText ? (
          <PrimaryButton
            testID="errorModal-gitItButton"
            text={buttonText}
            onPress={() => onRequestClose?.()}
            style={styles.button}
            textStyle={styles.buttonText}
          />
        ) : null
      }
      {...rest}
    >
      <Title role="heading" testID="errorModal-title" style={styles.title}>
        {title}
      </Title>
      <Paragraph testID="errorModal-subTitle" style={styles.subtitle}>
        {subtitle}
      </Paragraph>
      {/* Render this without a label, too, because its margin is the space above the button. */}
      <ParagraphSmallStrong testID="errorModal-subTitle" style={[styles.highlightLabelStyle, { marginBottom }]}>
        {highlightedLabel}
      </ParagraphSmallStrong>
    </Modal>
  );
}
