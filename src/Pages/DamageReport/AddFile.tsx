import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FileModal } from '../../Components/FileModal';
import { usePickedFiles } from '../../Components/FileModal/usePickedFiles';
import { FoldingCard } from '../../Components/FoldingCard';
import { Icon } from '../../Components/Icon';
import { ScrollPageContainer } from '../../Components/PageContainer';
import { Picture } from '../../Components/Picture';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { RadiusButton } from '../../Components/RadiusButton';
import { Text } from '../../Components/Text';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import { useIdentifier } from '../../Components/useIdentifier';
import { LoadingController } from '../../controllers/overlayControllers';
import type {
  DamageReportRoutes,
  IRequestResultParams,
  IServiceRequest,
} from '../../navigation/routes/damageReport';
import { sameSession } from '../../services/client/lateAnswers';
import { createIssue } from '../../services/issues';
import { settings } from '../../settings';
import { CommonStyles, useColors } from '../../theme';
import { issueOf } from './serviceRequest';

const INFORMATION =
  'Şikayetlerinizi, önerilerinizi, kişisel verilerin korunması kanunu kapsamındaki ve diğer taleplerinizi bize iletebilirsiniz. Başvurunuz, bize ulaştığında şirketimizin talep ve şikayet sistemine kaydedilir. Ulaştığını size SMS veya e-posta ile bildiririz. İlgili birimin değerlendirmesinden sonra ek bilgi gerekirse sizinle iletişime geçilir, gerekmezse sonuç SMS veya e-posta ile paylaşılır. Çözüm önerimizi en kısa sürede size sunarız.';

const loading = new LoadingController();

/** Sends the request for a service, with what the customer adds to it. */
export function AddFile({
  route: { params: request },
  navigation,
}: StackScreenProps<DamageReportRoutes, 'AddFile'>) {
  const identify = useIdentifier();
  const { readFiles, ...picked } = usePickedFiles(undefined, Number.POSITIVE_INFINITY);
  const [isPicking, setIsPicking] = useState(false);
  const [isInformed, setIsInformed] = useState(false);
  const [message, setMessage] = useState('');

  const send = async (request: IServiceRequest): Promise<IRequestResultParams> => {
    try {
      const { issueID } = await createIssue(await readFiles(), issueOf(request, message));
      return issueID ? { success: true, issueId: issueID } : { success: false };
    } catch {
      return { success: false };
    }
  };

  const handleConfirm = async () => {
    if (!request) return;
    const isSameSession = sameSession();
    const result = await loading.during(() => send(request));
    if (isSameSession()) navigation.navigate('MessageSuccessOrFail', result);
  };

  return (
    <ScrollPageContainer style={styles.page}>
      <Text typography="h1Small" color="darkGreyBlue" center role="heading">
        Talebiniz Oluşturulmak Üzere!
      </Text>
      <Text typography="text14" color="blueGrey" center>
        Konutunuzda hasar meydana geldi ise {settings.callCenter} Müşteri İletişim Merkezimizi
        arayarak iletişime geçilmesini rica ederiz.
      </Text>
      <Attachments files={picked.files} onPress={() => setIsPicking(true)} />
      <TextInputHoveringLabel
        inputType="textarea"
        label="Mesajınız"
        value={message}
        onChangeText={setMessage}
        maxLength={500}
      />
      <FoldingCard
        icon="Info"
        title="Bilgilendirme!"
        isOpen={isInformed}
        onToggle={() => setIsInformed(!isInformed)}
        identifier={identify('information')}
      >
        <Text color="blueGrey">{INFORMATION}</Text>
      </FoldingCard>
      <Picture group="VehicleAndHousingDamageStack" name="file1" style={styles.picture} />
      <RadiusButton
        innerText="Onayla"
        disabled={request !== undefined}
        onPress={handleConfirm}
        style={styles.confirm}
      />
      <FileModal {...picked} modalVisible={isPicking} setModalVisible={setIsPicking} limit={5} />
    </ScrollPageContainer>
  );
}

interface AttachmentsProps {
  files: { size: number }[];
  onPress: () => void;
}

function Attachments({ files, onPress }: AttachmentsProps) {
  const { primary } = useColors();
  const megabytes = files.reduce((total, { size }) => total + size, 0) / 1_000_000;
  return (
    <PressableOpacity onPress={onPress} style={styles.attachments}>
      <Icon name="Bookmark" size={28} color={primary} strokeWidth={10} />
      <View style={styles.attachmentsText}>
        <Text typography="h3" color="darkGreyBlue">
          {files.length > 0 ? `Dosya Eklendi (${megabytes.toFixed(2)}MB)` : 'Dosya Ekle'}
        </Text>
        <Text color="blueGrey">
          Dosya eklemek için tıklayınız. Birden fazla dosya ekleyebilirsiniz.
        </Text>
      </View>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 16 },
  attachments: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: 'white',
    ...CommonStyles.shadow,
  },
  attachmentsText: { flex: 1, gap: 4 },
  picture: { alignSelf: 'center' },
  confirm: { marginTop: 'auto' },
});
