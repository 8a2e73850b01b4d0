/*
 * Copies a proposal into the housing and health stores, for code that reads its data there rather
 * than from the proposal. Each function writes to one store through getState, outside of React
 * rendering, and returns nothing.
 */
import { convertToIProposalResidence } from '../../../services/house';
import type { IHealthDeclaration, IRepricing } from '../../../services/proposal';
import { type IProposal, useHealth, useHousingStore } from '../../../stores';
import { creditorOf } from '../../Payment/updateRequest';

/** For the earthquake insurance that the home needs first, and for the payment of the proposal after it. */
export function fillHousingStore(proposal: IProposal, answer: IRepricing) {
  const { clearHousing, ...store } = useHousingStore.getState();
  // Clearing has to come before the setters, or it could wipe what they write.
  clearHousing();
  store.setProposalResponse(convertToIProposalResidence(answer));
  store.setPolicyStartDate(proposal.policyHeader?.policyStartDate ?? '');
  const { vdkAssetFire: home } = proposal;
  if (!home) return;
  store.setBuildingConstructionYear(home.buildingConstructionYear);
  store.setStoreyArea(String(home.grossBuildingArea));
  store.setGoodSumInsured(home.goodSumInsured);
  store.setBuildingSumInsured(home.buildingSumInsured);
  // The last flag is turned round: a creditor gives 0, none gives 1.
  store.setHouseInformationForHousing(
    home.policyInsured,
    home.houseUsaged ? 1 : 0,
    creditorOf(proposal) ? 0 : 1,
  );
}

/** A discount on the payment screen repeats what the customer has declared. */
export function fillHealthStore(
  { refType }: IProposal,
  tckn: string,
  declaration?: IHealthDeclaration,
) {
  // Without a declaration only networkCode can change, and it keeps its old value when refType has
  // no first entry; tckn is then not written either.
  const { healthRequest, setHealthRequest } = useHealth.getState();
  setHealthRequest({
    ...healthRequest,
    networkCode: refType?.[0]?.extCode ?? healthRequest.networkCode,
    ...(declaration && {
      tckn,
      height: Number(declaration.height),
      weight: Number(declaration.weight),
      healthDeclared: declaration.healthDeclaration,
      packageTypeVORef: declaration.packageTypeVORef,
    }),
  });
}
