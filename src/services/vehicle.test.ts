/*
 * Pins down how the vehicle service reads sparse answers: which still succeed, which fail, and
 * what is kept unparsed. The network is replaced in each test, so the outcome rests on the service
 * and its schemas.
 */
import { fakeNetwork } from '../testing/fakeNetwork';
import {
  cancelPolicyOfSoldCar,
  getPolicyAssetDetails,
  getSoldCarInfo,
  getVehicleMakeDetails,
} from './vehicle';

test('a cancelled policy counts as cancelled even when the answer is empty', async () => {
  global.fetch = jest.fn(async () => new Response('', { status: 200 }));
  const policy = { policyNumber: '1', renewalNumber: '0' };

  await expect(cancelPolicyOfSoldCar(policy)).resolves.toBe('');
  // The same empty body fails here, because the sale date and the premium are required. The error
  // carries status 200: the request succeeded, its content did not.
  await expect(getSoldCarInfo(policy)).rejects.toMatchObject({ status: 200 });
});

test('an answer without a list does not mean that there are no vehicles', async () => {
  const ask = (answer: object) => {
    fakeNetwork({ '/vehicle/getVehicleMakeDetails': answer });
    return getVehicleMakeDetails({
      modelYear: 2020,
      makeExtCode: '',
      mainVehicleTypeExtCode: '',
      vehicleTypeExtCode: '',
      mainModelExtCode: '',
      productTypeId: 1000031,
    });
  };
  // One real list is enough, even an empty one; the null beside it is skipped. With null alone,
  // the answer fails.
  await expect(ask({ makeList: null, modelList: [] })).resolves.toEqual([]);
  await expect(ask({ makeList: null })).rejects.toMatchObject({ status: 200 });
});

test('a no-claims record is kept as it has come, beside what is read of it', async () => {
  const asItCame = {
    policyNumber: 315,
    previousBm: null,
    currentBm: 6,
    policyEndDate: '2030-01-31',
  };
  fakeNetwork({ '/vehicle/getPolicyAssetDetails': { referencePolicy: asItCame } });
  const { referencePolicy } = await getPolicyAssetDetails({
    _getPolicyAssetDetailsRequest: {
      externalContactNumber: '',
      plateCityCode: '34',
      plateNumber: 'AB1',
      policyType: '410',
      productType: '1000031',
      registrySerialCode: '',
      registrySerialNumber: '',
      asbisRefNo: '',
    },
  });
  // The number 315 becomes text, the day is reordered and absent codes become empty, while
  // `asItCame` keeps the original values, including the null.
  expect(referencePolicy).toEqual({
    policyNumber: '315',
    policyEndDate: '31-01-2030',
    agencyCode: '',
    insuranceCompanyCode: '',
    asItCame,
  });
});
