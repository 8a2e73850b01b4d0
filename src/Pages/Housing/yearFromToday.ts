import dayjs from '../../dayjs';

const FORMAT = 'DD-MM-YYYY';

/** The term of a policy that begins now. */
export const yearFromToday = () => ({
  policyStartDate: dayjs().format(FORMAT),
  policyEndDate: dayjs().add(1, 'year').format(FORMAT),
});
