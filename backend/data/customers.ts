import type {
  IContact,
  IContactAddress,
  IContactEmail,
  IContactPhone,
  IKormoBranch,
} from '../../src/stores/useContact.ts';
import { refuse } from '../refusal.ts';
import { dwellingWithCode } from './addressRegister.ts';
import { inDays, inMonths, today, written } from './dates.ts';
import { nextCustomerNumber } from './numbers.ts';
import { pick } from './pick.ts';

export interface Customer {
  /** The insurer's record of the customer, as the app reads it. */
  record: IContact & {
    phoneNumber: IContactPhone;
    emailList: IContactEmail[];
    /** His relatives, as he told of them. */
    contactRelationshipList: unknown[];
  };
  /** The phone number is known to be the customer's own. Without that nobody can sign in. */
  verified: boolean;
  campaignApproval: boolean;
  personalApproval: boolean;
  /** The branch of the partner bank that the customer belongs to. */
  branch?: IKormoBranch;
  /** Address of the profile photo, from the root of this server. */
  photo?: string;
}

export const bankEmployee = { extCode: '916', value: 'Türkiye Tulvar Bankası A.Ş. - Çalışan' };

/** In Çeşme. It has no earthquake insurance. */
const SUMMER_HOUSE = '3509012302';

/** Has policies of every group; the casco of her car and both insurances of her home are due for renewal. */
export const ayse: Customer = {
  record: {
    ...person('11111111110', 'Ayşe', 'Yılmaz', 'female'),
    dateOfBirth: '14-05-1986',
    cityOfBirth: 'İzmir',
    vlmProfession: { extCode: '1203', value: 'Mühendislik - İnşaat Mühendisi' },
    phoneNumber: phone('5301111111'),
    email: email('ayse.yilmaz@ornek.com'),
    emailList: [email('ayse.yilmaz@ornek.com'), email('ayse@yilmazproje.com', false)],
    addresses: [home('3423002554'), home(SUMMER_HOUSE)],
    affinities: [{ affinity: { extCode: '305', value: 'Anadolu Mühendisler Derneği' } }],
    contactBankAccountList: [
      {
        bankAccountId: '90011',
        cardToken: '5d1f0c3a-7b52-4c43-9a38-0d6e1f6f2a11',
        cardType: 'VISA',
        bankName: 'Tulvar Bankası',
        creditCardHolderName: 'AYŞE YILMAZ',
        cardNumber: '454360******1234',
      },
      {
        bankAccountId: '90012',
        cardToken: 'c0a4e7b2-1d3f-4f6a-8e59-7b2c9d4a6e30',
        cardType: 'Mastercard',
        bankName: 'Meltem Bankası',
        creditCardHolderName: 'AYŞE YILMAZ',
        cardNumber: '521830******5678',
      },
    ],
    campaignList: [
      {
        campaignType: 'MAVURO',
        campaignCode: 'MVR-7K2P-94',
        startDate: written(inDays(-20)),
        endDate: written(inDays(40)),
      },
      {
        campaignType: 'MAVURO',
        campaignCode: 'MVR-5T9B-62',
        startDate: written(inDays(-8)),
        endDate: written(inDays(54)),
      },
      {
        campaignType: 'MAVURO',
        campaignCode: 'MVR-3D8X-17',
        startDate: written(inMonths(-5)),
        endDate: written(inMonths(-2)),
      },
    ],
  },
  verified: true,
  campaignApproval: false,
  personalApproval: true,
  photo: '/files/portrait/woman',
};

/** Comes from the partner bank's app and belongs to one of its branches. */
export const mehmet: Customer = {
  record: {
    ...person('22222222220', 'Mehmet', 'Demir', 'male'),
    dateOfBirth: '02-11-1979',
    cityOfBirth: 'Ankara',
    vlmProfession: { extCode: '1302', value: 'Finans - Bankacı' },
    phoneNumber: phone('5302222222'),
    email: email('mehmet.demir@ornek.com'),
    emailList: [email('mehmet.demir@ornek.com')],
    addresses: [home('0607007268')],
    affinities: [{ affinity: bankEmployee }],
  },
  verified: true,
  campaignApproval: true,
  personalApproval: true,
  branch: { branchCode: '611042', branchName: 'Tulvar Bankası Kızılay Şubesi' },
  photo: '/files/portrait/man-beard',
};

/** His phone number was never verified: he can buy insurance, but not sign in. */
export const can: Customer = {
  record: {
    ...person('33333333330', 'Can', 'Kaya', 'male'),
    dateOfBirth: '23-08-1994',
    cityOfBirth: 'Trabzon',
    phoneNumber: phone('5303333333', false),
  },
  verified: false,
  campaignApproval: false,
  personalApproval: false,
};

/** Whom a developer can be. Everybody else with a valid TCKN is unknown and can register. */
export const sampleCustomers = [
  { customer: ayse, shows: 'has policies of every group, three of them due for renewal' },
  { customer: mehmet, shows: 'came from a branch of the partner bank' },
  { customer: can, shows: 'has not had his identity verified' },
];

const customers = sampleCustomers.map(({ customer }) => customer);

export const customerWithTckn = (tckn: string) =>
  customers.find(({ record }) => record.tckn === tckn);

export const customerWithNumber = (externalContactNumber: string) =>
  customers.find(({ record }) => record.externalContactNumber === externalContactNumber);

/** Whoever buys need not have signed in. */
export const buyerWithNumber = (externalContactNumber: string) =>
  customerWithNumber(externalContactNumber) ?? refuse('Müşteri kaydı bulunamadı.');

interface Registration {
  tckn: string;
  phoneNumber: string;
  /** "DD-MM-YYYY", followed by a time. */
  birthDate: string;
  email?: string;
}

/** Makes an unknown person a customer. His name comes from the population register. */
export function register({ tckn, phoneNumber, birthDate, email: address }: Registration) {
  const [name, lastName, gender] = inPopulationRegister(tckn);
  const emailList = address ? [email(address, false)] : [];
  const customer: Customer = {
    record: {
      ...person(tckn, name, lastName, gender),
      dateOfBirth: birthDate.slice(0, 10),
      cityOfBirth: 'Eskişehir',
      phoneNumber: phone(phoneNumber),
      email: emailList[0] ?? null,
      emailList,
    },
    verified: true,
    campaignApproval: false,
    personalApproval: false,
  };
  customers.push(customer);
  return customer;
}

type Name = [name: string, lastName: string, gender: 'female' | 'male'];

const inPopulationRegister = (tckn: string): Name =>
  pick<Name>(
    [
      ['Elif', 'Şahin', 'female'],
      ['Burak', 'Çelik', 'male'],
      ['Zeynep', 'Aydın', 'female'],
      ['Emre', 'Öztürk', 'male'],
      ['Gizem', 'Arslan', 'female'],
      ['Oğuz', 'Yıldırım', 'male'],
    ],
    tckn,
  );

export function email(address: string, verified = true): IContactEmail {
  return { email: address, emailType: 'Kişisel', updateDate: written(today()), verified };
}

export function phone(phoneNumber: string, verified = true): IContactPhone {
  return { phoneNumber, type: 'Cep', updateDate: written(today()), verified };
}

function home(uavtCode: string): IContactAddress {
  const { cityCode, cityNameText, districtCode, districtNameText, ...home } =
    dwellingWithCode(uavtCode);
  const street = `${home.quarterNameText} ${home.streetNameText}`;
  const door = `No: ${home.outerDoorNum} D: ${home.innerDoorNum}`;
  return {
    type: { extCode: 'EV', value: 'Ev' },
    city: { extCode: cityCode, value: cityNameText },
    county: { extCode: districtCode, value: districtNameText },
    freeFormatAddress: `${street} ${door} ${districtNameText} / ${cityNameText}`,
    uavtCode,
  };
}

function person(tckn: string, name: string, lastName: string, gender: 'female' | 'male') {
  return {
    tckn,
    externalContactNumber: nextCustomerNumber(),
    name,
    lastName,
    gender:
      gender === 'female' ? { extCode: '2', value: 'Kadın' } : { extCode: '1', value: 'Erkek' },
    registeredCountry: 'Türkiye',
    vlmProfession: null,
    email: null,
    emailList: [],
    addresses: [],
    affinities: [],
    contactRelationshipList: [],
    contactBankAccountList: [],
    campaignList: [],
    showLoginPrompt: false,
  };
}
