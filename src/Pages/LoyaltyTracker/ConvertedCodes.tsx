/*
 * Shows the gift codes that arrive as a route parameter, so nothing is fetched here and an empty
 * list leads to a notice. Each gift becomes a card whose colour and picture depend on whether it
 * is still valid. The page holds one piece of state, the code copied last. A card reports its copy
 * upwards, the page stores that code and raises an alert, and on the next render the cards are
 * told whether their own code is the stored one.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Amount } from '../../Components/Amount';
import { EmptyList } from '../../Components/EmptyList';
import { PageContainer } from '../../Components/PageContainer';
import { Picture } from '../../Components/Picture';
import { Text } from '../../Components/Text';
import { AlertController } from '../../controllers/overlayControllers';
import type { ProfileRoutes } from '../../navigation/routes/profile';
import type { IContactGift } from '../../services/userpoint';
import { CommonStyles } from '../../theme';
import { CopyableCode } from './CopyableCode';
import { isStillValid } from './isStillValid';

/** The gift codes that the customer got for his points. */
export function ConvertedCodes({
  route,
}: Pick<StackScreenProps<ProfileRoutes, 'ConvertedCodes'>, 'route'>) {
  // Holds a single code, so copying a second one takes the mark off the first. It is undefined
  // until something has been copied.
  const [copied, setCopied] = useState<string>();

  // Runs only after the clipboard has taken the code, because CopyableCode holds the call back
  // otherwise.
  const tellCopied = (code: string) => {
    setCopied(code);
    new AlertController().successAlert(
      'Başarılı',
      `${code} kodu başarıyla kopyalandı!`,
      [{ label: 'Tamam', action: () => undefined }],
      'checkmark',
    );
  };

  // The position can serve as key because the list comes whole from the route and is not reordered
  // here.
  return (
    <PageContainer noHorizontalPadding edges={['bottom']}>
      <FlatList
        data={route.params.giftList}
        keyExtractor={(_, position) => String(position)}
        renderItem={({ item }) => (
          <CodeCard gift={item} isCopied={item.giftCode === copied} onCopied={tellCopied} />
        )}
        ListEmptyComponent={
          <EmptyList
            picture={<Picture group="wallet" name="noCodes" />}
            text="Dönüştürülmüş kodunuz bulunmamaktadır."
          />
        }
        contentContainerStyle={styles.codes}
      />
    </PageContainer>
  );
}

interface CodeCardProps {
  gift: IContactGift;
  /** It is the one that was copied last. */
  isCopied: boolean;
  /**
   * Receives the code itself, so one handler of the page serves every card.
   */
  onCopied: (code: string) => void;
}

function CodeCard({
  gift: { giftSubType, giftCode, point, expireDate },
  isCopied,
  onCopied,
}: CodeCardProps) {
  const { width } = useWindowDimensions();
  // Settles the border and the picture only. A code that has run out is still listed and can still
  // be copied.
  const isValid = isStillValid(expireDate);
  // A gift without a code gets a dash and no copy button. A value of 0 points is still shown,
  // since only undefined hides that line.
  return (
    <View
      style={[styles.card, { width: width / 1.2 }, { borderBottomColor: isValid ? BLUE : GREY }]}
    >
      <Picture
        group="wallet"
        name={isValid ? 'activeCoupon' : 'passiveCoupon'}
        style={styles.picture}
      />
      <View style={styles.texts}>
        <Text typography="h2" color="primary" style={styles.platform}>
          {giftSubType}
        </Text>
        {giftCode ? (
          <CopyableCode
            typography="h3"
            code={giftCode}
            isCopied={isCopied}
            onCopied={() => onCopied(giftCode)}
          />
        ) : (
          <Text typography="h3" color="darkGreyBlue">
            -
          </Text>
        )}
        {point !== undefined && (
          <Amount color="blueGrey" text={`${point} Puan`} style={styles.points} />
        )}
      </View>
    </View>
  );
}

const BLUE = '#1099FF';
const GREY = '#CED0DD';

/**
 * The content grows to the height of the list, which gives the notice for an empty list the whole
 * page to stand in.
 */
const styles = StyleSheet.create({
  codes: { flexGrow: 1, alignItems: 'center', gap: 20, paddingVertical: 20 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderBottomWidth: 8,
    ...CommonStyles.card,
  },
  picture: { width: 70, height: 80 },
  texts: { flex: 1, gap: 6 },
  platform: { fontSize: 17 },
  points: { fontSize: 13 },
});
