/*
 * Takes a pressed notification and, by its class, opens the instalments of a policy, a proposal in
 * the basket, a renewal or a claim file. Policies and proposals are looked up first, which takes
 * time and can fail; then nothing is opened. What the next page needs is put into the store of its
 * area through the callback of openArea, or travels in the parameters.
 */
import { fireBaseController } from '../../controllers/fireBaseController';
import { AlertController } from '../../controllers/overlayControllers';
import { heldPolicy } from '../../journeys/heldPolicy';
import { policyDetailsParams } from '../../journeys/policyDetails';
import { RenewalRouter } from '../../journeys/RenewalRouter';
import { go } from '../../navigation';
import { openArea } from '../../navigation/areas';
import { heard } from '../../navigation/heard';
import { tellFailure } from '../../services/client/tellFailure';
import { getActiveProposals, proposalFound } from '../../services/proposal';
import {
  type INotificationItem,
  useContact,
  usePolicies,
  useProposal,
  useSelectedPolicy,
} from '../../stores';
import type { Area } from '../../stores/areas';

const NOT_FOUND =
  'Kullanmak istediğiniz teklif numarası girmiş olduğunuz TC Kimlik Numarasına ait değil veya teklif numarası şu anda aktif değil. Lütfen bilgileri kontrol edip tekrar deneyiniz.';

/** Opens what a notification is about. Some are only there to be read. */
export function handleNotificationAction(area: Area, notification: INotificationItem) {
  // The class has to match exactly, in capitals. Any other class returns without doing anything.
  switch (notification.classType) {
    case 'DEBT':
      return showInstallments(notification);
    case 'PROPOSAL':
      return handleProposalNavigation(notification.proposalNumber ?? notification.proposalNo ?? '');
    case 'RENEWAL':
      return renew(area, notification);
    case 'MISSING_DOC':
      return showClaim(notification);
  }
}

async function showInstallments({ policyNumber }: INotificationItem) {
  // Hands over a search instead of a result, so each call of it reads the store afresh and can
  // find policies that were loaded in the meantime.
  const policy = await heldPolicy(() =>
    Object.values(usePolicies.getState().activePolicies)
      .flat()
      .find((active) => active.policyNumber === policyNumber),
  );
  if (!policy) return;
  openArea('PaymentInformations', policyDetailsParams(policy), (area) =>
    useSelectedPolicy.in(area).setPolicy(policy),
  );
}

function showClaim({ claimNumber, category }: INotificationItem) {
  // Without a claim number there is no file to ask for, and the press has no effect.
  if (claimNumber) go('DetailedDamageFile', { file: { fileNumber: claimNumber, category } });
}

function renew(
  area: Area,
  { disablePolicyRenewal, productType = '', policyCode = '', policyNumber = '' }: INotificationItem,
) {
  // Stands before the logging, so a renewal that is disabled is not counted as a click either.
  if (disablePolicyRenewal) return;
  fireBaseController().logEvents('policy_renewal_click', { policy_name: productType });
  RenewalRouter(area).handleRenewalPressWithPolicyExtCodeAndNumber(policyCode, policyNumber);
}

async function handleProposalNavigation(proposalNumber: string) {
  // Read once before the request, so the search and the basket get the same customer even if the
  // store changes while waiting.
  const { tckn, externalContactNumber } = useContact.getState();
  const answer = await heard(() => getActiveProposals({ nationalId: tckn, proposalNumber }), {
    onFailure: tellFailure,
  });
  if (!answer) return;
  const proposal = proposalFound(answer);
  // The request has succeeded here but holds no such proposal; failures have gone to tellFailure
  // and ended above.
  if (!proposal) return new AlertController().alert('Uyarı', NOT_FOUND);
  openArea(
    'HomeToUserOffers',
    {
      screen: 'Basket',
      params: { type: 'salesFromLink', userCredentials: { tckn, externalContactNumber } },
    },
    (area) => useProposal.in(area).setSelectedProposal(proposal),
  );
}
