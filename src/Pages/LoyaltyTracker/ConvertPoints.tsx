/*
 * Lets a customer choose a platform, enter an amount and turn points into a gift code after
 * confirming. The gift list is read when the page is shown; the chosen gift decides which balance
 * applies, and the amount is checked against it. The button opens a dialog, and accepting that
 * hands amount and gift to useConversion. Once this holds a conversion, the result is shown with
 * the name of the platform.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Amount } from '../../Components/Amount';
import { choicesOf, NamedChoiceField } from '../../Components/ChoiceField';
import { FootButton } from '../../Components/FootButton';
import { FormScrollView } from '../../Components/FormScrollView';
import { DialogWindow } from '../../Components/Overlays/DialogWindow';
import { PageContainer } from '../../Components/PageContainer';
import { Text } from '../../Components/Text';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import { useIdentifier } from '../../Components/useIdentifier';
import { useReading } from '../../Components/useReading';
import type { ProfileRoutes } from '../../navigation/routes/profile';
import { getGiftList, type IGift } from '../../services/gifts';
import { settings } from '../../settings';
import { amountFault } from './amountFault';
import { PointsConverted } from './PointsConverted';
import { useConversion } from './useConversion';

/**
 * Both are compared with the giftName of a gift, so they must match the names in the gift list
 * exactly.
 */
const { fuelStations, marketplace } = settings.gifts;

const QUESTION =
  'Seçtiğiniz platform için belirlediğiniz puan karşılığında dönüştürme işlemi yapılacaktır. Onay vermeniz durumunda, puanlarınız eski haline dönüştürülemeyecektir. Onaylıyor musunuz?';
/**
 * Stands below the question in the dialog for all platforms but the marketplace, which gets its
 * own text on where to enter the code.
 */
const SHARED_PHONE =
  '(Puanlarınızın dönüştürülebilmesi amacıyla telefon numarası bilginiz ilgili kurumla paylaşılacak ve ilgili kurumca bilgilendirme SMS’i gönderilecektir)';
const MARKETPLACE_COUPON = `(${marketplace} kodunuzu ${marketplace} uygulamasında Kuponlarım başlığı altında “kupon kodu ekle“ alanından girerek sayfada listelenen kuponlar alanına tanımlayabilirsiniz.)`;

/** Turns points into a gift code of a platform that the customer chooses. */
export function ConvertPoints({
  route,
}: Pick<StackScreenProps<ProfileRoutes, 'ConvertPoints'>, 'route'>) {
  const { totalPoints, vsPoints, tarvoCascoLoyaltyPoints } = route.params;
  const identify = useIdentifier();
  const gifts = useReading(readGifts);
  // Undefined until a platform is chosen. The whole gift is kept, because the conversion needs
  // more than its name.
  const [gift, setGift] = useState<IGift>();
  // Kept as the text in the field, which may be empty or half typed, and turned into a number when
  // the customer accepts.
  const [point, setPoint] = useState('');
  const [isAsking, setIsAsking] = useState(false);
  const { conversion, convert } = useConversion();

  // One kind of gift is paid with loyalty points, any other with vsPoints. With a total of 150,
  // 100 vsPoints and 50 loyalty points, the page shows 150 before a choice, 100 for a vsPoint gift
  // and 50 for a tarvoCascoPoint gift.
  const balance = gift?.pointTypeName === 'tarvoCascoPoint' ? tarvoCascoLoyaltyPoints : vsPoints;
  // Worked out anew at each render, so it follows both the typing and a change of platform.
  const fault = amountFault(point, balance);
  const isMarketplace = gift?.giftName === marketplace;

  const close = () => setIsAsking(false);
  // Starts the conversion the customer has confirmed. The check of the gift also narrows its type
  // for the call below.
  const accept = async () => {
    // A dialog that fades away can still be pressed.
    if (!isAsking || !gift) return;
    // Closed before the wait, so that a further press on the fading dialog finds isAsking false. A
    // dialog that is opened again passes this check; a second try during a running conversion is
    // left to convert.
    close();
    await convert(Number(point), gift);
  };

  return (
    <PageContainer edges={['bottom']}>
      <FormScrollView isInset contentContainerStyle={styles.content}>
        {!(gift && fuelStations.includes(gift.giftName)) && (
          <Text typography="text14" color="blueGrey">
            Puanlarınızı kullanmak istediğiniz platformu seçtikten sonra belirlediğiniz puana
            karşılık tarafınıza bir kampanya kodu oluşturulacaktır.
          </Text>
        )}
        <NamedChoiceField
          {...identify('platform')}
          list={identify('giftList')}
          label="Puanın Kullanılacağı Platform"
          value={gift?.giftName}
          onChoose={(choice) => {
            setGift(choice.gift);
            // An amount belongs to the balance it was typed for: 100 fits 100 vsPoints but not 50
            // loyalty points.
            setPoint('');
          }}
          {...choicesOf(gifts)}
        />
        <View style={styles.balance}>
          <Text typography="h3" color="darkGreyBlue">
            Dönüştürülebilir Puan
          </Text>
          <Amount typography="h2" color="primary" text={String(gift ? balance : totalPoints)} />
        </View>
        {gift && (
          <View>
            <TextInputHoveringLabel
              {...identify('point')}
              label="Dönüştürülebilr Puan"
              keyboardType="number-pad"
              value={point}
              onChangeText={setPoint}
            />
            {fault && (
              <Text role="alert" color="coral" style={styles.fault}>
                * {fault}
              </Text>
            )}
          </View>
        )}
        {isMarketplace && (
          <Text color="blueGrey" style={styles.note}>
            {marketplace} koduna dönüşen puanlarınız cep telefonu, dijital servis, külçe altın ve
            altın takı satın alımlarında kullanılmamaktadır.
          </Text>
        )}
        <FootButton
          {...identify('continueButton')}
          innerText="Dönüştür"
          disabled={gift !== undefined && !fault}
          width={280}
          onPress={() => setIsAsking(true)}
        />
      </FormScrollView>
      <DialogWindow
        isOpen={isAsking}
        title="Puan Dönüştürme"
        message={`${QUESTION}\n${isMarketplace ? MARKETPLACE_COUPON : SHARED_PHONE}`}
        buttons={[
          { label: 'Onayla', action: accept },
          { label: 'Vazgeç', action: close },
        ]}
        onClose={close}
        identifiers={{
          close: identify('convertPointsClose'),
          buttons: [identify('convertPointsAccept'), identify('convertPointsCancel')],
        }}
      />
      {gift && conversion && <PointsConverted platform={gift.giftName} {...conversion} />}
    </PageContainer>
  );
}

/** What a customer can have now, for as many points as he likes. */
async function readGifts() {
  // A failure is not caught here, so it reaches useReading as a rejected promise.
  const { giftList } = await getGiftList();
  // Both conditions must hold. The name becomes the value that the field shows, and the gift
  // travels along so that onChoose can store it without looking it up again.
  return giftList
    .filter(({ isAvailable, isFreeFormat }) => isAvailable && isFreeFormat)
    .map((gift) => ({ value: gift.giftName, gift }));
}

/**
 * With space-between the caption of the balance stands at the left edge and the number at the
 * right.
 */
const styles = StyleSheet.create({
  content: { paddingTop: 30 },
  balance: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 20,
  },
  fault: { marginTop: 6 },
  note: { marginTop: 50 },
});
