import type { IProposal } from '../../stores';

/** "34AYS186" */
export const plateOf = ({ licencePlateInfo: { plateCityCode, plateNumber } }: IProposal) =>
  plateCityCode + plateNumber || '-';
