import type { IClaimProgress } from '../../services/claim';

export const noProgress: IClaimProgress = { progressStepList: [] };

/** The steps of a claim in their order, for the header that shows them. */
export function claimSteps({ progressStep, progressStepList } = noProgress) {
  const steps = [...progressStepList].sort((a, b) => a.sortOrder - b.sortOrder);
  return {
    progressArray: steps.map(({ longDescription }) => longDescription),
    step: steps.findIndex(({ progressStepCode }) => progressStepCode === progressStep),
  };
}
