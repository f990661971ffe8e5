import { PrivacyWrapper } from '@corvane/platform';
import type { ReactNode } from 'react';
import { EQuantumPrivacy } from '../../config/constants/logging';

type PrivacyProps = { privacy: EQuantumPrivacy };

const DEFAULT_QUANTUM_COMPONENT_PROPS: PrivacyProps = { privacy: EQuantumPrivacy.MASK };

/** The `wrapperProps` of fields with personal data, such as names, which session recordings then encrypt. */
export const QUANTUM_COMPONENT_ENCRYPT_PROPS: PrivacyProps = { privacy: EQuantumPrivacy.ENCRYPT };

/** Masks or encrypts the field's value in session recordings. */
export function renderWrapperComponent({
  children,
  wrapperProps,
}: {
  children: ReactNode;
  wrapperProps?: PrivacyProps;
}) {
  return <PrivacyWrapper {...(wrapperProps ?? DEFAULT_QUANTUM_COMPONENT_PROPS)}>{children}</PrivacyWrapper>;
}
