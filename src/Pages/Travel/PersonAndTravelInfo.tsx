/*
 * Shows the travellers and the journey from the travel store, and asks for proposals when the
 * customer continues. The answer is put in the store before the next screen opens. Each traveller
 * has a card that unfolds to his phone and e-mail, and each card remembers for itself whether it
 * is open.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { Icon } from '../../Components/Icon';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { heard } from '../../navigation/heard';
import type { TravelRoutes } from '../../navigation/routes/travel';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { createTravelProposals } from '../../services/travel';
import { type IContactInfo, useInsurance, useTempTravelStore } from '../../stores';
import { useArea } from '../../stores/areas';
import { useColors } from '../../theme';
import { Heading } from './Heading';
import { createCreateProposalRequest, noCovers } from './journey';
import { JourneyCard, TravellerCard } from './TravellerCard';

/** Who travels, when and where to, before the insurer names its prices. */
export function PersonAndTravelInfo({
  navigation,
}: StackScreenProps<TravelRoutes, 'PersonAndTravelInfo'>) {
  const area = useArea();
  const { travellerList, travelInfo } = useTempTravelStore();
  const { country, dateOfDeparture, dateOfReturn } = travelInfo;

  // These proposals are asked for with no added covers and an empty package type.
  const goOn = async () => {
    const proposals = await heard(() =>
      createTravelProposals({
        _ICreateProposalsRequest: createCreateProposalRequest(area, noCovers, ''),
      }),
    );
    // When no proposals come back the customer stays here and can press again, and the store keeps
    // the proposals it had.
    if (!proposals) return;
    // Navigation carries no parameters, so the proposals have to be in the store before the next
    // screen opens.
    useTempTravelStore.in(area).setProposals(proposals);
    navigation.navigate('ChoosePolicy');
  };

  return (
    <PurchaseStep step="Seyahat Bilgileri Görüntüle" control="continue" onContinue={goOn}>
      <Heading text="Kişi Bilgileri" />
      {travellerList.map((traveller, position) => (
        <FoldingTraveller key={traveller.tckn} traveller={traveller} position={position} />
      ))}
      <Heading text="Seyahat Bilgileri" />
      <JourneyCard title={country.value}>
        <Text color="blueGrey">
          {convertDateForUser(dateOfDeparture)} - {convertDateForUser(dateOfReturn)}
        </Text>
      </JourneyCard>
    </PurchaseStep>
  );
}

interface FoldingTravellerProps {
  traveller: IContactInfo;
  /**
   * Counts from zero and ends the identifier after the product code, so that the buttons of two
   * travellers differ.
   */
  position: number;
}

function FoldingTraveller({ traveller, position }: FoldingTravellerProps) {
  const identify = useIdentifier();
  const { primary } = useColors();
  const { extCode } = useInsurance().product;
  // Held by each card, so opening one leaves the others as they are. The parent keys the cards by
  // tckn, which ties this state to the person and not to his place in the list.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <TravellerCard
      traveller={traveller}
      toggle={
        <PressableOpacity
          {...identify(`travelerInfo/${extCode}:${position}`)}
          aria-expanded={isOpen}
          hitSlop={12}
          onPress={() => setIsOpen(!isOpen)}
        >
          <Icon
            name={isOpen ? 'Arrow-1-Top' : 'Arrow-1-Bottom'}
            color={primary}
            label="İletişim Bilgileri"
          />
        </PressableOpacity>
      }
    >
      {isOpen && (
        <>
          <Text color="blueGrey">Cep Telefonu: {traveller.phone || '-'}</Text>
          <Text color="blueGrey">E-Posta Adresi: {traveller.email || '-'}</Text>
        </>
      )}
    </TravellerCard>
  );
}

/**
 * Keeps the first ten characters and turns hyphens into dots: '05-06-2030' becomes '05.06.2030'. A
 * time after the date is cut off. The order of day, month and year stays as it came, and an empty
 * text stays empty.
 */
const convertDateForUser = (day: string) => day.slice(0, 10).replaceAll('-', '.');
