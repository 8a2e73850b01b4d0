export const PET_INSURANCE = 'Lumvo Sigortası';
