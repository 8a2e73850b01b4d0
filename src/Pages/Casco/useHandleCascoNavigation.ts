/*
 * Leads a customer from a chosen vehicle to the ChoosePolicy screen, with the credit bureau step
 * in between when it applies. handleVehicleValue comes first and decides whether the score page is
 * shown; getKKBScore and getKKBOtpScore carry on from the customer's answer and code. The ways
 * that end in proposals meet in createProp, which writes them to the area's temporary casco store
 * before it navigates. The covers that can be added are looked up on the side and reach the same
 * store by themselves.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { fireBaseController } from '../../controllers/fireBaseController';
import { AlertController } from '../../controllers/overlayControllers';
import { done, heard } from '../../navigation/heard';
import type { CascoRoutes } from '../../navigation/routes/casco';
import { cascoKinds, products } from '../../products';
import {
  createCascoProposal,
  createCascoProposals,
  getKKBFindeksScore,
  getPolicyCoverDetails,
  saveKKBFindeksScoreLog,
} from '../../services/casco';
import { refusal } from '../../services/client/backend.types';
import { unchanged } from '../../services/client/lateAnswers';
import { tellFailure } from '../../services/client/tellFailure';
import {
  buyer,
  type IAgency,
  type InsurerKey,
  type IPolicyAssetDetails,
  useInsurance,
  useTempCascoStore,
} from '../../stores';
import { type Area, awaited, useArea } from '../../stores/areas';
import { coverRequest, noClaimsRecord, proposalRequest, scoreRequest } from './cascoRequests';
import {
  GLASS_DAMAGE_COVER,
  INCREASED_FINANCIAL_RESPONSIBILITY_COVER,
  LIMITLES_COVER,
} from './constants';
import { hasInsurableValue } from './hasInsurableValue';
import { isPartnerMember } from './partnerMember';

/** The customer's answers to whether the credit bureau may be asked about him. */
export const YES = 0;
/**
 * YES is 0 and NO is 1, so an answer has to be compared with ===. A test for truthiness would take
 * YES for a refusal.
 */
export const NO = 1;

/**
 * The one exception code that getKKBOtpScore answers with a question to the customer. Other
 * failures go to tellFailure.
 */
const CODE_NOT_CONFIRMED = 'GD61349038';

/**
 * The way from a vehicle, and the agency that sells, to the proposals for it. It leads past the
 * credit bureau.
 */
export function useHandleCascoNavigation() {
  const area = useArea();
  const { navigate } = useNavigation<NavigationProp<CascoRoutes>>();

  const createProp = async (vehicle: IPolicyAssetDetails, agency: IAgency) => {
    // A falsy result ends the way here, with nothing stored and no screen opened. An empty list is
    // truthy, so it would still be stored and shown.
    const proposals = await heard(() => createProposals(area, vehicle, agency));
    if (!proposals) return;
    // Stored before the navigation, so that the proposals and their agency are in place when
    // ChoosePolicy opens.
    useTempCascoStore.setIn(area, { proposals, selectedAgencyNumber: agency.agencyNumber });
    navigate('ChoosePolicy', { policyDetail: [vehicle] });
  };

  const createWithoutScore = (vehicle: IPolicyAssetDetails, agency: IAgency) =>
    // Whoever is led elsewhere finds the covers, too, when he comes back.
    awaited(() => {
      // Not awaited, so a slow answer about covers does not hold back the proposals. A failed
      // request becomes an empty list in there and does not reject here.
      findCoversToAdd(area, vehicle, agency);
      return createProp(vehicle, agency);
    });

  const handleVehicleValue = async (
    vehicle: IPolicyAssetDetails,
    agency: IAgency,
    skipsScore = false,
  ) => {
    // Has to be settled before the store is touched: without an insurable value the flags below
    // keep their state and no screen is opened from here.
    if (!(await hasInsurableValue(area, vehicle))) return;
    // They are asked for anew: the customer may have gone back and changed the vehicle.
    useTempCascoStore.setIn(area, {
      isValidGlassDamageCover: false,
      isValidIncreasedFinancialResponsibility: false,
    });
    // Buyers of the usage-based casco pass over the score page even when skipsScore is left at
    // false.
    if (skipsScore || buysUsageBased(area)) await createWithoutScore(vehicle, agency);
    else navigate('KKBScorePage', { policyDetail: vehicle, selectedAgency: agency });
  };

  const getKKBScore = async (
    answer: typeof YES | typeof NO,
    vehicle: IPolicyAssetDetails,
    agency: IAgency,
  ) => {
    // The log entry is sent without waiting for it, and the proposals are then made as if no score
    // had been asked for.
    if (answer === NO) {
      logDecline(area, vehicle, agency);
      return createWithoutScore(vehicle, agency);
    }
    const code = await heard(() => askForCode(area, vehicle, agency));
    // A failed request for a code does not end here, because askForCode turns it into an object
    // without a requestId. That object is truthy and reaches the check below.
    if (!code) return;
    const { requestId } = code;
    // No requestId means there is no code to type in, so the OTP screen is left out and the
    // proposals are made at once.
    if (!requestId) return createProp(vehicle, agency);
    navigate('KKBScoreOtp', { policyDetail: vehicle, selectedAgency: agency, requestId });
  };

  const getKKBOtpScore = async (
    vehicle: IPolicyAssetDetails,
    agency: IAgency,
    requestId: InsurerKey,
    code: string,
  ) => {
    const isConfirmed = await done(
      () =>
        getKKBFindeksScore({
          _getKKBFindeksScoreRequest: scoreRequest(area, vehicle, { requestId, pinVerify: code }),
          agencyCode: agencyOf(vehicle, agency),
        }),
      {
        onFailure: (failure) => {
          // Only a code that was not confirmed leaves the choice to go on. The alert then takes
          // over, and its "Evet" calls createProp itself.
          const isRefused = refusal(failure).exceptionCode === CODE_NOT_CONFIRMED;
          if (isRefused) offerToGoOnWithoutCode(vehicle, agency);
          else tellFailure(failure);
        },
      },
    );
    if (isConfirmed) await createProp(vehicle, agency);
  };

  const offerToGoOnWithoutCode = (vehicle: IPolicyAssetDetails, agency: IAgency) =>
    new AlertController().warning(
      'Uyarı',
      'Girdiğiniz doğrulama kodu Findeks tarafında doğrulanamamıştır. Doğrulama kodu girmeden devam etmek istiyor musunuz?',
      [
        { label: 'Evet', action: () => createProp(vehicle, agency) },
        {
          label: 'Hayır',
          // Back to the question about the score, from where a new code can be requested. The old
          // requestId is not passed along.
          action: () => navigate('KKBScorePage', { policyDetail: vehicle, selectedAgency: agency }),
        },
      ],
    );

  return { handleVehicleValue, getKKBScore, getKKBOtpScore, createProp };
}

export const buysUsageBased = (area: Area) =>
  useInsurance.in(area).product.extCode === products.tarvoCasco.extCode;

/** Partners' members and buyers of the usage-based casco get one package. Everybody else chooses. */
function kindOfCasco(area: Area) {
  // Checked before the membership: a partner's member who buys the usage-based casco gets package
  // 5, not 4.
  if (buysUsageBased(area))
    return { policyType: String(products.tarvoCasco.extCode), packageType: 5 } as const;
  return isPartnerMember(area)
    ? ({ policyType: cascoKinds.partner, packageType: 4 } as const)
    : ({ policyType: cascoKinds.standard, packageType: 0 } as const);
}

async function createProposals(area: Area, vehicle: IPolicyAssetDetails, agency: IAgency) {
  const { packageType } = kindOfCasco(area);
  const request = {
    _CreateProposalsRequest: proposalRequest(area, vehicle, {
      packageType,
      ...noClaimsRecord(area),
    }),
    agencyCode: agency.agencyNumber,
  };
  // Only package 0 asks for several proposals. Packages 4 and 5 bring a single one, wrapped in an
  // array so that createProp stores a list in either case.
  return packageType === 0 ? createCascoProposals(request) : [await createCascoProposal(request)];
}

/** The agency of the last policy knows the vehicle. */
const agencyOf = (vehicle: IPolicyAssetDetails, chosen: IAgency) =>
  vehicle.agencyCode || chosen.agencyNumber;

/** Tells the store which covers can be added to the proposals, which do not wait for it. */
async function findCoversToAdd(area: Area, vehicle: IPolicyAssetDetails, agency: IAgency) {
  // Has to be set up before the request, since it compares the purchase at this moment with the
  // one in the store when the answer arrives.
  const isSamePurchase = unchanged(() => useTempCascoStore.in(area).processTypeInfo);
  const covers = await getPolicyCoverDetails({
    _getPolicyCoverDetailsRequest: coverRequest(area, vehicle, kindOfCasco(area).policyType),
    agencyCode: agencyOf(vehicle, agency),
  })
    // Then nothing is offered but the packages themselves.
    .catch(() => []);
  // A late answer belongs to the former vehicle. Without this check its covers would be offered
  // for the purchase that has taken its place.
  if (!isSamePurchase()) return;

  const { setGlassDamageCoverValidity, setIncreasedFinancialResponsibilityCoverValidity } =
    useTempCascoStore.in(area);
  // The flags are only ever raised here. handleVehicleValue lowers them beforehand, or a cover
  // found for an earlier vehicle would stay on offer.
  for (const { coverExtCode, coverType, coverInsuranceAmount } of covers) {
    if (coverExtCode.extCode === GLASS_DAMAGE_COVER && coverType === '2') {
      setGlassDamageCoverValidity(true);
    }
    // The cover alone is not enough: it counts only when its amount equals LIMITLES_COVER.
    if (
      coverExtCode.extCode === INCREASED_FINANCIAL_RESPONSIBILITY_COVER &&
      coverInsuranceAmount === LIMITLES_COVER
    ) {
      setIncreasedFinancialResponsibilityCoverValidity(true);
    }
  }
}

/** Has the credit bureau send a code. Without one, the purchase goes on at the usual price. */
async function askForCode(area: Area, vehicle: IPolicyAssetDetails, agency: IAgency) {
  try {
    const code = await getKKBFindeksScore({
      _getKKBFindeksScoreRequest: scoreRequest(area, vehicle),
      agencyCode: agencyOf(vehicle, agency),
    });
    const { name } = useInsurance.in(area).product;
    fireBaseController().logEvents('kkb_score', { policy_name: name });
    return code;
  } catch {
    // An object and not undefined, because getKKBScore stops at a falsy result but goes on to the
    // proposals when only the requestId is absent.
    return { requestId: undefined };
  }
}

/**
 * getKKBScore does not await this promise, so the catch at its end also keeps a failed entry from
 * becoming an unhandled rejection.
 */
const logDecline = (area: Area, vehicle: IPolicyAssetDetails, agency: IAgency) =>
  saveKKBFindeksScoreLog({
    _saveKKBFindeksScoreLogRequest: {
      externalContactNumber: buyer(area).externalContactNumber,
      policyTypeExtCode: cascoKinds.standard,
    },
    agencyCode: agencyOf(vehicle, agency),
  })
    // The proposals do not depend on it.
    .catch(() => undefined);
