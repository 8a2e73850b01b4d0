import { readFormDay } from '../../../../dayjs';
import type {
  DamageQuestionRoutes,
  DamageReportRoutes,
  IStuffAndNeighbourAnswers,
} from '../../../../navigation/routes/damageReport';

/**
 * Which question follows which. It depends on what was damaged, what has happened, and the answers so
 * far; an answer is its position in the question's list.
 */

interface Damage {
  damageType: string;
  /** What has happened, such as "YANGIN". */
  demandType: string;
  /** Says more about a fire, a disaster or an evil deed. */
  disasterType: string;
}

export type Page = keyof DamageQuestionRoutes | keyof DamageReportRoutes;

export const YES = 0;

const FIRE = 'YANGIN';
const DISASTER = 'DOĞAL AFET HASARLARI';
const MALICE = 'KÖTÜ NİYETLİ HAREKETLER';
const GLASS = 'CAM KIRILMASI HASARLARI';
const WATER = 'DAHİLİ SU HASARLARI';
const THEFT = 'HIRSIZLIK';
const ELECTRONICS = 'ELEKTRONİK CİHAZ ARIZASI';

export const disasterTypes: Record<string, string[]> = {
  [FIRE]: ['Yangın', 'Yıldırım', 'İnfilak', 'Duman'],
  [DISASTER]: ['Fırtına', 'Dolu', 'Deprem', 'Yer Kayması'],
  [MALICE]: ['Terör', 'Halk Hareketi - Lokavt - Kargaşa', 'Kötü Niyetli Hareketler'],
};

const firstQuestions: Record<string, Page> = {
  [FIRE]: 'DamageFireType',
  [DISASTER]: 'DamageFireType',
  [MALICE]: 'DamageFireType',
  [GLASS]: 'WhichWindows',
  [ELECTRONICS]: 'DamagedElectronics',
};

/** The term of the sample policy. Both days lie outside. */
const TERM = { begin: '2021-01-01', end: '2022-01-01' };

/** `date` is "DD/MM/YYYY". */
export function afterDate(
  { damageType, demandType }: Damage,
  date: string,
): Page | 'not insured' | undefined {
  if (damageType === 'vehicle') return 'AccidentType';
  if (damageType !== 'housing') return undefined;
  const day = readFormDay(date);
  const isInsured = day.isAfter(TERM.begin, 'day') && day.isBefore(TERM.end, 'day');
  if (!isInsured) return 'not insured';
  return firstQuestions[demandType] ?? 'IsStuffDamaged';
}

export const afterStuff = ({ demandType }: Damage): Page =>
  [THEFT, DISASTER, MALICE].includes(demandType) ? 'IsBuildingDamaged' : 'IsNeighbourDamaged';

export const afterNeighbours = ({ demandType }: Damage): Page =>
  [WATER, FIRE].includes(demandType) ? 'IsBuildingDamaged' : 'IsRepairComplete';

export function afterBuilding(
  { demandType, disasterType }: Damage,
  { selected1, selected2 }: Partial<IStuffAndNeighbourAnswers>,
  building: number,
): Page {
  if (demandType === WATER) {
    const isAnythingDamaged = [selected1, selected2, building].includes(YES);
    return isAnythingDamaged ? 'IsRepairComplete' : 'IsInstallationDamaged';
  }
  const reachesNeighbours =
    [DISASTER, MALICE, THEFT].includes(demandType) &&
    ['Fırtına', 'Dolu', 'Yer Kayması'].includes(disasterType);
  return reachesNeighbours ? 'IsNeighbourDamaged' : 'IsRepairComplete';
}

export function afterRepair({ damageType }: Damage, isComplete: boolean): Page | undefined {
  if (damageType !== 'vehicle' && damageType !== 'housing') return undefined;
  if (isComplete) return 'IsThereReceipt';
  return damageType === 'vehicle' ? 'AutoServiceMapDate' : 'ExpertiseQuestion';
}
