/*
 * Shows the customer a summary of the damage notice from the store and asks for a confirmation
 * before moving on to `FileCreated`. The continue button only opens a warning; the button of that
 * warning runs `create`, which navigates. Which cards appear depends on the stored data: a receipt
 * brings its own card, and a named auto service brings one with a checkbox for a replacement car.
 * The test of this screen relies on the Turkish captions and on the amounts being single strings.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckBoxWithExplanation } from '../../../../Components/CheckBoxWithExplanation';
import { Picture } from '../../../../Components/Picture';
import { StepPage } from '../../../../Components/StepPage';
import { Text } from '../../../../Components/Text';
import { WarningModal } from '../../../../Components/WarningModal';
import type { DamageReportRoutes } from '../../../../navigation/routes/damageReport';
import { useGeneralDamageStore, useVehicleAndHousingStore } from '../../../../stores';
import { InfoCard, InfoRow, ServiceToCome } from '../../unopened/InfoCard';

/** Sums up the damage notice before it is created. */
export function NoReceiptDamageInfo({
  navigation,
}: StackScreenProps<DamageReportRoutes, 'NoReceiptDamageInfo'>) {
  // Only 'vehicle' gets the picture of the car delivery; any other type falls back to the house.
  const { damageType } = useGeneralDamageStore();
  // The service is taken out under a shorter name, and the rest of the store stays together as
  // `damage`, so the rows below read their fields from there.
  const { selectedAutoService: service, ...damage } = useVehicleAndHousingStore();
  const [isWarned, setIsWarned] = useState(false);

  // Closes the warning before navigating, because a stack can keep this screen mounted underneath
  // the next one, and the warning would still be open on the way back.
  const create = () => {
    setIsWarned(false);
    navigation.navigate('FileCreated');
  };

  // At most one amount is shown. With `isReceipt` true and amounts of 1250.5 claimed and 900.5 on
  // the receipt, only "900.5 ₺" appears, in the receipt card. With `isReceipt` false it is "1250.5
  // ₺", and a claim of 0 leaves the row out altogether. The service card needs a service that is
  // present and has a name, so an entry with a blank name counts as no service.
  return (
    <StepPage button="Onayla" onContinue={() => setIsWarned(true)}>
      <View style={styles.content}>
        <Picture
          group="VehicleAndHousingDamageStack"
          name={damageType === 'vehicle' ? 'carDelivery' : 'blueHouse'}
          style={styles.picture}
        />
        <InfoCard title="Hasar Bilgileri">
          <InfoRow label="POLİÇE NUMARASI:" value={13453644} isMain />
          <InfoRow label="Dosya Numarası:" value={13453644} />
          <InfoRow label="Tarih:" value={damage.damageDate} />
          <InfoRow label="Saat:" value={damage.damageTime} />
          {!damage.isReceipt && damage.demandAmount !== 0 && (
            <InfoRow label="Talep Edilen Tutar:" value={`${damage.demandAmount} ₺`} />
          )}
        </InfoCard>
        {damage.isReceipt && (
          <InfoCard title="Fatura Bilgileri">
            <InfoRow label="Tarih:" value={damage.receiptDate} />
            <InfoRow label="Fatura Numarası:" value={damage.receiptNo} />
            <InfoRow label="Tutar:" value={`${damage.receiptAmount} ₺`} />
          </InfoCard>
        )}
        {service && service.name !== '' && <AutoService {...service} />}
      </View>
      <WarningModal
        visible={isWarned}
        setIsVisible={setIsWarned}
        header="Uyarı!"
        text="123425634 Dosya numarasıyla servisinize gitmeniz gerekmektedir. Gitmemeniz halinde 0000 0000 000 numaraları çağrı merkezimize bildirmeniz gerekmektedir."
        buttonText="Tamam"
        onPress={create}
      />
    </StepPage>
  );
}

/**
 * These fields are filled by spreading the selected service, so their names have to match those in
 * the store.
 */
interface AutoServiceProps {
  name: string;
  address: string;
  phone: string;
}

/** Who repairs the car, and whether the customer needs another one meanwhile. */
function AutoService({ name, address, phone }: AutoServiceProps) {
  // Starts unticked, and the note about the replacement car is shown only while this is true. The
  // handler's default turns a missing value into false, which keeps the state a plain boolean.
  const [wantsCar, setWantsCar] = useState(false);
  return (
    <View>
      <InfoCard title="Servis Bilgileri">
        <InfoRow value={name.toUpperCase()} isMain />
        <InfoRow label="Adres:" value={address} />
        <InfoRow label="Telefon:" value={phone} />
        <ServiceToCome caption="Takvime Ekle" />
      </InfoCard>
      <CheckBoxWithExplanation
        value={wantsCar}
        handleValue={(isTicked = false) => setWantsCar(isTicked)}
        explanation="İkame araç talep ediyorum."
      />
      {wantsCar && (
        <Text color="blueGrey" style={styles.note}>
          *İkame aracınız eksper ataması sonrasında, tarafınıza ulaştırılacaktır.
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 20 },
  picture: { alignSelf: 'center', width: '50%', height: 140 },
  note: { marginTop: 8 },
});
