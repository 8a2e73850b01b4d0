/*
 * Checks how raw storage sizes are rounded up to sold capacities and which fields decide that two
 * phones match.
 */
import { DeviceInfoController, type IDeviceInformation } from './DeviceInfoController';

const controller = new DeviceInfoController();

// A size exactly on a step stays there, and one byte more moves up. Past 4096 GB, or with `NaN`,
// no step fits and the result is 0.
test.each([
  [0, '8 GB'],
  [8_000_000_000, '8 GB'],
  [8_000_000_001, '16 GB'],
  [118_000_000_000, '128 GB'],
  [4_096_000_000_001, '0 GB'],
  [Number.NaN, '0 GB'],
])('%d bytes are sold as %s', (bytes, capacity) => {
  expect(controller.deviceCapacityGetter(bytes)).toBe(capacity);
});

test('two phones are alike in maker, model and capacity, however these are written', () => {
  const phone: IDeviceInformation = {
    deviceCapacity: '128 GB',
    deviceGeneration: 'one',
    deviceManufacture: 'Samsung',
    deviceModel: 'SM-A546E',
    deviceUID: '1',
  };
  // Generation and UID differ but aren't compared.
  const other = { ...phone, deviceGeneration: 'two', deviceUID: '2', deviceModel: 'sm-a546e' };
  expect(controller.deviceChecker(phone, other)).toBe(true);
  expect(controller.deviceChecker(phone, { ...other, deviceCapacity: '256 GB' })).toBe(false);
});
