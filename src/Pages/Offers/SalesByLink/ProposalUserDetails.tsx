/*
 * Takes a person from a link and a TCKN to the proposal that was sent to him. A complete TCKN,
 * typed or carried by the link, starts lookUp, which fills in the name and keeps the buyer. For an
 * SMS with several proposals the lookup itself leads on to GeneralOffers; otherwise goOn finds the
 * single proposal and opens it. Requests pass through heard with the TCKN they are about, so the
 * form must be set before a lookup begins.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FootButton } from '../../../Components/FootButton';
import { KnownField } from '../../../Components/KnownField';
import { ScrollPageContainer } from '../../../Components/PageContainer';
import { TextInputHoveringLabel } from '../../../Components/TextInputHoveringLabel';
import { useForm } from '../../../Components/useForm';
import { AlertController } from '../../../controllers/overlayControllers';
import { heard } from '../../../navigation/heard';
import type { IBasketParams, OffersRoutes } from '../../../navigation/routes/offers';
import { isSaidNo } from '../../../services/client/backend.types';
import { tellFailure } from '../../../services/client/tellFailure';
import { getProposalBySmsId } from '../../../services/policyOperations';
import { getContactByIdentifier, isUnknownToInsurer } from '../../../services/profile';
import { getActiveProposals, proposalFound } from '../../../services/proposal';
import { useLookedUp, useSalesChannel } from '../../../stores';
import { useArea } from '../../../stores/areas';
import { openProposal } from '../openProposal';
import { useSentProposal } from './useSentProposal';

const UNKNOWN_TCKN = 'Bu TC Kimlik Numarası herhangi bir kişiyle eşleşmemektedir.';
const NO_PROPOSAL =
  'Kullanmak istediğiniz teklif numarası girmiş olduğunuz TC Kimlik Numarasına ait değil veya teklif numarası şu anda aktif değil. Lütfen bilgileri kontrol edip tekrar deneyiniz.';

/**
 * Both the limit of the field and the length at which a lookup starts.
 */
const TCKN_LENGTH = 11;

/**
 * Also used on typing, to clear the name that belonged to the previous TCKN.
 */
const nobody = () => ({ tckn: '', name: '', surname: '' });

type Link = OffersRoutes['ProposalUserDetails'];

/** Somebody who has been sent a proposal says who he is, and gets to it. */
export function ProposalUserDetails({
  route: { params },
  navigation,
}: StackScreenProps<OffersRoutes, 'ProposalUserDetails'>) {
  const area = useArea();
  const { setContactDetails } = useLookedUp();
  const form = useForm({}, nobody);
  const sent = useSentProposal(params);
  /** The person whose TCKN is in the field, once the insurer has found him. */
  const [buyer, setBuyer] = useState<IBasketParams['userCredentials']>();
  const [isUnknown, setIsUnknown] = useState(false);
  /** An SMS may name several proposals at once. */
  const smsId = params.type === 'smsIdProposal' ? (params.smsId ?? '') : undefined;

  /** An answer counts only while the TCKN that it is about is in the field. */
  const about = () => form.now().tckn;

  // The refusal is reported here and thrown on, so that the onFailure of lookUp still receives it.
  const findPerson = async (tckn: string) => {
    try {
      return await getContactByIdentifier({ tckn });
    } catch (failure) {
      if (isSaidNo(failure)) sent.report('TCKN_NOT_FOUND');
      throw failure;
    }
  };

  const lookUp = async (tckn: string) => {
    // Cleared before the length is checked: deleting one digit of eleven already drops the buyer,
    // and goOn cannot continue with him.
    setBuyer(undefined);
    setIsUnknown(false);
    if (tckn.length !== TCKN_LENGTH) return;
    sent.report('TCKN_ENTERED');
    const record = await heard(() => findPerson(tckn), {
      about,
      onFailure: (failure) => {
        // Any refusal marks the TCKN as unknown, but the warning needs the narrower answer that
        // the insurer does not know the person.
        setIsUnknown(isSaidNo(failure));
        if (isUnknownToInsurer(failure)) {
          new AlertController().lastingWarning('Uyarı', UNKNOWN_TCKN);
        }
      },
    });
    if (!record) return;
    // Stored before GeneralOffers can open, because that page reads the contact number from the
    // area's buyer.
    setContactDetails(record);
    form.set({ name: record.name, surname: record.lastName });
    const found = { tckn, externalContactNumber: record.externalContactNumber };
    setBuyer(found);
    if (smsId !== undefined) await openGeneralOffers(tckn, smsId);
    // Returned as well as put in state, since the goOn that awaits this still sees the buyer of
    // its own render.
    return found;
  };

  const openGeneralOffers = async (nationalId: string, smsId: string) => {
    const proposals = await heard(() => getProposalBySmsId(smsId), { about });
    if (proposals) navigation.navigate('GeneralOffers', { nationalId, proposals });
  };

  const findProposal = async (nationalId: string) => {
    // Asks the operator again if the number could not be had when the link was followed.
    const proposalNumber = await sent.find();
    // Without a number the insurer would answer with all that he has open.
    if (!proposalNumber) return undefined;
    const proposal = proposalFound(await getActiveProposals({ nationalId, proposalNumber }));
    sent.report(proposal ? 'VALID_TCKN_FOR_PROPOSAL' : 'INVALID_TCKN_FOR_PROPOSAL');
    if (proposal) sent.report('PROPOSAL_FOUND');
    return proposal;
  };

  const goOn = async () => {
    // When the buyer is not known yet, lookUp opens GeneralOffers itself, so the check after it
    // returns and does not navigate twice.
    if (buyer && smsId !== undefined) return openGeneralOffers(buyer.tckn, smsId);
    // Without an answer nobody has been found yet, nor is he unknown.
    const person = buyer ?? (await lookUp(form.now().tckn));
    if (!person || smsId !== undefined) return;
    // The wrapping object tells two outcomes apart: undefined means no usable answer, which ends
    // quietly here, and { proposal: undefined } means that none was found, which is told to the
    // customer.
    const found = await heard(async () => ({ proposal: await findProposal(person.tckn) }), {
      about,
      onFailure: tellFailure,
    });
    if (!found) return;
    if (!found.proposal) return new AlertController().alert('Uyarı', NO_PROPOSAL);
    // Read from the render in which the button was pressed, so a link followed meanwhile does not
    // change the operation that goes with this proposal.
    const { operationId } = sent;
    openProposal(area, found.proposal, {
      type: 'salesFromLink',
      userCredentials: person,
      operationId,
    });
  };

  // An effect event sees the current buyer and form without making them dependencies. Otherwise
  // each newly found buyer would follow the same link again and could overwrite what has been
  // typed.
  const follow = useEffectEvent((link: Link) => {
    useSalesChannel.getState().setActiveChannel(link.salesChannel);
    // Not awaited: the number appears in its field once it is there, and the lookup need not wait
    // for it.
    sent.find();
    if (!('tckn' in link) || link.tckn === buyer?.tckn) return;
    const { tckn, name, surname } = link;
    form.set({ tckn, name, surname });
    lookUp(tckn);
  });
  useEffect(() => follow(params), [params]);

  return (
    <ScrollPageContainer style={styles.page}>
      <TextInputHoveringLabel
        label="TC Kimlik Numarası"
        {...form.field('tckn')}
        onChangeText={(tckn) => {
          // The form comes first, as lookUp compares its answer with the TCKN in it.
          form.set({ ...nobody(), tckn });
          lookUp(tckn);
        }}
        inputType="digits"
        maxLength={TCKN_LENGTH}
      />
      {smsId === undefined && (
        <>
          <View style={styles.names}>
            <View style={styles.name}>
              <TextInputHoveringLabel label="İsim" {...form.field('name')} />
            </View>
            <View style={styles.name}>
              <TextInputHoveringLabel label="Soyisim" {...form.field('surname')} />
            </View>
          </View>
          <KnownField label="Teklif Numarası" value={sent.proposalNumber} />
        </>
      )}
      <FootButton
        innerText="Devam"
        disabled={form.values.tckn.length === TCKN_LENGTH && !isUnknown}
        onPress={goOn}
      />
    </ScrollPageContainer>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 8, paddingBottom: 0 },
  names: { flexDirection: 'row', justifyContent: 'space-between' },
  name: { width: '45%' },
});
