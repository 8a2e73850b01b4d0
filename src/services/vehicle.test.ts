import { fakeNetwork } from '../testing/fakeNetwork';
import { cancelPolicyOfSoldCar, getSoldCarInfo, getVehicleMakeDetails } from './vehicle';

test('a cancelled policy counts as cancelled even when the answer is empty', async () => {
  global.fetch = jest.fn(async () => new Response('', { status: 200 }));
  const policy = { policyNumber: '1', renewalNumber: '0' };

  await expect(cancelPolicyOfSoldCar(policy)).resolves.toBe('');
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
  await expect(ask({ makeList: null, modelList: [] })).resolves.toEqual([]);
  await expect(ask({ makeList: null })).rejects.toMatchObject({ status: 200 });
});
