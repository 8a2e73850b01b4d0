/** Numbers that the insurer hands out one after the other. The same run gives the same numbers. */
const counter = (first: number) => () => String(first++);

export const nextCustomerNumber = counter(10_450_871);
export const nextPolicyNumber = counter(315_482_001);
export const nextProposalNumber = counter(870_214_501);
export const nextIssueNumber = counter(5_120_331);
export const nextClaimNumber = counter(20_418_836);
export const nextInvolvementNumber = counter(64_205_117);
export const nextClaimNoteNumber = counter(7_730_412);
export const nextCardNumber = counter(90_013);
