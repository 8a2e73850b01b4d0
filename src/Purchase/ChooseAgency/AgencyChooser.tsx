/*
 * Lets the customer choose the channel that will serve the policy, and an agency where the channel
 * needs one. The options come from the offer passed in or, for a branch, from the branch's own
 * details. The selected slot, the agency and the searched place are held here, while the parent
 * learns through `onComplete` whether the choice is whole. An option can carry its agency, list
 * several or open a search, and `choose` and `pick` keep the state and the reports in step for all
 * three.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChoiceCard } from '../../Components/ChoiceCard';
import { FoldingCard } from '../../Components/FoldingCard';
import { Prompt } from '../../Components/Prompt';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { useReading } from '../../Components/useReading';
import { getCities } from '../../services/address';
import { type IAgency, useAgency, useContact, useInsurance } from '../../stores';
import { awaited } from '../../stores/areas';
import { AgencyField } from './AgencyField';
import { AgencySearch, type Place } from './AgencySearch';
import { type IAgencyOffer, type IAgencyOption, offerOfBranch } from './offers';

/**
 * Sent in place of an agency when a choice is incomplete, so a receiver must look at `complete`
 * before using it.
 */
const NOTHING_CHOSEN = { agencyName: '', city: '', district: '' };

/** A whole choice with its channel, or the option that the customer has still to complete. */
type AgencyReport =
  | [complete: true, agency: IAgency, channel: string]
  | [complete: false, agency: typeof NOTHING_CHOSEN, label: string];

export interface ChooserProps {
  /** Told whenever the choice becomes whole, and whenever it no longer is. */
  onComplete: (...report: AgencyReport) => void;
}

interface AgencyChooserProps extends ChooserProps {
  offer: IAgencyOffer;
}

export function AgencyChooser({ offer, onComplete }: AgencyChooserProps) {
  const identify = useIdentifier();
  const { product, isFromLink } = useInsurance();
  const { kormoBranchInfo } = useContact();
  const { setUserAgencies } = useAgency();
  // A branch code replaces the whole offer, including its first slot and current agencies.
  const isOfBranch = Boolean(kormoBranchInfo.branchCode);
  const { options, firstSlot, currentAgencies } = isOfBranch
    ? offerOfBranch(kormoBranchInfo)
    : offer;

  // The initial value counts on the first render only. A later change of the offer alters the
  // options but does not move the selection.
  const [slot, setSlot] = useState(firstSlot);
  // Looked up by slot on every render, and undefined while no option has that slot.
  const chosen = options.find((option) => option.slot === slot);
  const [agency, setAgency] = useState(chosen?.agency);
  const [place, setPlace] = useState<Place>({});
  // Cities are fetched only if some option searches by place; otherwise the list is empty without
  // a request.
  const cities = useReading(async (area) =>
    options.some(({ isSearch }) => isSearch) ? awaited(getCities, area) : [],
  );
  const [isExplained, setIsExplained] = useState(false);

  // An effect event sees the current values without being a dependency. It reports an option that
  // is selected from the start, so the customer can continue without touching anything, and stores
  // the current agencies unless a branch decides the offer.
  const begin = useEffectEvent(() => {
    if (chosen && agency) onComplete(true, agency, chosen.channel);
    if (!isOfBranch) setUserAgencies(currentAgencies);
  });
  // The empty list runs this on mounting and not after later renders, which would repeat the
  // report and the store update.
  useEffect(() => begin(), []);

  // Withdraws the earlier choice first and reports the new one after it, so the order of the two
  // calls matters. An option with its own agency sends false, then true, and ends whole; one that
  // lists or searches agencies sends false only and waits for `pick`.
  const choose = (option: IAgencyOption) => {
    setSlot(option.slot);
    setAgency(option.agency);
    setPlace({});
    onComplete(false, NOTHING_CHOSEN, option.label);
    if (option.agency) onComplete(true, option.agency, option.channel);
    // Choosing the search again is also the way to repeat a failed reading of the cities.
    if (option.isSearch && cities.state === 'failed') cities.again();
  };

  // Without `picked` it clears the agency, and reports that only if there was one to lose. After a
  // whole choice, a new district sends false once; a further change of place sends nothing.
  const pick = (option: IAgencyOption, picked?: IAgency) => {
    setAgency(picked);
    if (picked) onComplete(true, picked, option.channel);
    else if (agency) onComplete(false, NOTHING_CHOSEN, option.label);
  };

  return (
    <>
      <FoldingCard
        identifier={identify(`channelInfo/${product.extCode}`)}
        icon="Info"
        title="İşlem Kanalı Seçimi"
        isOpen={isExplained}
        onToggle={() => setIsExplained(!isExplained)}
      >
        <Text typography="text" color="darkGreyBlue">
          İşlem kanalı seçimi, poliçenize ait işlemlerin hangi kanal tarafından takip edileceğini
          belirlemek için kullanılmaktadır. Tercihiniz ile, doğrudan şirket yetkilileri veya
          dilediğiniz bir acente üzerinden işlemlerinizi gerçekleştirebilirsiniz.
        </Text>
      </FoldingCard>
      <Prompt style={styles.prompt}>Lütfen işlem kanalını seçiniz</Prompt>
      <View role="radiogroup" style={styles.options}>
        {options.map((option) => (
          <ChoiceCard
            key={option.slot}
            {...identify(`channel/${product.extCode}:${option.slot}`)}
            text={option.label}
            borderWidth={option === chosen ? 6 : 1}
            disabled={option.agencies?.length === 0}
            onPress={() => choose(option)}
          >
            {option.agencies ? (
              <AgencyField
                choices={option.agencies.map(({ agencyName, agencyNumber }) => ({
                  key: agencyNumber,
                  value: agencyName,
                }))}
                agency={agency}
                onPick={(picked) => pick(option, picked)}
              />
            ) : (
              option.isSearch && (
                <AgencySearch
                  place={place}
                  onSearch={(searched) => {
                    // The agency belonged to the former place, so it is dropped together with the
                    // change.
                    setPlace(searched);
                    pick(option);
                  }}
                  cities={cities}
                  agency={agency}
                  onPick={(picked) => pick(option, picked)}
                />
              )
            )}
          </ChoiceCard>
        ))}
      </View>
      {chosen?.note && !isFromLink && (
        <Text color="navyBlue" center style={styles.note}>
          {chosen.note}
        </Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  prompt: { marginTop: 28 },
  options: { gap: 12, marginTop: 16 },
  note: { marginTop: 24 },
});
