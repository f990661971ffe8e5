import {
  BlurModal,
  ConfirmationModal,
  ErrorModal,
  HomeOnboarding,
  LoadingOverlay,
  Modal,
  NativeModal,
  Paragraph,
  PrimaryButton,
  SearchBar,
  SecondaryButton,
} from '@corvane/ui-kit';
import { type ComponentType, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LONG_TEXT, Page, Sample } from '../Sample';

type OverlayDemo = ComponentType<{ close: () => void }>;

function Lines({ count }: { count: number }) {
  return Array.from({ length: count }, (_, line) => <Paragraph key={line}>{`${line + 1}. ${LONG_TEXT}`}</Paragraph>);
}

function Loading({ close }: { close: () => void }) {
  useEffect(() => {
    const timer = setTimeout(close, 3000);
    return () => clearTimeout(timer);
  }, [close]);
  return <LoadingOverlay isActive title="Placing your order" subtitle="Hang tight" />;
}

const sheets: Record<string, OverlayDemo> = {
  Sheet: ({ close }) => (
    <Modal headerTitle="Delivery address" onRequestClose={close}>
      <SearchBar placeholder="Street and number" />
      <ScrollView style={{ maxHeight: 240, marginTop: 16 }}>
        <Lines count={20} />
      </ScrollView>
    </Modal>
  ),
  // Only Nobix's theme makes the drag handle visible.
  Drawer: ({ close }) => (
    <Modal showDrawer showCloseIcon={false} drawerTestId="modalSwipableDrawer" onRequestClose={close}>
      <Lines count={3} />
    </Modal>
  ),
  'Sheet that refuses to close': ({ close }) => (
    <Modal showCloseIcon={false} onRequestClose={() => {}}>
      <Lines count={2} />
      <PrimaryButton text="Share my location" onPress={close} style={{ marginTop: 16 }} />
    </Modal>
  ),
  Confirmation: ({ close }) => (
    <ConfirmationModal
      subtitle="Heads up"
      title="Remove this card?"
      description={LONG_TEXT}
      cancelButtonText="Keep"
      confirmButtonText="Remove"
      onRequestClose={close}
      onPressCancel={close}
      onPressConfirm={close}
    />
  ),
  'Confirmation, disabled': ({ close }) => (
    <ConfirmationModal title={LONG_TEXT} confirmButtonText="Continue" isPrimaryDisabled onRequestClose={close} />
  ),
  Error: ({ close }) => (
    <ErrorModal
      title="Something went wrong"
      subtitle={LONG_TEXT}
      highlightedLabel="Your card was not charged."
      buttonText="Got it"
      onRequestClose={close}
    />
  ),
};

const covers: Record<string, OverlayDemo> = {
  Blur: ({ close }) => (
    <BlurModal
      onRequestClose={close}
      renderContent={() => (
        <ScrollView style={{ marginVertical: 16 }}>
          <Lines count={30} />
        </ScrollView>
      )}
      renderButtons={() => <PrimaryButton text="Got it" onPress={close} />}
    />
  ),
  Loading,
  Onboarding: ({ close }) => (
    <NativeModal onRequestClose={close}>
      <HomeOnboarding
        profileText={'Your profile is here.\nCreate an account\nand get access to \nexclusive deals'}
        rewardsText={'Find your\ndeals here'}
        bagText={'View your bag and\ncheckout here'}
        onClose={close}
        onAnimationEnd={close}
      />
    </NativeModal>
  ),
};

export function OverlaysPage() {
  const [name, setName] = useState('');
  const close = () => setName('');
  const Sheet = sheets[name];
  const Cover = covers[name];

  return (
    <>
      <Page>
        <Sample title="Modal, ConfirmationModal, ErrorModal, BlurModal, LoadingOverlay, HomeOnboarding">
          {Object.keys({ ...sheets, ...covers }).map((demo) => (
            <SecondaryButton key={demo} text={demo} onPress={() => setName(demo)} />
          ))}
        </Sample>
      </Page>
      {Sheet && (
        <View style={[StyleSheet.absoluteFill, { backgroundColor: 'rgba(0, 0, 0, 0.5)', overflow: 'hidden' }]}>
          <Sheet close={close} />
        </View>
      )}
      {Cover && <Cover close={close} />}
    </>
  );
}
