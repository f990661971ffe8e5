/*
 * Lets the customer complete and confirm the address that was found for a delivery search. The
 * found place and the last saved address come from the app's store, `addressValuesOf` merges them
 * into the form values, and `schema` validates them. A valid form goes to `confirm`, and an
 * invalid one scrolls to a field with an error. When the screen loses focus, the found place is
 * cleared from the store.
 */
import { type AnyStyle, FormBase, type InputColors, Loader, Paragraph, Text, useEventCallback } from '@corvane/ui-kit';
import { zodResolver } from '@hookform/resolvers/zod';
import { useFocusEffect } from '@react-navigation/native';
import { useRef } from 'react';
import { type FieldErrors, useForm } from 'react-hook-form';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { byBrand, isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { BUTTON_RADIUS, SCREEN_HORIZONTAL_PADDING } from '../../../config/constants/layout';
import type { LocationsParams } from '../../../config/navigation/params/locations';
import { useKeyboardHeight } from '../../../hooks/screen/useKeyboardHeight';
import { t } from '../../../locales/t';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { colors } from '../../../theme/colors/colors';
import { theme } from '../../../theme/navigationTheme';
import { FilledButton } from '../../../theme/shared/appButtons';
import { QUANTUM_COMPONENT_ENCRYPT_PROPS } from '../../../theme/shared/privacy';
import { headers } from '../../../theme/sheets/headers';
import { size } from '../../../theme/textStyle';
import { type AddressValues, addressInputs, addressValuesOf, schema } from './addressForm';
import { useConfirmAddress } from './useConfirmAddress';

/**
 * The disabled colors are part of the normal look: the state can never be edited, and the street,
 * city and ZIP code can't be either once the map has found them.
 */
const FORM_COLORS: InputColors = {
  placeholder: theme.light.colors.subheader,
  error: colors.errorRed,
  disabledBorderColor: colors.gray4,
  disabledBackgroundColor: colors.gray1,
  disabledColor: colors.gray5,
};

/** With `kind="short"`, a part of the map stays visible until the keyboard opens. */
export function ConfirmDeliveryAddress({ kind, params }: { kind?: 'short'; params: LocationsParams }) {
  const dispatch = useAppDispatch();
  const insets = useSafeAreaInsets();
  const place = useAppSelector(select.geolocation.currentDeliveryLocationDetails);
  const savedAddress = useAppSelector(select.user.lastDeliveryAddress);
  // If this is on, the return key in the apartment field says "next" and keeps the keyboard open
  // on submit.
  const hasNextKey = useAppSelector(select.remoteConfig.showKeyboardFeatureForDelivery);
  // While `isChecking` is true, the button is disabled and the loader is active, so another press
  // can't start a second check.
  const { confirm, isChecking } = useConfirmAddress(place.placeId ?? '', params);
  const isKeyboardOpen = useKeyboardHeight().height > 0;
  // `values`, unlike `defaultValues`, keeps the form in step with the store: when another place is
  // found, the form resets to it, and what was typed before is lost. The object is new on each
  // render, but equal contents don't cause a reset.
  const { control, handleSubmit } = useForm({
    mode: 'all',
    values: addressValuesOf(place, savedAddress),
    resolver: zodResolver(schema),
  });

  // Don't remount this component by a new `key`, which would also clear the address and close the form.
  useFocusEffect(
    useEventCallback(() => () => void dispatch(slices.geolocation.actions.clearCurrentDeliveryLocationDetails())),
  );

  const fields = useRef<ScrollView>(null);

  // The short form can hide the city and the ZIP code, which are its last fields.
  function showInvalidField({ addressLine1 }: FieldErrors<AddressValues>) {
    // The street is the first field, so its error wins. If both the street and the ZIP code are
    // invalid, the form scrolls to the top, and if only the ZIP code is, to the end.
    if (addressLine1) fields.current?.scrollTo({ y: 0 });
    else fields.current?.scrollToEnd();
  }

  // With the keyboard open, 60% of the height would leave little room for the fields, so the short
  // form then covers the whole map as well.
  const height = kind === 'short' && !isKeyboardOpen ? styles.short : styles.full;
  return (
    <View style={[styles.form, height, { paddingBottom: insets.bottom }]}>
      <ScrollView ref={fields} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <View style={styles.texts}>
          <Text role="heading" style={[headers.sectionHeader, look.title]}>
            {t('delivery.confirmAddress')}
          </Text>
          {isBrandIn(BRAND_IDS.Nobix) ? <Paragraph>{t('delivery.confirmAddressSubtext')}</Paragraph> : null}
        </View>
        <FormBase
          control={control}
          inputs={addressInputs(place, hasNextKey)}
          colors={FORM_COLORS}
          isOptionalLabelNeeded={isBrandIn(BRAND_IDS.ZAQ)}
          wrapperProps={QUANTUM_COMPONENT_ENCRYPT_PROPS}
        />
      </ScrollView>
      <FilledButton
        text={t('delivery.confirmAddressButton')}
        isDisabled={isChecking}
        throttleMS={1000}
        style={look.button}
        onPress={() => void handleSubmit(confirm, showInvalidField)()}
      />
      <Loader isActive={isChecking} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { backgroundColor: colors.white },
  // The form must cover the map instead of shrinking it, because a map with height 0 crashes on Android.
  full: StyleSheet.absoluteFill,
  short: { height: '60%' },
  content: { padding: 20 },
  texts: { marginBottom: 20 },
});

/**
 * Only Nobix sets `title`. For the others it is `undefined`, which React Native ignores in a style
 * list, so they keep the plain section header.
 */
const look = byBrand<{ title?: AnyStyle; button: AnyStyle }>(
  {
    [BRAND_IDS.ZAQ]: {
      button: {
        height: 60,
        marginHorizontal: SCREEN_HORIZONTAL_PADDING,
        marginBottom: 10,
        borderRadius: BUTTON_RADIUS,
      },
    },
    [BRAND_IDS.Nobix]: {
      title: { ...size(22, 24), fontFamily: 'TraylaSans2024', fontWeight: '700', marginBottom: 4 },
      button: { height: 50, marginHorizontal: 20, marginVertical: 10 },
    },
  },
  { button: { height: 60 } },
);
