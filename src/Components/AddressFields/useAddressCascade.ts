import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { systemAlert } from '../../platform/systemAlert';
import { unchanged } from '../../services/client/lateAnswers';
import { useDaskStore, useHousingAndDaskStore, useHousingStore } from '../../stores';
import { type Area, awaited, useArea } from '../../stores/areas';
import type { Form } from '../useForm';
import {
  type AddressValues,
  type Codes,
  type Level,
  levels,
  levelsBelow,
  type Place,
  wayTo,
} from './levels';

/**
 * Leads through the national address register: what is chosen on one level is asked for what lies within
 * it. The form holds the names that the customer reads. Two places may share theirs, but never a code.
 */
export function useAddressCascade(form: Form<AddressValues>) {
  const area = useArea();
  const navigation = useNavigation();
  const [places, setPlaces] = useState<Partial<Record<keyof AddressValues, Place[]>>>({});
  const [asked, setAsked] = useState<keyof AddressValues>();
  /** The level whose places could not be read. */
  const [failed, setFailed] = useState<Level>();
  /** The codes of what has been chosen: another record with each choice, so that late answers are known. */
  const codes = useRef<Codes>({});
  /** The customer has chosen for himself: no code leads on from there. */
  const hasChosen = useRef(false);

  /** Resolves with the places of a level; nothing when they could not be read, or for a later choice. */
  const load = async (level: Level) => {
    const setFound = (found: Place[]) => setPlaces((known) => ({ ...known, [level.field]: found }));
    setAsked(level.field);
    setFailed(undefined);
    setFound([]);
    const isSameChoice = unchanged(() => codes.current);
    const found = await level.load(codes.current).catch(() => undefined);
    if (!isSameChoice()) return undefined;
    setAsked(undefined);
    if (found) setFound(found);
    else setFailed(level);
    if (found?.length === 0 && level.nothing) systemAlert('Bilgilendirme', level.nothing);
    return found;
  };

  const choose = (field: keyof AddressValues, { key, value, uavt }: Place) => {
    const below = levelsBelow(field);
    const [next] = below;
    form.set({ ...Object.fromEntries(below.map((level) => [level.field, ''])), [field]: value });
    codes.current = { ...codes.current, [field]: key };
    if (uavt) insureDwelling(area, uavt);
    return next && load(next);
  };

  const { uavtAddressDetail: dwelling } = useHousingAndDaskStore();
  /** Chooses the address that the customer has named by its code, from a level with these places on. */
  const followCode = async (from = 0, places?: Place[]) => {
    if (!dwelling || hasChosen.current) return;
    let found = places;
    for (const [field, place] of wayTo(dwelling).slice(from)) {
      if (!place.key || !place.value) return;
      found = await choose(field, place);
      if (!found?.length || !navigation.isFocused()) return;
    }
    const door = found?.find(({ uavt }) => uavt === dwelling.addressNum);
    if (door) choose('doorNo', door);
  };
  const loadAgain = async (level: Level) => {
    const found = await load(level);
    if (found?.length) awaited(() => followCode(levels.indexOf(level), found), area);
  };

  const prefill = useEffectEvent(() => followCode());
  useEffect(() => {
    awaited(prefill, area);
    return () => {
      codes.current = {};
    };
  }, [area]);

  const placesOf = (field: keyof AddressValues) => ({
    choices: places[field] ?? [],
    loading: field === asked,
    askAgain: failed?.field === field ? () => loadAgain(failed) : undefined,
  });

  return {
    placesOf,
    choose(field: keyof AddressValues, place: Place) {
      hasChosen.current = true;
      choose(field, place);
    },
  };
}

/** The code of the dwelling is what both insurances of a home are about. */
function insureDwelling(area: Area, uavtCode: string) {
  useDaskStore.in(area).setUavtCode(uavtCode);
  useHousingStore.in(area).setUavtCodeForHousing(uavtCode);
}
