import type { IProposal } from '../../stores';

/** "34AYS186" */
export const plateOfProposal = ({ licencePlateInfo: { plateCityCode, plateNumber } }: IProposal) =>
  plateCityCode + plateNumber || '-';
