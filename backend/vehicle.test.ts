/*
 * Checks that the sample cars agree with the lists for choosing a car by hand, and that a wrong
 * document finds no car. The look-up by plate supplies the codes with which the lists are then
 * asked for.
 */
import { knownVehicles } from './data/vehicles.ts';
import { server } from './server.ts';

async function ask(path: string, body: object) {
  const answer = await server.request(`/vehicle/${path}`, {
    method: 'POST',
    headers: {
      'content-type': 'application/json',
      'agency-code': '10040',
      'sales-channel': '2000010',
    },
    body: JSON.stringify(body),
  });
  return answer.json();
}

/**
 * The first two characters are the city code: 34AYS186 is sent as 34 and AYS186.
 */
const lookUp = (plate: string, asbisRefNo = '') =>
  ask('getPolicyAssetDetails', {
    externalContactNumber: '1',
    plateCityCode: plate.slice(0, 2),
    plateNumber: plate.slice(2),
    policyType: 701,
    productType: '1000032',
    registrySerialCode: '',
    registrySerialNumber: '',
    asbisRefNo,
  });

test.each(Object.keys(knownVehicles))('the car %s can be chosen by hand, too', async (plate) => {
  const found = await lookUp(plate, knownVehicles[plate]?.registration);
  const { make, mainVehicleType, vehicleType, mainModel, model } = found.vehicleTechnicalDetails;
  const { mainModelList, modelList } = await ask('getVehicleMakeDetails', {
    modelYear: found.vehicleDetails.modelYear,
    makeExtCode: make.extCode,
    mainVehicleTypeExtCode: mainVehicleType.extCode,
    vehicleTypeExtCode: vehicleType.extCode,
    mainModelExtCode: mainModel?.extCode ?? '',
    productTypeId: 1000032,
  });
  // A car without a model cannot be looked for in the list, so it is enough that there are main
  // models to choose from.
  if (model) expect(modelList).toContainEqual(model);
  else expect(mainModelList).not.toEqual([]);
});

test('a car is not found with the document of another one', async () => {
  // The refusal writes a line to the terminal; this keeps it out of the test output.
  jest.spyOn(process.stdout, 'write').mockReturnValue(true);
  expect((await lookUp('34AYS186', 'ab203535')).exceptionMsg).toMatch('Ruhsat');
});
