/*
 * Lists the services that can be asked for on vehicle and home policies, and finds the policies
 * that allow them. The lists are plain data, while comesToVehicle recognises a demand by its exact
 * title, so a title changed in vehicleDemandTypes has to be changed there as well.
 * getDemandPolicies joins the policy store with the product records.
 */
import type { IDemandType } from '../navigation/routes/damageOperations';
import { type IPolicy, usePolicies } from '../stores';
import { isOneOf } from '.';

export const vehicleDemandTypes: readonly IDemandType[] = [
  {
    key: 32,
    title: 'ÇEKİCİ TALEBİ',
    text: 'Aracın hareketsiz kaldığı durumlarda belirlenen servise naklin sağlanması.',
  },
  {
    key: 531,
    title: 'ÖZEL ŞOFÖR TALEBİ',
    text: 'Önerilen servise ücretsiz özel şoför hizmeti ile aracın nakledilmesini ifade eder.',
  },
  {
    key: 33,
    title: 'İKAME ARAÇ',
    text: 'Onarım süresince, poliçedeki limitlerle tahsis edilecek araçtır.',
  },
  {
    key: 465,
    title: 'ÖZEL ONARIM TEKNİKLERİ',
    text: 'Araç içi donanımının ve elektronik sistemlerinin onarımı.',
  },
];

/**
 * Four of these share key 331, so the key alone does not tell them apart; the title does.
 */
export const housingDemandTypes: readonly IDemandType[] = [
  {
    key: 331,
    title: 'ELEKTRİK TESİSATI YARDIM',
    text: 'Elektrik tesisatındaki zararlar için uygulanacak acil tamir hizmetidir.',
  },
  {
    key: 331,
    title: 'CAM KIRILMASI YARDIM',
    text: 'Dış cephe camlarının kırılması halinde değişim ve tamirat işlemleridir.',
  },
  {
    key: 331,
    title: 'SU TESİSATI YARDIM',
    text: 'Konutun, su tesisatındaki zararlara ilişkin acil tamir müdahalesidir.',
  },
  {
    key: 540,
    title: 'KOMBİ - KLİMA SERVİSİ',
    text: 'Yılda 1 defalık ücretsiz verilen, ev tipi kombi ve klima bakım hizmetidir.',
  },
  {
    key: 331,
    title: 'ÇİLİNGİR SERVİSİ',
    text: 'Konut giriş kapısındaki kilitlere sağlanacak acil tamir hizmetidir.',
  },
];

/** For these the insurer has to know where the car stands. */
export const comesToVehicle = ({ title }: IDemandType) =>
  ['ÖZEL ŞOFÖR TALEBİ', 'İKAME ARAÇ', 'ÇEKİCİ TALEBİ'].includes(title);

/** Of the cards of what is insured, and of its services. */
export const damageColors = { vehicle: 'rgb(242, 194, 119)', housing: 'rgb(217, 123, 122)' };

/** The customer's policies that services can be asked for on. */
export function getDemandPolicies(group: string): IPolicy[] {
  // Read once from the store without subscribing, so a later change of the policies does not reach
  // the caller. A group without an entry gives an empty list.
  const held = usePolicies.getState().activePolicies[group] ?? [];
  // Within the vehicle group, a policy of type 701 stays and one of type 410 drops out.
  return held.filter(({ policyType }) => isOneOf('withServices', policyType.extCode));
}
