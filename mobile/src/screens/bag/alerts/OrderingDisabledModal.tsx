import { callNumber, HeaderThree, Icon, Modal, Paragraph, PrimaryButton, SecondaryButton } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { useClosedStoreAction } from '../../../hooks/stores/useClosedStoreAction';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { replaceFormattedPhoneNumber } from '../../../utils/texts/textCleaners';
import { useCloseAlert } from './useCloseAlert';

export function OrderingDisabledModal({ route }: ScreenProps<'ORDERING_DISABLED_MODAL'>) {
  const phone = route.params?.phoneNumberFormatted;
  const close = useCloseAlert();
  const isOnElsewhere = useAppSelector((state) => select.applicationConfig.configSelector(state).enableOA);
  const closedText = useAppSelector((state) => isOnElsewhere && select.user.closedNotice(state));
  const whyClosed = useAppSelector(select.user.closedReason);
  const { text, onPress } = useClosedStoreAction(whyClosed, {
    text: t('onlineOrderingUnavailableModal.changeLocation'),
  });
  const title =
    whyClosed === 'noDelivery' ? t('closedRestaurant.pickupOnly') : t('onlineOrderingUnavailableModal.header');
  const CallButton = isOnElsewhere ? SecondaryButton : PrimaryButton;

  const call = () => void callNumber(replaceFormattedPhoneNumber(phone));

  return (
    <Modal testID="orderingDisabledModal" onRequestClose={() => close()}>
      <Icon name="informational" size={60} color="common.black" style={styles.icon} />
      <HeaderThree role="heading" textAlign="center">
        {title.toUpperCase()}
      </HeaderThree>
      <Paragraph textAlign="center" style={styles.message}>
        {closedText ||
          t(`onlineOrderingUnavailableModal.${isOnElsewhere ? 'locationSpecific' : 'global'}OrderUnavailableMessage`)}
      </Paragraph>
      <View style={styles.buttons}>
        {phone && !closedText ? (
          <CallButton text={t('onlineOrderingUnavailableModal.call', { phone })} onPress={() => close(call)} />
        ) : null}
        {isOnElsewhere ? <PrimaryButton text={text} onPress={() => close(onPress)} /> : null}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  icon: { alignSelf: 'center', marginBottom: 20 },
  message: { marginTop: 12, marginBottom: 28 },
  buttons: { gap: 12 },
});
