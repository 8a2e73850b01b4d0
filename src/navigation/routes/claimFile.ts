/** Where customers follow one of their claims: how far it is, who repairs, what is paid. */
export type ClaimFileRoutes = {
  SearchClaimFile: IListedClaimParams | ILinkedClaimParams;
  ClaimFileReplacementVehicleInfo: undefined;
  ClaimFileReplacementVehicleExtendTime: { fileNumber: string };
};

/** The customer chose the claim from his list. */
interface IListedClaimParams {
  fileNumber: string;
  /** Missing where the list was that of a policy. */
  nationalNumber?: string;
  roleId: null;
}

/** A link names only the part that somebody has in the claim, who need not be signed in. */
interface ILinkedClaimParams {
  fileNumber?: undefined;
  nationalNumber?: undefined;
  roleId: string;
}
