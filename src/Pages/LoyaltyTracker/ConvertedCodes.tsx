import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { EmptyList } from '../../Components/EmptyList';
import { PageContainer } from '../../Components/PageContainer';
import { Picture } from '../../Components/Picture';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { AlertController } from '../../controllers/overlayControllers';
import type { ProfileRoutes } from '../../navigation/routes/profile';
import { copy } from '../../platform/clipboard';
import type { IContactGift } from '../../services/userpoint';
import { CommonStyles } from '../../theme';
import { isStillValid } from './isStillValid';

/** The gift codes that the customer got for his points. */
export function ConvertedCodes({
  route,
}: Pick<StackScreenProps<ProfileRoutes, 'ConvertedCodes'>, 'route'>) {
  const [copied, setCopied] = useState<string>();

  const copyCode = async (code: string) => {
    if (!(await copy(code))) return;
    setCopied(code);
    new AlertController().successAlert(
      'Başarılı',
      `${code} kodu başarıyla kopyalandı!`,
      [{ label: 'Tamam', action: () => undefined }],
      'checkmark',
    );
  };

  return (
    <PageContainer noHorizontalPadding edges={['bottom']}>
      <FlatList
        data={route.params.giftList}
        keyExtractor={(_, position) => String(position)}
        renderItem={({ item }) => (
          <CodeCard gift={item} isCopied={item.giftCode === copied} onCopy={copyCode} />
        )}
        ListEmptyComponent={
          <EmptyList
            picture={<Picture group="wallet" name="passiveCoupon" style={styles.picture} />}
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
  onCopy: (code: string) => void;
}

function CodeCard({
  gift: { giftSubType, giftCode, point, expireDate },
  isCopied,
  onCopy,
}: CodeCardProps) {
  const identify = useIdentifier();
  const { width } = useWindowDimensions();
  const isValid = isStillValid(expireDate);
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
        <View style={styles.code}>
          <Text typography="h3" color="darkGreyBlue" selectable style={styles.codeText}>
            {giftCode || '-'}
          </Text>
          {!!giftCode && (
            <PressableOpacity
              {...identify('pressable-copyCode')}
              hitSlop={16}
              onPress={() => onCopy(giftCode)}
            >
              <View role="img" aria-label={isCopied ? 'Kopyalandı' : 'Kopyala'}>
                <Picture group="wallet" name={isCopied ? 'tabler_copied' : 'tabler_copy'} />
              </View>
            </PressableOpacity>
          )}
        </View>
        <Text color="blueGrey" style={styles.points}>
          {point} Puan
        </Text>
      </View>
    </View>
  );
}

const BLUE = '#1099FF';
const GREY = '#CED0DD';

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
  code: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  codeText: { flexShrink: 1 },
  points: { fontSize: 13 },
});
