import type {
  IClaimPayment,
  IClaimPaymentItem,
  IExpertFirm,
  IMissingDocument,
} from '../../services/claim';
import type { IRequestResultParams } from './damageReport';

/** The pages about a claim that open over the home screen. */
export type ClaimPagesRoutes = {
  DetailedDamageFile: { file: INotifiedClaim };
  AutoDamagedFileDetailsMenu: { claimDetails: IClaimAllDetails } | undefined;
  DamageFileDetails: {
    claimDetails: IClaimAllDetails;
    /** The part of the record to show. */
    info: 'claimDetails' | 'expertDetails' | 'claimPaymentDetails' | 'claimAssistanceDetails';
    title: string;
  };
  ReplacementCarDetails: undefined;
  DetailedDamageMissingFile: { file: IMissingDocuments };
  AddMissingFile: { file: IMissingDocument };
  VehicleAssistanceInfo: undefined;
  MessageSuccessOrFail: IRequestResultParams;
};

/** What the insurer still needs to settle a claim. */
interface IMissingDocuments {
  claimNumber: string;
  missingDocumentDtoList: IMissingDocument[];
}

/** The claim that a notification is about. */
export interface INotifiedClaim {
  /** The number of the claim. */
  fileNumber: string;
  /** "OTO" for a car. */
  category?: string;
}

/** All that the insurer has on record about a claim. */
export interface IClaimAllDetails {
  claimNumber: string;
  /** "Kapatıldı" for a closed one. */
  status: string;
  claimDetails?: {
    lossDate?: string;
    lossAddress?: string;
    claimFileCloseReason?: string;
    lineDetails?: IDamageLine[];
  };
  claimExpertServiceDetails?: { expertServiceDetails?: IExpertFirm[] };
  claimExtendedPaymentDetails?: {
    paymentGrandTotalAmount?: string | number;
    claimAllPaymentDetails?: IRecordedPayment[];
  };
  /** The car that replaces the damaged one. */
  claimAssistanceDetails?: {
    statusGroupSummary?: string;
    /** For how many days it is granted. */
    numOfReqDay?: number;
    deliveryDate?: string;
    vehicleReturnDate?: string;
  };
}

export interface IDamageLine {
  reasonOfLoss?: string;
  status?: string;
  estimatedRepairTime?: string;
  /** Lawyers deal with it. */
  legalRelationship?: boolean;
}

export interface IRecordedPayment extends IClaimPayment {
  lossReason?: string;
  payeeRole?: string;
  claimPaymentDetails: IRecordedPaymentItem[];
}

interface IRecordedPaymentItem extends IClaimPaymentItem {
  /** "Ödeme" for what is paid; anything else is held back. */
  paymentDetailType?: string;
}
