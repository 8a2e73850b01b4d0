/*
 * Reads the facts of the device through one shared controller and passes them to the stores of the
 * given area: the raw facts for requests, a readable name for the bill.
 */
import { DeviceInfoController } from '../../controllers/DeviceInfoController';
import { phoneFacts } from '../../platform/phoneFacts';
import { getMobileDeviceInfo, type IListedDevice } from '../../services/phone';
import { usePayment, useTempPhoneStore } from '../../stores';
import type { Area } from '../../stores/areas';

const controller = new DeviceInfoController();

/** Keeps for the insurer's requests on which phone the app runs. */
export async function describePhone(area: Area) {
  const { setDeviceInfo } = useTempPhoneStore.in(area);
  // The generation is split off, so it reaches neither the store nor the caller.
  const { deviceGeneration, ...deviceInfo } = await controller.collectDeviceInformation();
  setDeviceInfo(deviceInfo);
  return deviceInfo;
}

/** What customers call the model of this phone, which also stands on the bill. */
export async function getDeviceModelFromService(area: Area) {
  const { setPaymentCardPackageTitle } = usePayment.in(area);
  const { deviceManufacture, deviceModel, deviceCapacity } =
    await controller.collectDeviceInformation();
  // A failed request counts like an unlisted phone.
  const listed = await findModel(deviceManufacture, deviceModel).catch(() => undefined);
  // With || an empty extCode falls back, too.
  const label = listed?.extCode || phoneFacts.modelName;
  setPaymentCardPackageTitle(` ${label}, ${deviceCapacity}`);
  return { label };
}

/**
 * Asks twice: without ids for the makers, then with the maker's id for his models.
 */
async function findModel(brand: string, modelCode: string) {
  const makers = await getMobileDeviceInfo({ deviceModelId: '', manufacId: '' });
  const manufacId = makers.find(isCalled(brand))?.id;
  const models = await getMobileDeviceInfo({ deviceModelId: '', manufacId });
  return models.find(isCalled(modelCode));
}

const isCalled = (name: string) => {
  // In Turkish "I" becomes "ı", so both sides need the same locale.
  const wanted = name.toLocaleLowerCase('tr');
  return ({ value }: IListedDevice) => value.toLocaleLowerCase('tr') === wanted;
};
