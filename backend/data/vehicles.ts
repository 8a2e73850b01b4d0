import type { IPolicyAssetDetailsResponse } from '../../src/services/vehicle.ts';
import type { IReferencePolicy } from '../../src/stores/vehicle.ts';
import { refuse } from '../refusal.ts';
import { inDays, today, written } from './dates.ts';
import { pick } from './pick.ts';
import { runningPolicyOfVehicle } from './policies.ts';
import { clio, corolla, egea, type VehicleModel, vehicleModels } from './vehicleModels.ts';

const knownVehicles: Record<string, { model: VehicleModel; age: number }> = {
  '34AYS186': { model: corolla, age: 5 },
  '34KRT35': { model: egea, age: 2 },
  '35DNZ72': { model: clio, age: 9 },
};

interface Plate {
  plateCityCode: string;
  plateNumber: string;
}

/**
 * What the registries know of a vehicle. Every plate has one, made up unless it is a sample
 * customer's, but for those that begin with "YOK": with them a vehicle is typed in by hand.
 */
export function vehicleWithPlate(
  { plateCityCode, plateNumber }: Plate,
  productType: string,
): IPolicyAssetDetailsResponse {
  if (plateNumber.startsWith('YOK')) {
    refuse('Araç bilgilerinize ulaşılamadı. Lütfen bilgilerinizi giriniz.', {
      exceptionCode: 'GD3000572',
    });
  }
  const plate = plateCityCode + plateNumber;
  const { model, age } = knownVehicles[plate] ?? {
    model: pick(vehicleModels, plate),
    age: pick([1, 3, 4, 7, 11], plate),
  };
  const registered = today().subtract(age, 'year').subtract(40, 'day');
  const { price, ...technicalDetails } = model;
  return {
    referencePolicy: currentPolicy({ plateCityCode, plateNumber }, productType),
    vehicleDetails: {
      modelYear: registered.year(),
      motorNumber: `M${serialNumber(plate, 8)}`,
      vinNumber: `NMT${serialNumber(plate, 14)}`,
    },
    vehicleTechnicalDetails: {
      ...technicalDetails,
      purposeOfUsage: { extCode: '1000001', value: 'HUSUSİ' },
      ownershipDocumentDate: written(registered),
      standingPassengers: false,
      transportationFlag: false,
      vehicleAmount: Math.round(price * 0.93 ** age),
    },
    vehicleRegistryDetails: { registrationDate: registered.format('DD/MM/YYYY') },
  };
}

/** Ours, or one of another insurer that ends soon. */
function currentPolicy(plate: Plate, productType: string): IReferencePolicy {
  const ours = runningPolicyOfVehicle(plate, productType)?.record;
  return {
    policyNumber: ours?.policyNumber ?? serialNumber(plate.plateNumber, 9),
    renewalNumber: ours?.renewalNumber ?? '0',
    policyEndDate: ours?.endDate ?? written(inDays(12)),
    agencyCode: ours?.agentNumber.slice(0, -4) ?? '',
    subAgencyCode: '',
    insuranceCompanyCode: ours ? '007' : '045',
    currentBm: '6',
    previousBm: '5',
    delaySurcharge: '0',
    percentageOfSurcharge: '-30',
  };
}

const serialNumber = (plate: string, length: number) =>
  Array.from({ length }, (_, place) => pick([1, 7, 3, 9, 0, 4, 8, 2, 5, 6], plate + place)).join(
    '',
  );
