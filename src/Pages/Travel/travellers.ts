import type { IGuestPassenger } from '../../services/travel';
import { type IContact, type IContactInfo, useTempTravelStore } from '../../stores';

/** The customer, who always travels. */
export const generateIContactInfo = (customer: IContact): IContactInfo => ({
  name: customer.name,
  surname: customer.lastName,
  email: customer.email?.email ?? '',
  phone: customer.phoneNumber?.phoneNumber ?? '',
  tckn: customer.tckn,
  contactNumber: customer.externalContactNumber,
});

export const isExistInStore = (tckn: string) =>
  useTempTravelStore.getState().travellerList.some((traveller) => traveller.tckn === tckn);

export function addNewContactToTravellerList(guest: IGuestPassenger) {
  const { travellerList, setTravellerList } = useTempTravelStore.getState();
  const { name, lastName, email, phoneNumber, tckn, externalContactNumber } = guest;
  const phone = typeof phoneNumber === 'string' ? phoneNumber : phoneNumber?.phoneNumber;
  setTravellerList([
    ...travellerList,
    {
      name: name ?? '',
      surname: lastName ?? '',
      email: email?.email ?? '',
      phone: phone ?? '',
      tckn,
      contactNumber: externalContactNumber,
    },
  ]);
}
