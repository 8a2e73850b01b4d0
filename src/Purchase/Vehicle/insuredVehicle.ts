/*
 * Turns a stored vehicle into the part of a proposal request that describes the vehicle and its
 * owner. The plate is handed in by the caller, while the owner's contact number is read from the
 * buyer of the given area at the moment of the call.
 */
import { dayForInsurer } from '../../dayjs';
import type { IInsuredVehicle, IVehicleReferences } from '../../services/vehicle';
import { buyer, type IPolicyAssetDetails } from '../../stores';
import type { Area } from '../../stores/areas';

/** The use of a vehicle about which nothing is known: private. */
const DEFAULT_PURPOSE = '1000001';

/** A vehicle and its owner, as every request for a proposal names them. */
export const insuredVehicle = (
  area: Area,
  vehicle: IPolicyAssetDetails,
  plate: Pick<IInsuredVehicle, 'plateCityCode' | 'plateNumber'>,
): IInsuredVehicle => ({
  ...vehicleReferences(vehicle),
  ...plate,
  externalContactNumber: buyer(area).externalContactNumber,
  purposeofUsageVORef: purposeOf(vehicle),
  modelYear: vehicle.modelYear,
  motorNumber: vehicle.motorNumber,
  vinNumber: vehicle.vinNumber,
  ownershipDocumentDate: dayForInsurer(vehicle.ownershipDocumentDate),
});

/**
 * Only the codes go out, not the display names. Nothing is checked here, so an empty code passes
 * unchanged.
 */
export const vehicleReferences = (vehicle: IPolicyAssetDetails): IVehicleReferences => ({
  makeVORef: vehicle.make.extCode,
  mainVehicleTypeVORef: vehicle.mainVehicleType.extCode,
  vehicleTypeVORef: vehicle.vehicleType.extCode,
  mainModelVORef: vehicle.mainModel.extCode,
  modelVORef: vehicle.model.extCode,
});

/**
 * An unknown use is kept as an empty code, not as undefined, so the fallback needs || where ??
 * would let '' through.
 */
export const purposeOf = ({ purposeOfUsage }: IPolicyAssetDetails) =>
  purposeOfUsage.extCode || DEFAULT_PURPOSE;
