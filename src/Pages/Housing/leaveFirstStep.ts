/*
 * Takes the answers of the first step, resets the stores of the area, asks the insurer for what
 * the chosen process needs and opens the matching screen. The work is split in two:
 * prepareNextStep makes the request and returns a function, and that function writes the answer to
 * the store and navigates. New policies and earthquake renewals need estimated sums, while a
 * housing renewal fetches the policy itself or goes the modular way.
 */
import { heard } from '../../navigation/heard';
import { MODULAR_HOUSING } from '../../products';
import { branchCode } from '../../services/agencyAndChannel';
import {
  getEstimatedGrossPrice,
  type IHomeToRenew,
  residanceGetPolicy,
} from '../../services/house';
import {
  type IHousingQuote,
  useDaskStore,
  useHousingAndDaskStore,
  useHousingStore,
  usePolicies,
} from '../../stores';
import type { Area } from '../../stores/areas';
import {
  DASK_RENEWAL,
  HOUSING_RENEWAL,
  type HomeFields,
  isNewPolicy,
  NEW_HOUSING,
} from './homeFields';
import type { HomeNavigation } from './homeNavigation';
import { renewModularHousing } from './renewModularHousing';

/** Finds out what comes after the first step, and has it ready when that opens. */
export async function leaveFirstStep(area: Area, fields: HomeFields, navigation: HomeNavigation) {
  // Comes before the request, because homeToRenew later lays the insurer's answer over what is
  // entered here.
  beginPurchase(area, fields);
  const openNextStep = await heard(() => prepareNextStep(area, fields, navigation));
  // Without a next step to open, the customer stays where they are.
  await openNextStep?.();
}

/** Nothing is left of a home that was to be insured before. */
function beginPurchase(area: Area, fields: HomeFields) {
  const { processType, brut, contactNumber, tckn, marketingAuth, marketingAuth2 } = fields;
  useHousingAndDaskStore.in(area).setProcessType(isNewPolicy(processType) ? 'buy' : 'renewal');
  useDaskStore.in(area).clearDask();
  useDaskStore.in(area).setStoreyArea(brut);

  const housing = useHousingStore.in(area);
  // Has to come before the setters below, or it would wipe what they enter.
  housing.clearHousing();
  housing.setGeneralInformationForHousing(
    brut,
    marketingAuth && marketingAuth2,
    contactNumber,
    tckn,
    processType,
  );
  housing.setRenewalPolicyHousing(fields.policyNumber);
  housing.setBuildingConstructionYear(fields.buildingConstructionYear);
}

type OpenNextStep = () => unknown;

function prepareNextStep(
  area: Area,
  fields: HomeFields,
  navigation: HomeNavigation,
): Promise<OpenNextStep> {
  if (fields.processType !== HOUSING_RENEWAL) return estimateSums(area, fields, navigation);
  const policy = usePolicies
    .getState()
    .activePolicies.RESIDENCE.find(({ policyNumber }) => policyNumber === fields.policyNumber);
  const branch = branchCode();
  // The modular way needs both a branch and an active policy of that type; a number that is not
  // among the active policies is renewed the ordinary way.
  return branch && policy?.policyType.extCode === String(MODULAR_HOUSING)
    ? renewModularHousing(area, fields, policy, branch, navigation)
    : renewHousing(area, fields, navigation);
}

async function estimateSums(
  area: Area,
  { processType, brut }: HomeFields,
  navigation: HomeNavigation,
) {
  const sums = await getEstimatedGrossPrice(brut);
  return () => {
    useHousingStore.in(area).setInQuote(sums);
    if (processType === NEW_HOUSING) navigation.navigate('PacketService');
    else navigation.navigate(processType === DASK_RENEWAL ? 'SelectPolicy' : 'SelectAdressType');
  };
}

async function renewHousing(
  area: Area,
  { policyNumber, tckn }: HomeFields,
  navigation: HomeNavigation,
) {
  const answer = await residanceGetPolicy(area, {
    policyNumber,
    renewalNumber: '',
    endorsementNumber: '',
    revisionNumber: '',
    proposalNumber: '',
    tckn,
    searchType: 'RENEWAL',
  });
  return () => {
    const home = homeToRenew(area, answer);
    useHousingStore.setIn(area, {
      residanceCalculatePremium: home,
      proposalNumberForRenewal: home.proposalNumber,
      revisionNumberForRenewal: home.revisonNumber,
    });
    // An area of 0 means the insurer gave none, so it is asked for first. An answer with 115 goes
    // straight to the price.
    navigation.navigate(home.storeyArea ? 'CalculateBonus' : 'Brut');
  };
}

/** What the insurer does not know of the home stays as the customer has entered it. */
function homeToRenew(area: Area, answer: IHomeToRenew): IHousingQuote {
  const entered = useHousingStore.in(area).residanceCalculatePremium;
  // The order matters: the 0 discards the area entered in the first step, which for a renewal may
  // be just the '30' of afterProcessType, and an area in the answer then replaces the 0.
  return {
    ...entered,
    storeyArea: 0,
    ...known(answer),
  };
}

/**
 * A key that holds undefined would still overwrite the entered value when spread. Null, 0 and
 * empty text are kept as answers.
 */
const known = <Content extends object>(answer: Content) =>
  // The compiler cannot follow names that are put together at run time.
  Object.fromEntries(
    Object.entries(answer).filter(([, value]) => value !== undefined),
  ) as Partial<Content>;
