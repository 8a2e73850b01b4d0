/*
 * Lets the receiver of a link confirm his e-mail address or have it deleted. The token yields the
 * receiver through useReceiver, whose details are shown and sent back with the choice. goOn checks
 * the boxes and verifyOrDeleteMail checks the receiver before anything is sent; after a success
 * the contact kept in the app is refreshed as well.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CheckBoxWithExplanation } from '../../Components/CheckBoxWithExplanation';
import { FormScrollView } from '../../Components/FormScrollView';
import { KnownField } from '../../Components/KnownField';
import { PageContainer } from '../../Components/PageContainer';
import { ReadingNotice } from '../../Components/ReadingNotice';
import { Text } from '../../Components/Text';
import { TextLink } from '../../Components/TextLink';
import { useIdentifier } from '../../Components/useIdentifier';
import { fireBaseController } from '../../controllers/fireBaseController';
import { openAddress } from '../../controllers/openAddress';
import { WebViewController } from '../../controllers/overlayControllers';
import { done } from '../../navigation/heard';
import type { EPostaTeyitlemeRoutes } from '../../navigation/routes/consentLinks';
import { getVerifyCommunication, reloadOutdatedContact } from '../../services/profile';
import { settings } from '../../settings';
import { keepDetails } from '../../stores';
import { Buttons, tellSuccess } from './Buttons';
import { usableToken, useReceiver, warnOfNobody, warnReceiver } from './useReceiver';

/** Whoever has got the link confirms his e-mail address here, or has it deleted. */
export function EPostaTeyitleme({
  route,
}: Pick<StackScreenProps<EPostaTeyitlemeRoutes, 'EPostaTeyitleme'>, 'route'>) {
  const identify = useIdentifier();
  const token = usableToken(route.params);
  // The fields are compared by length further down, so they are texts even when nobody is known.
  const { fullName, tckn, email, failed } = useReceiver(token);
  const [confirms, setConfirms] = useState(false);
  const [deletes, setDeletes] = useState(false);
  // Set when going on has failed, to offer the way home besides another try.
  const [isStuck, setIsStuck] = useState(false);

  // Warns on opening, before the receiver fills in anything, and again only if the token changes.
  useEffect(() => {
    if (!token)
      warnReceiver('Eksik / hatalı token bilgisi, lütfen daha sonra tekrar deneyiniz.', 'receipt');
  }, [token]);

  // The boxes are independent, so both or neither can be ticked; exactly one lets the request go
  // out.
  const goOn = () => {
    if (confirms && deletes) warnReceiver('Lütfen sadece bir seçim yapınız.');
    else if (confirms || deletes) return verifyOrDeleteMail();
    else {
      warnReceiver(
        'İşleminize devam edebilmek için e-posta teyit etme tercihinde bulunmanız gerekmektedir.',
      );
    }
  };

  const verifyOrDeleteMail = async () => {
    // One detail of two or more characters is enough. The health consent is stricter and insists
    // on the tckn.
    const isKnown = [email, tckn, fullName].some((text) => text.length > 1);
    if (!token || !isKnown) {
      warnOfNobody(token);
      // With no token at all the page does not count as stuck; with one that leads to nobody, the
      // way home appears.
      setIsStuck(token !== undefined);
      return;
    }
    const isKept = await done(
      async () => {
        // Since goOn has ruled out both boxes, deletes alone tells the choice: false means that
        // the address is confirmed. The test shows processType 1 in the request for the receiver
        // and 2 in this one.
        await getVerifyCommunication({ processType: 2, deleteMail: deletes, email, token });
        fireBaseController().logEvents('email_confirmed', {});
        // If he has signed in as well, his profile would bring a deleted address back.
        keepDetails(tckn, { isOutdated: true });
        // Comes after the mark above, which tells it that the kept contact has to be read again.
        await reloadOutdatedContact();
      },
      { onFailure: () => setIsStuck(true) },
    );
    if (!isKept) return;
    // Takes back the mark of an earlier try that failed.
    setIsStuck(false);
    tellSuccess();
  };

  return (
    <PageContainer edges={['bottom']}>
      <FormScrollView isInset>
        {failed && <ReadingNotice of={failed} nothing="" isLow />}
        <KnownField label="İsim Soyisim" value={fullName} />
        <KnownField label="E-Posta Adresi" value={email} />
        <KnownField label="TC Kimlik Numarası" value={tckn} />
        <CheckBoxWithExplanation
          {...identify('verifyMail')}
          value={confirms}
          handleValue={() => setConfirms(!confirms)}
          explanation="E-posta adresimi doğruluyorum."
        />
        <CheckBoxWithExplanation
          {...identify('deleteMail')}
          value={deletes}
          handleValue={() => setDeletes(!deletes)}
          explanation="E-posta adresimi sil."
        />
        <WhereToChangeContactData />
        <Buttons
          control="verifyOrDeleteMail"
          onContinue={goOn}
          offersHome={failed !== undefined || isStuck}
        />
      </FormScrollView>
    </PageContainer>
  );
}

/**
 * Read once, when the module is loaded.
 */
const { onlineBranch, app } = settings.sites;

/**
 * The first link opens inside the app, in the web view; the second goes through openAddress. The
 * explicit {' '} keeps the blank that JSX would drop at the line break.
 */
const WhereToChangeContactData = () => (
  <Text color="blueGrey" center style={styles.hint}>
    İletişim bilgilerinizi güncellemek için{' '}
    <TextLink onPress={() => new WebViewController().openWebView(onlineBranch)}>
      Online Bireysel Şube
    </TextLink>
    `imizi ya da <TextLink onPress={() => openAddress(app)}>Poliksa</TextLink> mobil uygulamamızı
    ziyaret edebilirsiniz.
  </Text>
);

const styles = StyleSheet.create({ hint: { marginTop: 32 } });
