/*
 * Asks which electronic device is damaged and leads on to 'ElectronicAge'. The choice is held here
 * and drawn by `ChoiceCards`; picking the last option opens a text area under the cards.
 */
import { useState } from 'react';
import { TextInputHoveringLabel } from '../../../../Components/TextInputHoveringLabel';
import { ChoiceCards } from './ChoiceCards';
import { useWay } from './useDamage';

/**
 * Both an option in the list and the value compared with the choice. Sharing the constant keeps
 * the text area tied to its card if the wording changes.
 */
const OTHER = 'Diğer';
const devices = [
  'Alarm ve Güvenlik Sistemi',
  'Kombi - Klima',
  'Masaüstü Bilgisayar',
  'TV ve Beyaz Eşya',
  OTHER,
];

export function DamagedElectronics() {
  const leadTo = useWay();
  const [device, setDevice] = useState('');
  const [description, setDescription] = useState('');
  return (
    <ChoiceCards
      prompt="Lütfen hasarlı elektronik cihazınızı seçiniz."
      options={devices}
      chosen={device}
      onChoose={setDevice}
      onContinue={() => leadTo('ElectronicAge')}
    >
      {device === OTHER && (
        <TextInputHoveringLabel
          inputType="textarea"
          label="Cihaz"
          placeholder="Cihazınızı yazınız..."
          value={description}
          onChangeText={setDescription}
          autoCorrect={false}
          containerStyle={{ minHeight: 120 }}
        />
      )}
    </ChoiceCards>
  );
}
