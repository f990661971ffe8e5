/*
 * Runs the whole app against recorded service calls, to check which services learn who the
 * customer is. The first test refuses one consent purpose at a time, the second changes consent
 * while the app runs, and the third signs two customers in and out. Each reads the calls recorded
 * so far, so a check that nothing was sent means something only after the app had its chance to
 * send.
 */
import { fieldAt } from '@corvane/core';
import { callsTo } from '@corvane/platform/testing';
import { act } from '@testing-library/react-native';
import { setSavedConsent } from '../../testing/analytics';
import { eventually, showApp } from '../../testing/showApp';
import { startApp } from '../../testing/startApp';

/**
 * `on('radar_enabled')` gives `{ enabled: true, variables: { radar_enabled: true } }`.
 */
const on = (variable: string) => ({ enabled: true, variables: { [variable]: true } });

const MARKETING_FLAGS = {
  radar_geofencing_flag: on('radar_enabled'),
  moengage_flag: on('moengage_enabled'),
  moengage_cards_flag: on('moengage_cards_enabled'),
  rokt_configuration_flag: on('rokt_enabled'),
};

/**
 * The order matters: the first test flattens these lists, filters them and compares the result
 * with one list as an array.
 */
const SERVICES = {
  analytics: ['feedback', 'sessionReplay'],
  behavioral_advertising: ['attribution', 'customerData', 'geofencing', 'placements'],
  personalization: ['messaging'],
};

/** These calls tell a service nothing about the customer. */
const HARMLESS = ['disableTracking', 'setConsent', 'requestForegroundPermission'];

/**
 * Reads the recorded calls anew each time, so that `eventually` can repeat the check. Without any
 * record, the service counts as not knowing the customer.
 */
const isCustomerKnownTo = (name: string) =>
  globalThis.serviceCalls?.some(({ service, operation }) => service === name && !HARMLESS.includes(operation));

test.each(Object.entries(SERVICES))(
  'if the customer refuses %s, %j get no data about a visit',
  async (purpose, refused) => {
    // Must come before the start, or services could get data before the refusal is known.
    setSavedConsent({ [purpose]: false });
    const app = await showApp(
      await startApp({
        keys: { PLATFORM_OS: 'ios' },
        signedIn: true,
        restaurant: true,
        before: ({ flags }) => flags.setExperiments(MARKETING_FLAGS),
      }),
    );
    await app.started();
    await act(() => app.add('hearth-classic'));
    await act(() => app.dispatch(app.core.updateUserCurrentGeolocation()));
    await app.navigate('BAG_STACK');
    // Lets pending work finish first, because a forbidden call that comes late would otherwise be
    // missed.
    await app.idle();

    const services = Object.values(SERVICES).flat();
    // Checks both directions. If `personalization` is refused, the result must be exactly
    // `['messaging']`, so the other six services must have received data.
    await eventually(() => expect(services.filter((service) => !isCustomerKnownTo(service))).toEqual(refused));
  },
);

test('when the customer allows the customer-data service, it is told about the earlier sign-in or sign-out', async () => {
  setSavedConsent({ behavioral_advertising: false });
  const app = await showApp(await startApp({ signedIn: true, keys: { MPARTICLE_ENABLED: 'true' } }));
  await app.started();
  expect(callsTo('customerData', 'login')).toEqual([]);

  await act(() => app.core.saveConsent({ purposes: { behavioral_advertising: true } }));
  const customerId = app.read(app.select.user.customerId);
  // One call with one argument: the sign-in is passed on once, not repeated.
  await eventually(() => expect(callsTo('customerData', 'login')).toEqual([[{ customerId }]]));

  // Consent is withdrawn before the sign-out, so the service can hear of it only after the next
  // change of consent.
  await act(() => app.core.saveConsent({ purposes: { behavioral_advertising: false } }));
  await act(() => app.dispatch(app.endpoints.logout.initiate()));
  expect(callsTo('customerData', 'logout')).toEqual([]);
  await act(() => app.core.saveConsent({ purposes: { behavioral_advertising: true } }));
  await eventually(() => expect(callsTo('customerData', 'logout')).toHaveLength(1));
});

test('every service knows who is signed in, and knows nobody after a sign-out', async () => {
  const app = await showApp(
    await startApp({ keys: { PLATFORM_OS: 'ios' }, before: ({ flags }) => flags.setExperiments(MARKETING_FLAGS) }),
  );
  await app.started();
  // Takes the last call of each kind. For `attribution` it reads the second argument, because the
  // first is the metadata's key.
  const toldLast = () => ({
    analytics: callsTo('analytics', 'setUserId').at(-1)?.[0],
    attribution: callsTo('attribution', 'setMetadata').at(-1)?.[1],
    experiments: fieldAt(callsTo('experiments', 'setUser').at(-1)?.[0], 'attributes', 'IDP_CUSTOMER_ID'),
    geofencing: callsTo('geofencing', 'setUserId').at(-1)?.[0],
    geofencingKeys: callsTo('geofencing', 'setMetadata').at(-1)?.[0],
  });

  // The second customer shows that a new id replaces the earlier one after a sign-out.
  for (const email of ['alex@example.com', 'sam@example.com']) {
    await act(() => app.signIn(email));
    const id = app.read(app.select.user.customerId);
    const geofencingKeys = { mParticleCustomerId: id, salesforceContactKey: id };
    const known = { analytics: id, attribution: id, experiments: id, geofencing: id, geofencingKeys };
    await eventually(() => expect(toldLast()).toEqual(known));

    await act(() => app.dispatch(app.endpoints.logout.initiate()));
    // The same "" reaches the services in different forms: `setPropertyEvent` and
    // `setIdInGeofencing` turn it into null, while attribution gets it unchanged.
    const nobody = { analytics: null, attribution: '', experiments: 'Guest', geofencing: null, geofencingKeys: {} };
    await eventually(() => expect(toldLast()).toEqual(nobody));
  }
});
