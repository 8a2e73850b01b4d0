import { openOverHome } from '../../controllers/navigation';
import {
  type ChosenProduct,
  findProduct,
  useHousingAndDaskStore,
  useInsurance,
} from '../../stores';
import { getParameterByName } from '../GlobalFunctions';

/** What the form that accident and cyber insurance share is opened with. */
export type IInsuranceDetailsItem = ChosenProduct;

/** A product that links and notifications lead to, and the way to its first page. */
export interface Purchase {
  /** A policy type that the catalogue finds the product by. */
  policyType: number;
  /** For the pages that housing and earthquake insurance share. */
  insuranceType?: 'Housing' | 'DASK';
  /** Within the area of all products. */
  route: { screen: string; params?: object };
}

const form = (item: Pick<IInsuranceDetailsItem, 'name' | 'value' | 'extCode' | 'code'>) => ({
  screen: 'InsuranceDetails',
  params: { item: { ...item, description: '', routeTo: '' } satisfies IInsuranceDetailsItem },
});

export const purchases = {
  traffic: { policyType: 410, route: { screen: 'TrafficInsuranceStack' } },
  casco: { policyType: 701, route: { screen: 'CascoInsuranceStack' } },
  greenCard: {
    policyType: 416,
    route: { screen: 'GreenCardStack', params: { screen: 'GreenCardFlow' } },
  },
  housing: { policyType: 732, insuranceType: 'Housing', route: { screen: 'HousingNavigator' } },
  dask: { policyType: 800, insuranceType: 'DASK', route: { screen: 'DaskNavigator' } },
  phone: { policyType: 463, route: { screen: 'PhoneInsuranceStack' } },
  travel: { policyType: 710, route: { screen: 'TravelStack', params: { screen: 'TravelAbroad' } } },
  flightDelay: { policyType: 486, route: { screen: 'TravelStack', params: { screen: 'Serdo' } } },
  health: { policyType: 956, route: { screen: 'HealthStackNavigator' } },
  pet: {
    policyType: 255,
    route: { screen: 'PetInsuranceNavigator', params: { screen: 'PetInsuranceInfo' } },
  },

  // The accident packages are one product in the catalogue. The form tells them apart.
  accident: {
    policyType: 440,
    route: form({ name: 'FERDİ KAZA', value: 'Ferdi Kaza Sigortası', extCode: 440, code: '1' }),
  },
  nelvi: {
    policyType: 440,
    route: form({
      name: 'NELVI FERDİ KAZA',
      value: 'Nelvi Ferdi Kaza Sigortası',
      extCode: 440,
      code: '2',
    }),
  },
  ormada: {
    policyType: 440,
    route: form({ name: 'ORMADA', value: 'Ormada Sigortası', extCode: 440, code: '3' }),
  },
  cyber: {
    policyType: 483,
    route: form({ name: 'SİBER GÜVENLİK', value: 'SİBER GÜVENLİK', extCode: 483 }),
  },
} satisfies Record<string, Purchase>;

/** Sold through links alone, so the catalogue does not hold it. */
const phoneInsurance: ChosenProduct = {
  name: 'Dravo',
  value: 'Dravo Sigortası',
  description: 'Cep telefonunuzun ekranını kırılmalara karşı güvence altına alır.',
  extCode: 463,
  routeTo: '',
};

/** Makes the product the one that is being bought: its pages, requests and payment rely on that. */
export function chooseProduct({ policyType, insuranceType }: Omit<Purchase, 'route'>) {
  useInsurance.getState().setProduct(findProduct(policyType)?.product ?? phoneInsurance);
  if (insuranceType) useHousingAndDaskStore.getState().setInsuranceType(insuranceType);
}

/** Begins the purchase that a link names. */
export function buy(purchase: Purchase) {
  chooseProductAndCategory(purchase);
  openOverHome('HomeInsuranceDetailsNavigator', purchase.route);
}

/** The same in the area where customers look through the categories. */
export function buyFromCategories(purchase: Purchase) {
  chooseProductAndCategory(purchase);
  openOverHome('HomeBuyInsuranceNavigator', {
    screen: 'CategoriesInsuranceNavigator',
    params: purchase.route,
  });
}

/** A link to a product of another category leaves the one that the customer was looking at. */
const categoriesOfLinks = ['VEHICLE', 'RESIDENCE', 'PET'];

function chooseProductAndCategory(purchase: Purchase) {
  const category = findProduct(purchase.policyType)?.category;
  if (category && categoriesOfLinks.includes(category.value)) {
    useInsurance.getState().setInsurance(category);
  }
  chooseProduct(purchase);
}

/** Begins a casco purchase for the car whose plate the address names, if it does. */
export function buyCasco(address: string) {
  const car = {
    cityCode: getParameterByName('plateCity', address) ?? undefined,
    plate: getParameterByName('plateCode', address) ?? undefined,
  };
  const { screen } = purchases.casco.route;
  buy({
    ...purchases.casco,
    route: { screen, params: { screen: 'CascoInsurance', params: car } },
  });
}
