import { type RouteProp, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useReading } from '../../Components/useReading';
import { LoadingController, WebViewController } from '../../controllers/overlayControllers';
import type { DaskRoutes } from '../../navigation/routes/dask';
import { useProposalPdf } from '../../Purchase/useProposalPdf';
import { daskCoversPage } from '../../products';
import { useDaskStore, useHousingAndDaskStore, useHousingStore, usePayment } from '../../stores';
import {
  askForOffer,
  type IDaskOffer,
  knownOffer,
  paymentRequest,
  premiumRequest,
} from './daskOffer';
import { OfferStep } from './OfferStep';
import { daskCard, homeCard } from './offerCards';
import { useHandOver } from './useHandOver';

const loading = new LoadingController();

/** What the customer is about to pay for: his home, or its earthquake insurance, new or renewed. */
export function RenewalPolicyInfo() {
  const isFocused = useIsFocused();
  const { conversationId } = useDaskStore();
  const [renewal, setRenewal] = useState(conversationId);
  // A renewal that is begun over an open one takes its place.
  if (isFocused && renewal !== conversationId) setRenewal(conversationId);
  return <Offer key={renewal} />;
}

function Offer() {
  const [isDask] = useState(() => useHousingAndDaskStore.getState().insuranceType === 'DASK');
  // For a home, too: what was asked for in an earlier purchase is not what points are spent on now.
  useEffect(() => {
    const request = premiumRequest(useDaskStore.getState());
    usePayment.getState().setLoyaltyPointDaskReqDto(request);
  }, []);
  return isDask ? <DaskOffer /> : <HomeOffer />;
}

function HomeOffer() {
  const { residanceCalculatePremium: home, proposal } = useHousingStore();
  const { payHome, notice } = useHandOver();
  const { showProposalPdf, viewer } = useProposalPdf();
  return (
    <OfferStep
      card={homeCard(home, proposal)}
      waiting="Teklifiniz hazırlanıyor..."
      onShowCovers={() => showProposalPdf(proposal.proposalNumber, proposal.revisionNumber)}
      onBuy={payHome}
    >
      {notice}
      {viewer}
    </OfferStep>
  );
}

function DaskOffer() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { params } = useRoute<RouteProp<DaskRoutes, 'RenewalPolicyInfo'>>();
  const { payDask } = useHandOver();
  // As the customer has come with it: whatever he looks at in the meantime, he pays for this home.
  const [application] = useState(useDaskStore.getState);
  const { state, answer: offer } = useReading(
    () => loading.during(() => askForOffer(application)),
    '',
    knownOffer(application),
  );

  const hasFailed = state === 'failed';
  useEffect(() => {
    if (hasFailed && isFocused) navigation.goBack();
  }, [hasFailed, isFocused, navigation]);

  const buy = (priced: IDaskOffer) => {
    keepPremium(priced);
    payDask(paymentRequest(application, priced), params?.fromModularRenewal);
  };

  return (
    <OfferStep
      card={offer && daskCard(application, offer)}
      onShowCovers={() => new WebViewController().openWebView(daskCoversPage)}
      onBuy={() => offer && buy(offer)}
    />
  );
}

/** For the payment screen. Until then, an answer that comes late changes nothing for anybody else. */
function keepPremium({ premium }: IDaskOffer) {
  if (!premium) return;
  const { grossPremiumTl, conversationId: paymentCacheId, uavtCode } = premium;
  const { installmentValuesExceptProposal = [] } = premium;
  useDaskStore.setState({ grossPremiumTl, paymentCacheId, ...(uavtCode && { uavtCode }) });
  useHousingAndDaskStore.setState({ installmentValuesExceptProposal });
}
