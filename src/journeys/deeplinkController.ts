import { getParameterByName } from '../GlobalFunctions';
import { isShown, leaveStart, openOverHome } from '../navigation';
import { openArea } from '../navigation/areas';
import { onLaterLink, startingLink } from '../platform/links';
import { ONBOARDING_KEY, storage, useAuth, useLookedUp } from '../stores';
import { areaInFront } from '../stores/areas';
import { signInFromBankApp } from './links/bankApp';
import { isConfirmation, segmentOf } from './links/linkText';
import { redirectToProduct } from './links/phone';
import { redirectProposal } from './links/proposal';
import { isBegunBySale, saleRedirectToProduct } from './links/sale';
import { redirectProduct } from './links/targets';
import { untilFree } from './untilFree';

/** Nothing that is sent to customers comes near, and no page has to cope with more. */
const LONGEST_LINK = 10_000;

export const deeplinkController = () => ({
  /**
   * Ends the start of the app. Only a customer who came without a link and has not seen the
   * onboarding yet is left there: its screens hand over by themselves. Returns what ends the listening.
   */
  initDeepLink() {
    const link = startingLink();
    if (link) follow(link);
    else if (storage.getBoolean(ONBOARDING_KEY)) leaveStart();
    return onLaterLink(follow);
  },
});

async function follow(link: string) {
  leaveStart();
  await untilFree();
  await handleDeeplink(link);
}

/** A link may ask for several things. Each opens its page, and the last stays in front. */
export async function handleDeeplink(link: string) {
  if (link.length > LONGEST_LINK) return;
  const area = areaInFront();
  if (isProposalLink(link)) redirectProposal(link);
  if (link.includes('redirect')) redirectToProduct(link);
  if (link.includes('sale')) saleRedirectToProduct(link);

  const segment = segmentOf(link);
  const state = getParameterByName('state', segment);
  const code = getParameterByName('code', segment);
  if (state && code) {
    await signInFromBankApp(state, code, segment);
  } else if (segment.startsWith('hasar-dosyasi-sorgulama')) {
    openClaim(getParameterByName('claim', segment));
  } else {
    const rest = isBegunBySale(link, segment) ? '' : segment;
    await redirectProduct(rest, getParameterByName('token', link));
    if (areaInFront() !== area) keepVisitor(getParameterByName('tckn', segment));
  }
}

const isProposalLink = (link: string) =>
  (link.includes('bireysel') && !isConfirmation(link)) ||
  ['callOperatorProposal', 'cascoSmsProposal', 'residenceSmsProposal'].some((word) =>
    link.includes(word),
  );

/** Whoever knows the number of a claim may see how it stands, without signing in. */
function openClaim(roleId: string | null) {
  if (roleId === null) return;
  // Who follows his link again sees the same page anew. Whatever else is open stays below.
  const show = isShown({ roleId }) ? openOverHome : openArea;
  show('DamageOperationsStack', {
    screen: 'ClaimFileStack',
    params: { screen: 'SearchClaimFile', params: { roleId } },
  });
}

/** Spares a visitor some typing. Who has signed in, or given his code for a purchase, stays who he is. */
function keepVisitor(tckn: string | null) {
  if (tckn && !useAuth.getState().authToken) useLookedUp.in(areaInFront()).setOnlyTckn(tckn);
}
