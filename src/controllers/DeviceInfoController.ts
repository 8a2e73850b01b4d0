import { phoneFacts, systemVersion } from '../platform/phoneFacts';

/** The phone as the insurer knows it. */
export interface IDeviceInformation {
  /** Of the storage as it is sold: "128 GB". */
  deviceCapacity: string;
  deviceGeneration: string;
  deviceManufacture: string;
  deviceModel: string;
  deviceUID: string;
}

/** In gigabytes. A phone keeps some of its storage for itself, and tells of a little less. */
const SOLD_CAPACITIES = [8, 16, 32, 64, 128, 256, 512, 1024, 2048, 4096];
const GIGABYTE = 1_000_000_000;

export class DeviceInfoController {
  deviceCapacityGetter(bytes: number): string {
    const capacity = SOLD_CAPACITIES.find((sold) => bytes / GIGABYTE <= sold) ?? 0;
    return `${capacity} GB`;
  }

  /** Whether both are of the same model and capacity. */
  deviceChecker(first: IDeviceInformation, second: IDeviceInformation): boolean {
    return (['deviceCapacity', 'deviceManufacture', 'deviceModel'] as const).every(
      (field) => first[field].toLocaleLowerCase() === second[field].toLocaleLowerCase(),
    );
  }

  getOSVersion(): string {
    return systemVersion;
  }

  async collectDeviceInformation(): Promise<IDeviceInformation> {
    const { brand, modelCode, generation, id, capacity } = phoneFacts;
    return {
      deviceCapacity: this.deviceCapacityGetter(capacity()),
      deviceGeneration: generation,
      deviceManufacture: brand,
      deviceModel: modelCode,
      deviceUID: id,
    };
  }
}
