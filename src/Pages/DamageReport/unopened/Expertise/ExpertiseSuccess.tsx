import { openOverHome } from '../../../../navigation';
import { ResultPage } from '../../ResultPage';

/** The appointment with the expert is made. */
export const ExpertiseSuccess = () => (
  <ResultPage
    title="Görüntülü Ekspertiz Randevunuz Oluşturuldu!"
    text="12345678910 no’lu dosya numarasını servisinize bildirebilirsiniz. Konutunuzda olmamanız halinde 0000 000 0 000 numarasından çağrı merkezimize bilgi vermeniz gerekmektedir."
    onClose={() => openOverHome('DamageOperationsStack', { screen: 'TrackFileSituation' })}
  />
);
