import { FormWithContext } from '@corvane/ui-kit';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { QUANTUM_COMPONENT_ENCRYPT_PROPS } from '../../../theme/shared/privacy';
import { customerInfoInputs } from './customerInfo';
import { PhoneNumberLegalText } from './PhoneNumberLegalText';
import { PrivacyTooltip } from './PrivacyTooltip';

export function GuestForm() {
  const handlesSubmit = useAppSelector(select.remoteConfig.showAutoFillProfilePage);

  return (
    <>
      <FormWithContext
        inputs={customerInfoInputs(handlesSubmit)}
        tooltip={<PrivacyTooltip />}
        wrapperProps={QUANTUM_COMPONENT_ENCRYPT_PROPS}
      />
      <PhoneNumberLegalText />
    </>
  );
}
