import { PrivacyWrapper } from '@corvane/platform';
import type { ReactNode } from 'react';
import { EQuantumPrivacy } from '../../config/constants/logging';

type PrivacyProps = { privacy: EQuantumPrivacy };

const DEFAULT_QUANTUM_COMPONENT_PROPS: PrivacyProps = { privacy: EQuantumPrivacy.MASK };

/**
 * Pass this as `wrapperProps` to fields with personal data, such as names. Quantum Metric, the session-replay service,
 * then encrypts the values.
 */
export const QUANTUM_COMPONENT_ENCRYPT_PROPS: PrivacyProps = { privacy: EQuantumPrivacy.ENCRYPT };

/** Wraps a field in a component that tells session recordings to mask or encrypt the field's value. */
export function renderWrapperComponent({
  children,
  wrapperProps,
}: {
  children: ReactNode;
  wrapperProps?: PrivacyProps;
}) {
  return <PrivacyWrapper {...(wrapperProps ?? DEFAULT_QUANTUM_COMPONENT_PROPS)}>{children}</PrivacyWrapper>;
}
