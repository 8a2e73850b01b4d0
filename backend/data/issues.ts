/*
 * Keeps the requests of customers in memory, along with the categories, relations and reasons they
 * can name. report looks up the category, builds the record and puts it in front with its owner;
 * issuesOf reads the records of one owner back in that order.
 */
import type { IVehicleIssueRelation } from '../../src/services/claim.ts';
import type { IIssue, IIssueCategory } from '../../src/services/issues.ts';
import type { InsurerKey } from '../../src/stores/offer.ts';
import { refuse } from '../refusal.ts';
import type { Customer } from './customers.ts';
import { nextIssueNumber } from './numbers.ts';

interface Issue {
  owner: Customer;
  record: IIssue;
}

/**
 * Ordered by when report was called, not by issueDate: an older date reported later still comes
 * first.
 */
const issues: Issue[] = [];

/** What a message to the insurer can be about. */
export const messageCategories: IIssueCategory[] = [
  { categoryID: '501', categoryName: 'Bilgi Talebi' },
  { categoryID: '502', categoryName: 'Öneri' },
  { categoryID: '503', categoryName: 'Şikayet' },
  { categoryID: '504', categoryName: 'Teşekkür' },
  { categoryID: '688', categoryName: 'Tulvar Bankası Talepleri' },
];

/** The app asks for these by their number alone. */
const serviceCategories: IIssueCategory[] = [
  { categoryID: '13', categoryName: 'Asistans Hizmetleri' },
  { categoryID: '32', categoryName: 'Çekici Talebi' },
  { categoryID: '33', categoryName: 'İkame Araç' },
  { categoryID: '116', categoryName: 'İkame Araç Süre Uzatımı' },
  { categoryID: '118', categoryName: 'Trafik Poliçesi İptali' },
  { categoryID: '331', categoryName: 'Konut Yardım Hizmetleri' },
  { categoryID: '450', categoryName: 'Kişisel Verilerin Silinmesi' },
  { categoryID: '465', categoryName: 'Özel Onarım Teknikleri' },
  { categoryID: '531', categoryName: 'Özel Şoför Talebi' },
  { categoryID: '540', categoryName: 'Kombi - Klima Servisi' },
];

/**
 * Compared as text, so the number 13 and the string '13' find the same category. A number in
 * neither list goes to refuse.
 */
const categoryWithId = (id: InsurerKey) =>
  [...messageCategories, ...serviceCategories].find(
    ({ categoryID }) => categoryID === String(id),
  ) ?? refuse('Lütfen talebinizin konusunu seçiniz.');

export const relations: Record<string, string> = {
  1: 'Kendisi',
  2: 'Eşi',
  3: 'Çocuğu',
  4: 'Annesi / Babası',
  5: 'Diğer',
};

/** Why a replacement car is needed for longer. */
export const extensionReasons: IVehicleIssueRelation[] = [
  { code: '9104', value: 'Yedek parça bekleniyor' },
  { code: '9101', value: 'Onarım devam ediyor' },
  { code: '9107', value: 'Ek hasar tespit edildi' },
  { code: '9102', value: 'Eksper incelemesi sürüyor' },
];

/**
 * One object shared by all open issues, so a change to it through one record would show in the
 * others.
 */
const open = {
  customerResolutionStatusName: 'Açık',
  customerResolutionStatusDescription: 'İnceleniyor',
};
const closed = {
  customerResolutionStatusName: 'Kapatıldı',
  customerResolutionStatusDescription: 'Kapatıldı',
};

interface Request {
  categoryId: InsurerKey;
  text: string;
  date: string;
  /**
   * May be left out; report then takes the issue as open.
   */
  isClosed?: boolean;
}

/**
 * The record returned is the one that is kept, so what a caller changes in it shows up in
 * issuesOf. The owner is kept beside it and compared by identity, so it must be the same object in
 * both calls.
 */
export function report(owner: Customer, { categoryId, text, date, isClosed = false }: Request) {
  const record: IIssue = {
    issueID: nextIssueNumber(),
    issueDate: date,
    category: categoryWithId(categoryId),
    customerResolutionStatus: isClosed ? closed : open,
    issuerDescription: text,
  };
  issues.unshift({ owner, record });
  return record;
}

/** The newest first. */
export const issuesOf = (owner: Customer) =>
  issues.filter((issue) => issue.owner === owner).map(({ record }) => record);
