/*
 * Shows the selected proposal as a card and offers the way to buy it. The proposal comes from the
 * store, while the route params say how the customer arrived and carry his credentials and
 * declaration on to buyProposal. The revision is kept in the payment store of the area, where the
 * request for the document, priceAnew and paymentOfProposal look for it. A valid proposal gets the
 * buy button, another gets NotSoldHere.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckBoxWithExplanation } from '../../../Components/CheckBoxWithExplanation';
import { FootButton } from '../../../Components/FootButton';
import { ScrollPageContainer } from '../../../Components/PageContainer';
import { useProductIdentifier } from '../../../Components/useIdentifier';
import { heard } from '../../../navigation/heard';
import type { OffersRoutes } from '../../../navigation/routes/offers';
import { updateCallOperatorProposalStatus } from '../../../services/callOperator';
import { getProposalDetailsAsPdf } from '../../../services/policy';
import { usePayment, useProposal } from '../../../stores';
import { useArea } from '../../../stores/areas';
import { CommonStyles, legible } from '../../../theme';
import { logProposal } from '../logProposal';
import { useGroupColor } from '../useGroupColor';
import { buyProposal } from './buyProposal';
import { NotSoldHere } from './NotSoldHere';
import { ProposalBottomInfo } from './ProposalBottomInfo';
import { ProposalHeaderCover } from './ProposalHeaderCover';
import { ProposalInnerCover } from './ProposalInnerCover';
import { keepRevision } from './sale';

/** An open proposal, and the way to buy it. */
export function Basket({
  route: { params },
  navigation,
}: StackScreenProps<OffersRoutes, 'Basket'>) {
  const area = useArea();
  const identify = useProductIdentifier();
  const { selectedProposal: proposal } = useProposal();
  const color = useGroupColor(proposal);
  const textColor = legible(color);
  const isHealth = proposal.proposalGroup === 'HEALTH';
  const [isHealthy, setIsHealthy] = useState(false);
  // For health this turns true with the tick of good health; for other groups it is true from the
  // start. The tick lives in this screen's state and is not handed to buyProposal.
  const canBuy = !isHealth || isHealthy;
  const { type, operationId } = params;

  // Runs again when the proposal or the area changes, so that the kept revision belongs to the
  // proposal on screen. Without it a request could name the revision of one opened before.
  useEffect(() => keepRevision(area, proposal), [proposal, area]);
  useEffect(() => {
    // Only an arrival by link has an SMS to report on; there operationId is its smsId, as in
    // smsOf.
    if (type !== 'salesFromLink') return;
    updateCallOperatorProposalStatus({ smsId: operationId, status: 'PROPOSAL_DETAIL_FOUND' });
  }, [type, operationId]);

  const openPdfPage = async () => {
    logProposal('policy_coverage_click', proposal);
    const { proposalNumber } = proposal;
    // Read at the press rather than at render, so a revision stored by priceAnew in the meantime
    // is the one asked for.
    const { revisionNumber } = usePayment.in(area);
    const pdf = await heard(() => getProposalDetailsAsPdf({ proposalNumber, revisionNumber }));
    // Without a document the customer stays on the basket.
    if (!pdf) return;
    navigation.navigate('PdfPage', { uri: `data:application/pdf;base64,${pdf}`, cache: false });
  };

  return (
    <ScrollPageContainer style={styles.page}>
      <View style={[styles.card, { borderBottomColor: color }]}>
        <ProposalHeaderCover proposal={proposal} color={textColor} />
        <ProposalInnerCover proposal={proposal} color={color} />
        <ProposalBottomInfo proposal={proposal} color={textColor} onOpenPdf={openPdfPage} />
      </View>
      {isHealth && (
        <CheckBoxWithExplanation
          {...identify('health')}
          isRequired
          value={isHealthy}
          handleValue={() => setIsHealthy(!isHealthy)}
          color={textColor}
          explanation="Daha önce geçirmiş olduğum herhangi bir operasyon bulunmamakla birlikte mevcutta devam eden herhangi bir sağlık sorunu yaşamamaktayım. Sağlıklı olduğumu beyan ediyorum."
        />
      )}
      {proposal.proposalValid ? (
        <FootButton
          {...identify('buy')}
          innerText="Satın Al"
          disabled={canBuy}
          onPress={() => buyProposal(area, { proposal, params, navigation })}
          color="white"
          backGroundColor={canBuy ? textColor : 'grey'}
        />
      ) : (
        <NotSoldHere isHealth={isHealth} />
      )}
    </ScrollPageContainer>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 8, paddingBottom: 0 },
  card: { padding: 16, borderBottomWidth: 8, ...CommonStyles.card },
});
