import type { IProposal } from '../../stores';

/** "34AYS186" */
export const plateOf = ({ licencePlateInfo: plate }: IProposal) =>
  plate ? `${plate.plateCityCode}${plate.plateNumber}` || '-' : '-';
