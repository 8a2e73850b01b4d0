/*
 * Lists airports as pairs of code and name for the app to choose from.
 */
import type { IExtCodeRef } from '../../src/stores/extCodeRef.ts';

const names = {
  IST: 'İstanbul Havalimanı',
  SAW: 'İstanbul Sabiha Gökçen',
  ESB: 'Ankara Esenboğa',
  ADB: 'İzmir Adnan Menderes',
  AYT: 'Antalya',
  DLM: 'Muğla Dalaman',
  BJV: 'Muğla Milas-Bodrum',
  TZX: 'Trabzon',
  ASR: 'Kayseri',
  GZT: 'Gaziantep',
  DIY: 'Diyarbakır',
  ERZ: 'Erzurum',
  VAN: 'Van Ferit Melen',
  LHR: 'Londra Heathrow',
  FRA: 'Frankfurt',
  AMS: 'Amsterdam Schiphol',
  CDG: 'Paris Charles de Gaulle',
  FCO: 'Roma Fiumicino',
};

/**
 * Object.entries keeps the order of the table, so airports in Turkey come before those abroad.
 */
export const airports: IExtCodeRef[] = Object.entries(names).map(([extCode, value]) => ({
  extCode,
  value,
}));
