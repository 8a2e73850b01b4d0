import { MISSING, type Rules } from '../../Components/useForm';
import dayjs, { formDay, readFormDay } from '../../dayjs';
import { UserFieldSchema, type UserFields, userFields } from '../../Purchase/userFields';

/** The insurer needs so many days to print the policy and send it. */
const DAYS_TO_START = 10;
const DAYS_TO_LATEST_END = 60;

/** Who drives abroad, with which car and when. Days are "DD/MM/YYYY". */
export interface GreenCardFields extends UserFields {
  cityCode: string;
  plate: string;
  startDate: string;
  endDate: string;
  /** Wants road assistance. */
  acceptedOne: boolean;
}

const inDays = (days: number) => dayjs().startOf('day').add(days, 'day');

export const greenCardFields = (): GreenCardFields => ({
  ...userFields(),
  cityCode: '',
  plate: '',
  startDate: formDay(inDays(DAYS_TO_START)),
  endDate: formDay(inDays(DAYS_TO_START + 1)),
  acceptedOne: false,
});

export const greenCardRules: Rules<GreenCardFields> = {
  ...UserFieldSchema,
  cityCode: ({ cityCode }) => !cityCode && MISSING,
  plate: ({ plate }) => !plate.trim() && MISSING,
  startDate: ({ startDate }) => !startDate && MISSING,
  endDate: ({ endDate }) => !endDate && MISSING,
};

export const earliestStart = () => inDays(DAYS_TO_START).toDate();

/** The end lies after the start, even where that makes it the only possible day. */
export function possibleEnds(startDate: string): { first: Date; last: Date } {
  const first = readFormDay(startDate).add(1, 'day');
  const latest = inDays(DAYS_TO_LATEST_END);
  return { first: first.toDate(), last: (latest.isBefore(first) ? first : latest).toDate() };
}

/** A start on or after the end takes the end along. */
export const withStart = (startDate: string, endDate: string) => ({
  startDate,
  endDate: readFormDay(startDate).isBefore(readFormDay(endDate))
    ? endDate
    : formDay(readFormDay(startDate).add(1, 'day')),
});
