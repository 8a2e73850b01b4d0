import type { StackScreenProps } from '@react-navigation/stack';
import type { DamageReportRoutes } from '../../../navigation/routes/damageReport';
import { ResultPage } from '../ResultPage';

/** The damage notice has a file number. */
export const FileCreated = () => (
  <ResultPage
    title="Dosyanız Başarıyla Oluşturuldu!"
    text="12345678910 no’lu dosya numarasını servisinize bildirebilirsiniz. Servise gitmemeniz halinde 0000 000 0 000 numarasından çağrı merkezimize bilgi vermeniz gerekmektedir."
  />
);

/** The photos of a small repair are all that is needed. */
export const SuccessOrFail = () => (
  <ResultPage
    title="İşlem Başarıyla Tamamlandı!"
    text="Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut labore et dolore magna."
  />
);

/** The replacement car is handed over. The customer is asked how that went. */
export const CarSuccess = ({ navigation }: StackScreenProps<DamageReportRoutes, 'CarSuccess'>) => (
  <ResultPage
    title="Yedek Araç Teslim İşleminiz Başarılı!"
    text="Lorem ipsum dolor sit amet, consectetur adipiscing elit."
    onClose={() => navigation.navigate('RateCarDeliveryService')}
  />
);

export const RateSuccess = () => (
  <ResultPage title="Değerlendirmeni Aldık!" text="Değerlendirmen için teşekkürler." />
);
