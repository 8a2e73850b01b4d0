import { categoryOfGroup, useConstant } from '../../products/useConstant';
import { type IProposal, useUtilStore } from '../../stores';
import { tulvarBankColor } from '../../theme';

/** What a proposal is drawn in. The partner bank's customers see its colour everywhere. */
export function useGroupColor({ proposalGroup }: IProposal): string {
  const { fromTulvarBank } = useUtilStore();
  const { policies } = useConstant();
  if (fromTulvarBank) return tulvarBankColor;
  return categoryOfGroup(proposalGroup)?.color ?? policies.OTHER.color;
}
