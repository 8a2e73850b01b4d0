/*
 * Collects the health data consent of whoever received the link. The token yields his name and
 * tckn through useReceiver, and both go back with it when he agrees. The full text is one tap away
 * on AcikRizaMetni, and the checkbox here is what counts as his consent.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckBoxWithExplanation } from '../../Components/CheckBoxWithExplanation';
import { FormScrollView } from '../../Components/FormScrollView';
import { MenuCard } from '../../Components/MenuCard';
import { PageContainer } from '../../Components/PageContainer';
import { ReadingNotice } from '../../Components/ReadingNotice';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { done } from '../../navigation/heard';
import type { SmsKvkkTeyitRoutes } from '../../navigation/routes/consentLinks';
import { getApproveKvkk } from '../../services/profile';
import { Buttons, tellSuccess } from './Buttons';
import { usableToken, useReceiver, warnOfNobody, warnReceiver } from './useReceiver';

/** Whoever has got the link allows the insurer here to use his health data. */
export function SmsKvkkTeyit({
  route,
  navigation,
}: StackScreenProps<SmsKvkkTeyitRoutes, 'SmsKvkkTeyit'>) {
  const identify = useIdentifier();
  // Anything unusable, such as the text "null", ends up as no token, and approveKvkk then sends
  // nothing.
  const token = usableToken(route.params);
  const { fullName, tckn, failed } = useReceiver(token);
  // Starts unticked, so consent takes a deliberate step.
  const [isApproved, setIsApproved] = useState(false);

  // Checks in order: the box first, then the receiver, and only then the request. A receiver
  // without a tckn is turned away even if his name is known, because the consent is recorded for
  // that number.
  const approveKvkk = async () => {
    if (!isApproved) {
      warnReceiver(
        'İşleminize devam edebilmek için Sağlık Açık Rıza Metni `ne onay vermeniz gerekmektedir.',
      );
    } else if (!token || !tckn) {
      // The token decides the message: without one a system error is told, with one that the
      // receiver's details could not be reached.
      warnOfNobody(token);
    } else if (await done(() => getApproveKvkk({ fullName, tckn, token }))) {
      // Reached only if done reports success.
      tellSuccess();
    }
  };

  return (
    <PageContainer edges={['bottom']}>
      <FormScrollView isInset contentContainerStyle={styles.page}>
        <View style={styles.note}>
          <Text typography="text14" color="darkGreyBlue">
            Sağlık Açık Rıza Beyanı’nızı vermek için aşağıdaki aydınlatma metnini okuyunuz.
          </Text>
        </View>
        <MenuCard
          control="AcikRizaMetni"
          title="Sağlık Açık Rıza Metni"
          onPress={() => navigation.navigate('AcikRizaMetni')}
        />
        {failed && <ReadingNotice of={failed} nothing="" isLow />}
        <Text typography="h2" color="darkGreyBlue">
          {fullName}
        </Text>
        <CheckBoxWithExplanation
          {...identify('smsKvkkCheckbox')}
          value={isApproved}
          handleValue={() => setIsApproved(!isApproved)}
          explanation="Sağlık Açık Rıza Metni'ni okudum, onay veriyorum."
        />
        <Buttons control="approveKvkk" onContinue={approveKvkk} offersHome={failed !== undefined} />
      </FormScrollView>
    </PageContainer>
  );
}

/**
 * The gap spaces all parts of the page evenly, so they need no margins of their own.
 */
const styles = StyleSheet.create({
  page: { gap: 20, paddingTop: 12 },
  note: { padding: 16, borderWidth: 1, borderColor: '#c9d3e2', borderRadius: 12 },
});
