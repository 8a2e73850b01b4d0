/*
 * Keeps the list of travellers in the store, with the customer in the same shape as his guests.
 * Persons are recognised by tckn, and each change stores a new array instead of altering the old
 * one.
 */
import { type IContact, type IContactInfo, useTempTravelStore } from '../../stores';
import type { Area } from '../../stores/areas';

/** The customer, who always travels. */
export const generateIContactInfo = (customer: IContact): IContactInfo => ({
  name: customer.name,
  surname: customer.lastName,
  email: customer.email?.email ?? '',
  phone: customer.phoneNumber?.phoneNumber ?? '',
  tckn: customer.tckn,
  contactNumber: customer.externalContactNumber,
});

export const isExistInStore = (area: Area, tckn: string) =>
  useTempTravelStore.in(area).travellerList.some((traveller) => traveller.tckn === tckn);

/**
 * Does not look for duplicates, so ask isExistInStore first.
 */
export function addNewContactToTravellerList(area: Area, guest: IContactInfo) {
  const { travellerList, setTravellerList } = useTempTravelStore.in(area);
  setTravellerList([...travellerList, guest]);
}

/**
 * Any object with the right tckn will do, and an unknown one leaves the same travellers.
 */
export function removeFromTravellerList(area: Area, { tckn }: IContactInfo) {
  const { travellerList, setTravellerList } = useTempTravelStore.in(area);
  setTravellerList(travellerList.filter((traveller) => traveller.tckn !== tckn));
}
