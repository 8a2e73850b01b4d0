import { useNavigation } from '@react-navigation/native';
import { useForm } from '../../Components/useForm';
import { ValidatorProvider } from '../../Components/ValidatorProvider';
import { callCallCenter } from '../../controllers/callCenter';
import { AlertController, LoadingController } from '../../controllers/overlayControllers';
import { goHome } from '../../navigation';
import { isRefusal } from '../../services/client/backend.types';
import { sameSession, unchanged } from '../../services/client/lateAnswers';
import { tellFailure } from '../../services/client/tellFailure';
import { getContactQuietly } from '../../services/profile';
import type { IContact } from '../../stores';

interface Visitor {
  tckn: string;
  /** His record at the insurer, never that of another number. */
  record?: IContact;
  /** The insurer has not told his name, though he may know him. */
  hasFailed: boolean;
}

const loading = new LoadingController();
const validator = new ValidatorProvider();

/** Somebody who has not signed in says who he is: the insurer tells his name. */
export function useVisitor() {
  const navigation = useNavigation();
  const { values, set, now } = useForm({}, (): Visitor => ({ tckn: '', hasFailed: false }));

  const changeTckn = async (tckn: string) => {
    set({ tckn, record: undefined, hasFailed: false });
    if (!validator.tcknValidator(tckn)) return;
    const isSameTckn = unchanged(() => now().tckn);
    const isSameSession = sameSession();
    try {
      const record = await loading.during(() => getContactQuietly({ tckn }));
      if (isSameTckn()) set({ record, hasFailed: !record.name || !record.lastName });
    } catch (failure) {
      if (!isSameTckn()) return;
      set({ hasFailed: !isRefusal(failure) });
      if (!isSameSession() || !navigation.isFocused()) return;
      if (isRefusal(failure)) warnOfUnknown();
      else tellFailure(failure, isSameSession);
    }
  };

  return { ...values, changeTckn };
}

const warnOfUnknown = () =>
  new AlertController().warning(
    'Uyarı',
    'Girmiş olduğunuz TC kimlik numarası ile ilgili bir kullanıcı bulunamadı. Çağrı merkezimiz ile iletişime geçin.',
    [
      { label: 'Çağrı Merkezini Ara', action: callCallCenter },
      { label: 'Geri Dön', action: goHome },
    ],
  );
