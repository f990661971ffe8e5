import type { ReactNode } from 'react';
import type { AccessibilityPropsWithTestID } from '../accessibility/accessibilityProps';
import { ButtonGroup } from '../buttons/ButtonGroup';
import { composeStyles } from '../styles/composeStyles';
import type { AnyStyle, StyleMap } from '../styles/Style';
import type { ComponentThemeEntry } from '../theme/ThemeObject';
import { useComponent, useTransformConfigStyle } from '../theme/themeHooks';
import type { TypographyComponent } from '../typography/OverridableTypography';
import { LargeBlockTitle, Paragraph, Subheader1 } from '../typography/variants';
import { Modal, type ModalProps } from './Modal';

export enum EConfirmationModalComponents {
  ConfirmationModal = 'ConfirmationModal',
}

type Slot =
  | 'modal'
  | 'subtitle'
  | 'title'
  | 'description'
  | 'buttonsContainer'
  | 'button'
  | 'outlinedButton'
  | 'filledButton'
  | 'outlinedButtonText'
  | 'filledButtonText';

export interface ConfirmationModalProps extends Omit<ModalProps, 'styles'> {
  title?: string;
  subtitle?: string;
  description?: ReactNode;
  /** A button without a text isn't shown. */
  confirmButtonText?: string;
  cancelButtonText?: string;
  onPressConfirm?: () => void;
  onPressCancel?: () => void;
  isPrimaryDisabled?: boolean;
  isSecondaryDisabled?: boolean;
  /** Despite their names, `testID`s. Screen readers read the buttons' texts. */
  confirmButtonAccessibilityLabel?: string;
  cancelButtonAccessibilityLabel?: string;
  accessibleContainerProps?: AccessibilityPropsWithTestID;
  headerComponent?: TypographyComponent;
  subheaderComponent?: TypographyComponent;
  subtitleStyles?: AnyStyle;
  titleStyles?: AnyStyle;
  descStyles?: AnyStyle;
  buttonsContainerStyles?: AnyStyle;
  modalStyles?: ModalProps['styles'];
  styles?: StyleMap<Slot>;
}

export type ConfirmationModalThemeEntry = ComponentThemeEntry<
  ConfirmationModalProps & {
    /** The default for `onPressConfirm`, `onPressCancel` and `onRequestClose`. */
    goBackDefaultHandler: () => void;
  }
>;

/** For a question, or a notice with only one button. */
export function ConfirmationModal(ownProps: ConfirmationModalProps) {
  const entry = useComponent<ConfirmationModalThemeEntry>(EConfirmationModalComponents.ConfirmationModal);
  const { goBackDefaultHandler, ...baseProps } = entry.baseProps ?? {};
  const {
    title,
    subtitle,
    description,
    confirmButtonText,
    cancelButtonText,
    onPressConfirm = goBackDefaultHandler,
    onPressCancel = goBackDefaultHandler,
    onRequestClose = goBackDefaultHandler,
    isPrimaryDisabled,
    isSecondaryDisabled,
    confirmButtonAccessibilityLabel = 'confirmRemovalButton',
    cancelButtonAccessibilityLabel = 'cancelRemovalButton',
    closeTestId = 'Remove Card - modalCloseButton',
    accessibleContainerProps,
    headerComponent,
    subheaderComponent,
    subtitleStyles,
    titleStyles,
    descStyles,
    buttonsContainerStyles,
    modalStyles,
    styles: ownStyles,
    style,
    children,
    ...rest
  } = { ...baseProps, ...ownProps };
  const styles = composeStyles(
    useTransformConfigStyle(entry.baseStyles),
    { subtitle: subtitleStyles, title: titleStyles, description: descStyles, buttonsContainer: buttonsContainerStyles },
    ownStyles,
  );
  const Header = headerComponent ?? LargeBlockTitle;
  const Subheader = subheaderComponent ?? Subheader1;

  return (
    <Modal
      style={[styles.modal, style]}
      styles={modalStyles}
      closeTestId={closeTestId}
      onRequestClose={onRequestClose}
      footer={
        <ButtonGroup
          showSecondaryButton={Boolean(cancelButtonText)}
          secondaryText={cancelButtonText}
          onSecondaryClick={() => onPressCancel?.()}
          isSecondaryDisabled={isSecondaryDisabled}
          testIdSecondary={cancelButtonAccessibilityLabel}
          showPrimaryButton={Boolean(confirmButtonText)}
          primaryText={confirmButtonText}
          onPrimaryClick={() => onPressConfirm?.()}
          isPrimaryDisabled={isPrimaryDisabled}
          testIdPrimary={confirmButtonAccessibilityLabel}
          styles={{
            buttonsWrapper: styles.buttonsContainer,
            secondaryButton: [styles.button, styles.outlinedButton],
            secondaryButtonText: styles.outlinedButtonText,
            primaryButton: [styles.button, styles.filledButton],
            primaryButtonText: styles.filledButtonText,
          }}
        />
      }
      {...accessibleContainerProps}
      {...rest}
    >
      {subtitle ? (
        <Subheader testID="Confirmation - Subheader" style={styles.subtitle}>
          {subtitle}
        </Subheader>
      ) : null}
      <Header role="heading" testID="Confirmation - Title" style={styles.title}>
        {title}
      </Header>
      <Paragraph testID="Confirmation - Subtitle" style={styles.description}>
        {description}
      </Paragraph>
      {children}
    </Modal>
  );
}
