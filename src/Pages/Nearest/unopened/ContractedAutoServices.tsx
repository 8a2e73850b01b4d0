/*
 * Leads through four choices, service type, brand, city and county, and hands them to the map as a
 * request. Each list is read with the codes of the choices before it and stays empty while the
 * last of these is missing. All four lie in one state object, which every choice replaces as a
 * whole, so that whatever came after it is gone. The type for glass goes another way: no brands
 * are read for it, and a window offers the call centre instead.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { choicesOf, NamedChoiceField } from '../../../Components/ChoiceField';
import { CityAndCountyFields } from '../../../Components/CityAndCountyFields';
import { Picture } from '../../../Components/Picture';
import { StepPage } from '../../../Components/StepPage';
import { Text } from '../../../Components/Text';
import { useIdentifier } from '../../../Components/useIdentifier';
import { useReading } from '../../../Components/useReading';
import { WarningModal } from '../../../Components/WarningModal';
import { callCallCenter, callCenterNumber } from '../../../controllers/callCenter';
import type { NearestRoutes } from '../../../navigation/routes/nearest';
import { systemAlert } from '../../../platform/systemAlert';
import {
  getAutoBrands,
  getAutoCities,
  getAutoCounties,
  getAutoServiceTypes,
  type ICodeValue,
} from '../../../services/autoService';

/** Each choice counts for those before it only. */
interface Choices {
  type?: ICodeValue;
  brand?: ICodeValue;
  city?: ICodeValue;
  county?: ICodeValue;
}

/**
 * Compared with the code of a type, not with the name that is shown.
 */
const GLASS = 'GRS';

/** The insurer finds garages of this type by a speciality, which the customer has no way to name. */
const SPECIAL = 'OSI';

/**
 * Names shown in place of the service's own, by the code of the type.
 */
const typeNames: Record<string, string> = { CS: 'Kasko', TOSI: 'Trafik' };

/** Narrows the garages that repair for the insurer down to those of a brand and a county. */
export function ContractedAutoServices({
  navigation,
}: StackScreenProps<NearestRoutes, 'ContractedAutoServices'>) {
  const identify = useIdentifier();
  const [{ type, brand, city, county }, choose] = useState<Choices>({});
  const [isSentToCallCenter, setIsSentToCallCenter] = useState(false);

  // An empty code stands for no choice yet, and the readings below take it as a sign not to ask.
  const serviceType = type?.code ?? '';
  const types = useReading(readTypes);
  const brands = useReading(() => readBrands(serviceType), serviceType);
  const brandCode = brand?.code ?? '';
  // The text names both codes the list depends on, such as 'CS/12'. With the brand's code alone,
  // the same brand under another type would look like no change.
  const cities = useReading(
    async () => (brandCode ? getAutoCities({ serviceType, brand: brandCode }) : []),
    `${serviceType}/${brandCode}`,
  );
  const cityCode = city?.code ?? '';
  const counties = useReading(
    async () =>
      cityCode ? getAutoCounties({ serviceType, brand: brandCode, city: cityCode }) : [],
    `${serviceType}/${brandCode}/${cityCode}`,
  );

  const showServices = () => {
    // The button already waits for a county, and a county is stored only along with its brand. The
    // check also tells the compiler that both are there.
    if (!brand || !county) return;
    // The brand goes on by its name, such as 'BMW', whereas cities and counties are asked for by
    // its code, such as '12'.
    navigation.navigate('AutoServices', {
      routeFrom: 'home',
      request: {
        cityCode,
        countyCode: county.code,
        serviceType,
        brand: brand.value,
        specialityType: '',
      },
    });
  };

  return (
    <StepPage
      {...identify('continueButton')}
      canContinue={county !== undefined && type?.value !== SPECIAL}
      missing="Lütfen başka bir servis tipi seçiniz."
      onContinue={showServices}
      picture={<Picture group="VehicleAndHousingDamageStack" name="blueCar" style={styles.car} />}
    >
      <Text role="heading" typography="h2" color="darkGreyBlue">
        Anlaşmalı Oto Servisleri
      </Text>
      <NamedChoiceField
        {...identify('serviceType')}
        label="Servis Tipi"
        {...choicesOf(types)}
        value={type?.value}
        onChoose={(type) => {
          // The object is replaced and not merged, so brand, city and county become undefined
          // along with the old type.
          choose({ type });
          // Set on each choice and not derived from `type`, so choosing glass once more opens the
          // window again after it was closed.
          setIsSentToCallCenter(type.code === GLASS);
        }}
      />
      <NamedChoiceField
        {...identify('brand')}
        label="Marka"
        {...choicesOf(brands)}
        value={brand?.value}
        onChoose={(brand) => choose({ type, brand })}
      />
      <CityAndCountyFields
        city={{
          identifier: identify('city'),
          places: cities,
          value: city?.value ?? '',
          // Leaves the county out, which empties it and holds the button back until one of the new
          // city is chosen.
          onChoose: (city) => choose({ type, brand, city }),
        }}
        county={{
          identifier: identify('county'),
          places: counties,
          value: county?.value ?? '',
          onChoose: (county) => choose({ type, brand, city, county }),
        }}
      />
      <WarningModal
        {...identify('callCenterModal')}
        visible={isSentToCallCenter}
        setIsVisible={setIsSentToCallCenter}
        asset="CallCenter"
        header="Uyarı"
        text={`Anlaşmalı Cam Servislerimiz için ${callCenterNumber} No’lu Telefondan Çağrı Merkezini Arayabilirsiniz.`}
        buttonText="Ara"
        onPress={callCallCenter}
      />
    </StepPage>
  );
}

/**
 * Only the name is exchanged. The code stays as it came, since the later requests are made with
 * it, and a type without an entry in `typeNames` keeps its own name.
 */
const readTypes = async () =>
  (await getAutoServiceTypes()).map(({ code, value }) => ({
    code,
    value: typeNames[code] ?? value,
  }));

async function readBrands(serviceType: string) {
  // An empty list here also keeps cities and counties from being read, as both wait for a brand.
  if (!serviceType || serviceType === GLASS) return [];
  const brands = await getAutoBrands({ serviceType });
  // Reached only after a request was answered, so the customer is not warned before he has chosen
  // a type, nor for glass.
  if (brands.length === 0) systemAlert('Uyarı', 'Bu servis için marka bulunamadı.');
  return brands;
}

const styles = StyleSheet.create({
  car: { width: 209, height: 128 },
});
