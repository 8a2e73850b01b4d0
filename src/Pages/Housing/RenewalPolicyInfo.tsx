/*
 * Shows the final offer and hands it over to payment, for a home or for its earthquake insurance.
 * The home's offer is read from the store as it stands. The earthquake offer may still have to be
 * asked for, and the page goes back if that fails.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useReading } from '../../Components/useReading';
import { WebViewController } from '../../controllers/overlayControllers';
import { useProposalPdf } from '../../Purchase/useProposalPdf';
import { daskCoversPage } from '../../products';
import { useDaskStore, useHousingAndDaskStore, useHousingStore } from '../../stores';
import { awaited, useArea } from '../../stores/areas';
import { askForOffer, knownOffer, paymentOfDaskOffer } from './daskOffer';
import { OfferStep } from './OfferStep';
import { daskCard, homeCard } from './offerCards';
import { useHandOver } from './useHandOver';

/** What the customer is about to pay for: his home, or its earthquake insurance, new or renewed. */
export function RenewalPolicyInfo() {
  const { insuranceType } = useHousingAndDaskStore();
  // Settled on the first render, so a later change of the insurance type in the store cannot swap
  // the page's content while it is open.
  const [isDask] = useState(insuranceType === 'DASK');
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

/**
 * Until there is an offer, the card is undefined and buying does nothing.
 */
function DaskOffer() {
  const area = useArea();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { payDask } = useHandOver();
  // A snapshot from the first render: price, card and payment all refer to this one home, even if
  // the store moves on.
  const [application] = useState(useDaskStore());
  const { state, answer: offer } = useReading(
    () => awaited(() => askForOffer(area, application), area),
    '',
    knownOffer(application),
  );

  const hasFailed = state === 'failed';
  useEffect(() => {
    // A failure that comes while another page is in front has to wait: the effect runs again once
    // this page regains focus.
    if (hasFailed && isFocused) navigation.goBack();
  }, [hasFailed, isFocused, navigation]);

  return (
    <OfferStep
      card={offer && daskCard(application, offer)}
      onShowCovers={() => new WebViewController().openWebView(daskCoversPage)}
      onBuy={() => offer && payDask(paymentOfDaskOffer(area, application, offer))}
    />
  );
}
