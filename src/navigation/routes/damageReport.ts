import type { NavigatorScreenParams } from '@react-navigation/native';
import type { IPolicy } from '../../stores';
import type { IDemandType } from './damageOperations';

/** Where the owner of a vehicle or housing policy reports a damage or asks for a service. */
export type DamageReportRoutes = {
  OpenDemands: undefined;
  NewDemand: { selected: IPolicy } | undefined;
  TakeCarPhoto: undefined;
  PhotoSuccess: undefined;
  ExpertiseQuestion: undefined;
  ExpertiseDate: undefined;
  ExpertiseInfo: undefined;
  AutoServiceMap: undefined;
  DemandMap: IServiceRequestParams;
  AutoServiceMapDate: undefined;
  AutoServiceDate: { autoService: IRepairService } | undefined;
  AddFile: IServiceRequest | undefined;
  DamagePhotos: undefined;
  NoReceiptDamageInfo: undefined;
  SpecialRepair: undefined;
  CarDelivery: undefined;
  OperationType: undefined;
  RateCarDeliveryService: undefined;
  SuccessOrFail: undefined;
  MessageSuccessOrFail: IRequestResultParams;
  CarSuccess: undefined;
  RateSuccess: undefined;
  FileCreated: undefined;
  ExpertiseSuccess: undefined;
  VehicleAndHousingProgressStack: NavigatorScreenParams<DamageQuestionRoutes> | undefined;
};

/** The service that the customer asks for, and the number of the policy that carries it. */
interface IServiceRequestParams {
  demand: IDemandType;
  policyNo: string;
}

export type IServiceRequest = IServiceRequestParams & Partial<IVehiclePlace>;

/** Where the vehicle stands, for the services that come to it. */
interface IVehiclePlace {
  address: string;
  /** Latitude and longitude: "41.0123456, 28.9876543". */
  coordinates: string;
}

/** The auto service that the customer makes an appointment with. */
export interface IRepairService {
  name: string;
  isSuperior: boolean;
  /** 0 to 5. */
  stars: number;
  address: string;
}

/** How a request to the insurer went. */
export interface IRequestResultParams {
  success: boolean;
  /** The number that the insurer filed it under. */
  issueId?: string;
  /** Replaces the page's own text after the number. */
  message?: string;
}

/** What the customer is asked about a damage, up to its repair or the payment for it. */
export type DamageQuestionRoutes = {
  DamageDate: undefined;
  WhichWindows: undefined;
  StormOrWind: undefined;
  FallingOrHitting: undefined;
  IsHitDamage: undefined;
  IsBuildingDamaged: Partial<IStuffAnswer & IStuffAndNeighbourAnswers> | undefined;
  IsStuffDamaged: undefined;
  IsNeighbourDamaged: IStuffAnswer | undefined;
  IsInstallationDamaged: undefined;
  AccidentType: undefined;
  DamageFireType: undefined;
  IsRepairComplete: undefined;
  IsThereReceipt: undefined;
  ReceiptInfo: undefined;
  BankAccountInfo: undefined;
  CostOfDamage: undefined;
  DamagedElectronics: undefined;
  ElectronicAge: undefined;
  TrackFileSituation: undefined;
};

/** Whether household goods are damaged. Answers are positions in their question's list. */
interface IStuffAnswer {
  selected: number;
}

export interface IStuffAndNeighbourAnswers {
  /** Whether household goods are damaged, where that was asked. */
  selected1?: number;
  /** Whether the neighbours have a damage, too. */
  selected2: number;
}
