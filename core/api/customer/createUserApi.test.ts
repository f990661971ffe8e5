import { EMfaCodeSendAs, EPromotionsOptions } from '../../domain/enums/account';
import { AccountType } from '../../domain/enums/payments';
import { visitSandbox } from '../../testing/visitSandbox';
import { saveToFavoriteLocationAction } from '../favorites/createFavoriteLocationApi';

async function signedIn() {
  const visit = await visitSandbox();
  await visit.signIn();
  return visit;
}

describe('the profile', () => {
  test('is saved whole, with one preferred phone, and without a birth date that was deleted', async () => {
    const { sandbox, endpoints, getState, run } = await signedIn();
    await run(
      endpoints.updateUserInfo.initiate({ payload: { firstName: 'Alexa', phone: '7735550199', birthDate: '' } }),
    );

    const [{ body } = { body: undefined }] = sandbox.requests('PUT /customerInfo');
    const changed = {
      firstName: 'Alexa',
      lastName: 'Rivera',
      phones: [{ number: '(773) 555-0199', isPreferred: true }],
    };
    expect(body).toMatchObject({ ...changed, termsAndConditions: { isAccepted: true } });
    expect(body).not.toHaveProperty('birthDate');
    expect(getState().userData.userDetails).toMatchObject({ ...changed, email: 'alex@example.com' });
    expect(getState().userData.userDetails.birthDate).toBeUndefined();
  });

  test('keeps what another device has changed', async () => {
    const { sandbox, endpoints, getState, run } = await signedIn();
    const { EMAIL, SMS } = EPromotionsOptions;
    const elsewhere = {
      lastName: 'Stone',
      phones: [{ number: '(773) 555-0123', isPreferred: true }],
      preferences: { postalCode: '60601', marketing: [{ type: EMAIL }, { type: SMS }] },
    };
    sandbox.profiles.change('MERVOS', 'alex@example.com', elsewhere);

    await run(endpoints.updateUserInfo.initiate({ payload: { firstName: 'Alexa' } }));
    await run(endpoints.updateUserInfo.initiate({ payload: { marketing: { [EMAIL]: false } } }));

    const all = { ...elsewhere, firstName: 'Alexa', preferences: { postalCode: '60601', marketing: [{ type: SMS }] } };
    expect(sandbox.requests('PUT /customerInfo').at(-1)?.body).toMatchObject(all);
    expect(getState().userData.userDetails).toMatchObject(all);
  });

  test('of a new member can be saved, although most fields are missing', async () => {
    const { sandbox, endpoints, run, signIn } = await visitSandbox();
    await signIn('sam@example.com');
    sandbox.faults.add('GET /retrieveCustomerinfo', { nullMember: 'preferences' });
    await run(endpoints.updateUserInfo.initiate({ payload: { phone: '7735550199' } }));
    expect(sandbox.requests('PUT /customerInfo')).toMatchObject([{ status: 200, body: { preferences: {} } }]);
  });

  test('does not get old values back from a response that arrives after a save', async () => {
    const { sandbox, dispatch, endpoints, getState, run, until } = await signedIn();
    const body = await run(endpoints.getUserInfo.initiate());
    sandbox.faults.add('GET /retrieveCustomerinfo', { isHeld: true, status: 200, body });
    const reading = dispatch(endpoints.getUserInfo.initiate(undefined, { forceRefetch: true }));
    await until(() => sandbox.faults.heldCount());
    await run(endpoints.updateUserInfo.initiate({ payload: { firstName: 'Alexa' } }));

    sandbox.faults.release();
    expect((await reading).data?.firstName).toBe('Alexa');
    expect(getState().userData.userDetails.firstName).toBe('Alexa');
  });

  test('is loaded before it is saved, so that birthday and preferences aren’t lost', async () => {
    const { sandbox, dispatch, endpoints, run } = await visitSandbox();
    sandbox.faults.add('GET /retrieveCustomerinfo', { status: 404, times: 2 });
    await dispatch(endpoints.getAuth.initiate(undefined));
    const save = endpoints.updateUserInfo.initiate({ payload: { firstName: 'Alexa' } });

    expect((await dispatch(save)).error).toMatchObject({ status: 404 });
    expect(sandbox.requests('PUT /customerInfo')).toEqual([]);

    await run(save);
    expect(sandbox.requests('PUT /customerInfo')).toMatchObject([
      { body: { firstName: 'Alexa', birthDate: expect.any(String), preferences: { postalCode: expect.any(String) } } },
    ]);
  });

  test('gets the uploaded picture, and stays unchanged if the upload fails', async () => {
    const { sandbox, dispatch, endpoints, getState } = await signedIn();
    const uri = sandbox.catalog.picture('icon', '🍔');
    const upload = () => dispatch(endpoints.uploadProfileAvatar.initiate({ payload: { uri } }));
    const bytesAt = async (address = '') => (await sandboxFetch(address)).arrayBuffer().then(Buffer.from);

    await upload().unwrap();
    expect((await bytesAt(getState().userData.userDetails.profileAvatarUrl)).equals(await bytesAt(uri))).toBe(true);

    sandbox.faults.add('POST /customer/account/avatar', { status: 400 });
    expect((await upload()).error).toMatchObject({ status: 400 });
    expect(sandbox.requests('PUT /customerInfo')).toHaveLength(1);
  });

  test('distinguishes a name that couldn’t be checked from a rejected one', async () => {
    const { sandbox, endpoints, run } = await signedIn();
    const check = () => run(endpoints.postNameProfanityValidation.initiate('Renée'));

    expect(await check()).toBe(true);
    sandbox.faults.add('POST /customer/account/customerNameValidation', { breakOff: 'before' });
    await expect(check()).rejects.toMatchObject({ status: 'FETCH_ERROR' });
    expect(
      new Set(sandbox.requests('POST /customer/account/customerName').map(({ body }) => JSON.stringify(body))).size,
    ).toBe(2);
  });

  test('calls `onSuccess` only after the right one-time code', async () => {
    const { sandbox, dispatch, endpoints, settled } = await signedIn();
    const phoneNumber = { countryCode: '1', number: '7735550199' };
    const onSuccess = jest.fn();
    sandbox.oneTimeCodes.send(phoneNumber.number);

    for (const [otp, calls] of [
      ['wrong', 0],
      [sandbox.oneTimeCodes.sentTo(phoneNumber.number) ?? '', 1],
    ] as const) {
      await dispatch(endpoints.mfaVerifyOtp.initiate({ payload: { phoneNumber, otp }, meta: { onSuccess } }));
      await settled();
      expect(onSuccess).toHaveBeenCalledTimes(calls);
    }
  });
});

describe('rewards', () => {
  test.each([
    ['a customer', true, 'false', '/customer/account/rewards?brandId=MERVOS&status=ALL&migrationFlagNobixOMS=false'],
    ['a guest', false, 'false', '/customer/account/rewards?brandId=MERVOS&migrationFlagNobixOMS=false'],
    [
      'a guest of the newer order system',
      false,
      'true',
      '/guest/rewards?brandId=MERVOS&sellingChannel=WEBOA&status=OPEN&migrationFlagNobixOMS=true',
    ],
  ])('of %s are requested', async (_, isSignedIn, _value, url) => {
    const { sandbox, dispatch, endpoints, slices, run, signIn } = await visitSandbox();
    if (isSignedIn) await signIn();
    dispatch(slices.remoteConfig.actions.setRemoteConfig({ newOMSMigrationFlagEnabled: { _value } }));

    expect((await run(endpoints.getUserRewards.initiate()))?.offers).toEqual(expect.any(Array));
    expect(sandbox.requests().at(-1)?.url).toBe(`/api${url}`);
  });

  test('are loaded again if the customer selects another restaurant during the request', async () => {
    const { sandbox, dispatch, endpoints, enter, until } = await signedIn();
    const route = 'GET /customer/account/rewards';
    await enter('1001');
    sandbox.faults.add(route, { isHeld: true });
    const read = dispatch(endpoints.getUserRewards.initiate());
    await until(() => sandbox.requests(route).length);

    await enter('1003');
    sandbox.faults.release();
    await read;
    expect(sandbox.requests(route).map(({ url }) => url.slice(-4))).toEqual(['1001', '1003']);
  });

  test('change only for an activated offer and a returned certificate', async () => {
    const { sandbox, endpoints, getState, run } = await signedIn();
    const offers = [
      { id: 'a', status: 'INACTIVE' },
      { id: 'b', status: 'INACTIVE' },
    ];
    const certificates = [
      { number: '1', status: 'ACTIVE' },
      { number: '2', status: 'ACTIVE' },
    ];
    sandbox.faults.add('', { status: 200, body: { offers, certificates }, times: 3 });
    await run(endpoints.getUserRewards.initiate());
    await run(endpoints.patchActivateOffer.initiate({ offerId: 'b' }));
    await run(endpoints.returnCertificate.initiate('1'));

    expect(getState().userData.userRewards.yourRewards).toEqual({
      offers: [offers[0], { id: 'b', status: 'ACTIVE' }],
      certificates: [{ number: '1', status: 'PENDING_CANCELLATION' }, certificates[1]],
    });
  });

  test('that are bought from the catalog are marked as bought in each of their categories', async () => {
    const { sandbox, endpoints, run } = await signedIn();
    const [fries, shake] = [{ code: 'fries' }, { code: 'shake', certificateNumber: '1' }];
    sandbox.faults.add('GET', {
      status: 200,
      body: { certificatesByCategory: { sides: { certificates: [fries, shake] }, 2: { certificates: [fries] } } },
    });
    sandbox.faults.add('POST', { status: 200, body: { certificateNumber: '9', rewardCode: 'my-fries' } });
    await run(endpoints.getRewardsCatalog.initiate(undefined));

    const bought = { code: 'my-fries', certificateNumber: '9', status: 'CERT_ACTIVE' };
    expect(await run(endpoints.purchaseCertificate.initiate({ payload: { rewardCode: 'fries' } }))).toEqual({
      rewardsCertificates: [{ certificates: [bought] }, { certificates: [bought, shake] }],
    });
  });
});

test('calls that spend points, send a message or save a card are never retried', async () => {
  const { sandbox, dispatch, endpoints } = await signedIn();
  const before = sandbox.requests().length;
  sandbox.faults.add('POST', { status: 500, times: 99 });
  const phoneNumber = { countryCode: '1', number: '7735550199' };

  const results = await Promise.all([
    dispatch(endpoints.purchaseCertificate.initiate({ payload: { rewardCode: 'fries' } })),
    dispatch(endpoints.postReceiptClaimNumber.initiate({ claimNumber: '1' })),
    dispatch(endpoints.mfaSendOtp.initiate({ customer: {}, phoneNumber, type: EMfaCodeSendAs.SMS })),
    dispatch(endpoints.addCard.initiate({ payload: {} })),
    dispatch(endpoints.addCardFiServ.initiate({ payload: { account: { accountType: AccountType.CARD } } })),
    dispatch(endpoints.reloadGiftCard.initiate({ payments: [], giftCard: { number: '1' }, shownBalance: 0 })),
  ]);
  const sent = sandbox.requests().slice(before);
  expect(sent.filter(({ route }) => route.startsWith('POST'))).toHaveLength(results.length);
});

test('the error of a rejected favorite has the back end’s reason', async () => {
  const { sandbox, dispatch, endpoints, actions, settled } = await signedIn();
  const save = (id: string) => dispatch(endpoints.saveFavoriteLocation.initiate({ location: { id } }));
  await save('1001').unwrap();
  const body = { data: [{ code: 'TOO_MANY_FAVORITES' }] };
  sandbox.faults.add('POST', { status: 400, body });

  expect((await save('1003')).error).toMatchObject({
    defaultLocationId: '1003',
    errorCode: 'TOO_MANY_FAVORITES',
    status: 400,
  });
  await settled();
  expect(actions.filter(saveToFavoriteLocationAction.match)).toHaveLength(1);
});
