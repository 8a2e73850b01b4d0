import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { LoadingController } from '../../controllers/overlayControllers';
import { systemAlert } from '../../platform/systemAlert';
import { unchanged } from '../../services/client/lateAnswers';
import { useDaskStore, useHousingAndDaskStore, useHousingStore } from '../../stores';
import type { Form } from '../useForm';
import { type AddressValues, type Codes, levelsBelow, type Place, wayTo } from './levels';

const loading = new LoadingController();

/**
 * Leads through the national address register: what is chosen on one level is asked for what lies within
 * it. The form holds the names that the customer reads. Two places may share theirs, but never a code.
 */
export function useAddressCascade(form: Form<AddressValues>) {
  const navigation = useNavigation();
  const [places, setPlaces] = useState<Partial<Record<keyof AddressValues, Place[]>>>({});
  const [awaited, setAwaited] = useState<keyof AddressValues>();
  /** Another record with each choice. */
  const codes = useRef<Codes>({});

  /** Resolves with what lies within the place; nothing when it could not be read, or for a later choice. */
  const choose = async (field: keyof AddressValues, { key, value, uavt }: Place) => {
    const below = levelsBelow(field);
    const [next] = below;
    form.set({ ...Object.fromEntries(below.map((level) => [level.field, ''])), [field]: value });
    codes.current = { ...codes.current, [field]: key };
    if (uavt) insureDwelling(uavt);
    if (!next) return undefined;

    setAwaited(next.field);
    const isSameChoice = unchanged(() => codes.current);
    const found = await next
      .load(codes.current)
      // The customer has been told why. The same choice once more asks again.
      .catch(() => undefined);
    if (!isSameChoice()) return undefined;
    setAwaited(undefined);
    setPlaces((known) => ({ ...known, [next.field]: found ?? [] }));
    if (found?.length === 0 && next.nothing) systemAlert('Bilgilendirme', next.nothing);
    return found;
  };

  /** Chooses the address that the customer has named by its code. */
  const prefill = useEffectEvent(async () => {
    const { uavtAddressDetail: dwelling } = useHousingAndDaskStore.getState();
    if (!dwelling) return;
    let found: Place[] | undefined;
    for (const [field, place] of wayTo(dwelling)) {
      found = await choose(field, place);
      if (!found?.length || !navigation.isFocused()) return;
    }
    const door = found?.find(({ uavt }) => uavt === dwelling.addressNum);
    if (door) choose('doorNo', door);
  });
  useEffect(() => {
    loading.during(prefill);
    return () => {
      codes.current = {};
    };
  }, []);

  return { places, awaited, choose };
}

/** The code of the dwelling is what both insurances of a home are about. */
function insureDwelling(uavtCode: string) {
  useDaskStore.getState().setUavtCode(uavtCode);
  useHousingStore.getState().setUavtCodeForHousing(uavtCode);
}
