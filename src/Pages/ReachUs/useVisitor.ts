import { useForm } from '../../Components/useForm';
import { ValidatorProvider } from '../../Components/ValidatorProvider';
import { callCallCenter } from '../../controllers/callCenter';
import { AlertController } from '../../controllers/overlayControllers';
import { goHome } from '../../navigation';
import { heard } from '../../navigation/heard';
import { isSaidNo } from '../../services/client/backend.types';
import { tellFailure } from '../../services/client/tellFailure';
import { getContactQuietly } from '../../services/profile';
import type { IContact } from '../../stores';

interface Visitor {
  tckn: string;
  /** The visitor's record at the insurer, never that of another number. */
  record?: IContact;
  /** The insurer has not told his name, though he may know him. */
  hasFailed: boolean;
}

const validator = new ValidatorProvider();

/** Somebody who has not signed in says who he is: the insurer tells his name. */
export function useVisitor() {
  const { values, set, now } = useForm({}, (): Visitor => ({ tckn: '', hasFailed: false }));

  const changeTckn = async (tckn: string) => {
    set({ tckn, record: undefined, hasFailed: false });
    if (!validator.tcknValidator(tckn)) return;
    const record = await heard(() => getContactQuietly({ tckn }), {
      about: () => now().tckn,
      onFailure(failure) {
        set({ hasFailed: !isSaidNo(failure) });
        if (isSaidNo(failure)) warnOfUnknown();
        else tellFailure(failure);
      },
    });
    if (record) set({ record, hasFailed: !record.name || !record.lastName });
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
