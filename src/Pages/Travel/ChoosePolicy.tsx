import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import type { TravelRoutes } from '../../navigation/routes/travel';
import { PackageStep } from '../../Purchase/PackageStep';
import { type ITravelProposal, useTempTravelStore } from '../../stores';
import { useArea } from '../../stores/areas';
import { TRAVEL_INSURANCE } from './journey';
import { proposalCard, titleAt } from './packages';

/** The packages for the journey. The customer takes one of them, and can add covers to it then. */
export function ChoosePolicy({ navigation }: StackScreenProps<TravelRoutes, 'ChoosePolicy'>) {
  const area = useArea();
  // Who comes back to compare sees all packages without added covers.
  const [proposals] = useState(useTempTravelStore().proposals);

  const choose = (_: ITravelProposal, position: number) => {
    useTempTravelStore.setIn(area, {
      selectedProposal: position,
      selectedTitle: titleAt(position),
    });
    navigation.navigate('AdditionalGuarantee');
  };

  return (
    <PackageStep
      step="Paket Seçimi"
      proposals={proposals}
      cardOf={proposalCard}
      tableTitle={TRAVEL_INSURANCE}
      isSoldDigitally
      attribution="buyYds"
      control="packageSelectButton"
      onChoose={choose}
    />
  );
}
