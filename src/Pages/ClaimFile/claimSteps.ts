import type { IClaimProgress } from '../../services/claim';

/** The steps of a claim in their order, for the header that shows them. */
export function claimSteps({ progressStep, progressStepList }: IClaimProgress = {}) {
  const steps = [...(progressStepList ?? [])].sort(
    (a, b) => Number(a.sortOrder) - Number(b.sortOrder),
  );
  return {
    progressArray: steps.map(({ longDescription }) => longDescription),
    step: steps.findIndex(({ progressStepCode }) => progressStepCode === progressStep),
  };
}
