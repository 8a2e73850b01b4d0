import type { HomeRoutes } from '../navigation/routes';

interface ComingArea {
  name: keyof HomeRoutes;
  /** What its header says. An area without one brings headers of its own. */
  title?: string;
}

/** The areas that are not built yet. Each leaves this list when a `lazyScreen` of its own takes its place. */
export const comingAreas: ComingArea[] = [
  { name: 'AutoDamagedFileDetailsMenu', title: 'Kaza Yaptım Hasar Dosyası' },
  { name: 'DamageFileDetails', title: 'Kaza Yaptım Hasar Dosyası' },
  { name: 'ReplacementCarDetails', title: 'İkame Araç Bilgileri' },
  { name: 'VehicleAssistanceInfo', title: 'İkame Araç Bilgileri' },
];
