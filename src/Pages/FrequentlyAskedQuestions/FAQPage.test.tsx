/*
 * Checks which questions the page shows to visitors and customers, how the search narrows them,
 * and what is left when loading fails. The service is replaced by a promise that the test settles
 * itself, so it can act before the questions arrive. Rows are recognised by the end of their test
 * ID, "category:question", both counted from 0.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { getAllFaqs, type IFaqCategory } from '../../services/faqs';
import { useAuth } from '../../stores';
import FAQPage from '.';

jest.mock('../../services/faqs', () => ({ getAllFaqs: jest.fn() }));

/**
 * Builds a category from a record of questions and their show status; the order of the record
 * becomes the order of the questions.
 */
const category = (
  categoryName: string,
  categoryShowStatus: number,
  questions: Record<string, number>,
): IFaqCategory => ({
  categoryName,
  categoryShowStatus,
  questions: Object.entries(questions).map(([question, showStatus]) => ({
    question,
    showStatus,
    answer: [],
  })),
});

/**
 * Status 0 is for everybody, 1 for customers who are logged in and 2 for visitors, on categories
 * and questions alike. The last category is open to all but its question is not, so a visitor sees
 * its heading with no row below.
 */
const faqs = [
  category('Genel', 0, { 'ILIK SU': 0, 'İkame araç': 0, 'Hasar dosyam': 1, 'Üye olmak': 2 }),
  category('Hesabım', 1, { 'Poliçem nerede?': 0 }),
  category('Giriş', 2, { 'SMS gelmiyor': 0 }),
  category('Yalnız müşteriler', 0, { 'Gizli soru': 1 }),
];

/** The screen before the questions have come, and what lets them come. */
async function open({ isUserLoggedIn = false } = {}) {
  // Set before rendering, so that the page knows from the start who is looking.
  useAuth.setState({ isUserLoggedIn });
  const { promise, resolve, reject } = Promise.withResolvers<IFaqCategory[]>();
  jest.mocked(getAllFaqs).mockReturnValue(promise);
  await render(<FAQPage />);
  return {
    arrive: (categories = faqs) => act(async () => resolve(categories)),
    fail: () => act(async () => reject()),
  };
}

const search = (text: string) => userEvent.type(screen.getByPlaceholderText('Ara'), text);
const headings = () => screen.queryAllByRole('heading').map(({ props }) => props.children);
/**
 * `queryAll` gives an empty list where `getAll` would throw, so a page without rows can be checked
 * too.
 */
const rows = () =>
  screen.queryAllByTestId(/faqQuestion/).map(({ props }) => props.testID.split('/').at(-1));

// Hidden entries still count: "Üye olmak" is 0:3 for a visitor although 0:2 is not shown to him.
test.each([
  {
    who: 'a visitor',
    isUserLoggedIn: false,
    bands: ['Genel', 'Giriş', 'Yalnız müşteriler'],
    questions: ['0:0', '0:1', '0:3', '2:0'],
  },
  {
    who: 'a customer',
    isUserLoggedIn: true,
    bands: ['Genel', 'Hesabım', 'Yalnız müşteriler'],
    questions: ['0:0', '0:1', '0:2', '1:0', '3:0'],
  },
])('$who sees what is meant for him', async ({ isUserLoggedIn, bands, questions }) => {
  const { arrive } = await open({ isUserLoggedIn });
  await arrive();
  expect(headings()).toEqual(bands);
  expect(rows()).toEqual(questions);
});

// In Turkish "I" is the capital of "ı" and "İ" that of "i", so "ILIK" finds "ILIK SU" and "ilik"
// does not. Within a category the hits are counted anew: "İkame araç" is 0:1 in the full list but
// 0:0 here.
test.each([
  ['ılık', ['0:0']],
  ['İKAME', ['0:0']],
  ['ILIK', ['0:0']],
  ['ilik', []],
  ['SMS ', ['2:0']],
])('"%s" is searched by the rules of Turkish', async (text, found) => {
  const { arrive } = await open();
  await arrive();
  await search(text);
  expect(rows()).toEqual(found);
});

test('what was typed while the questions were on their way is applied to them', async () => {
  const { arrive } = await open();
  await search('sms');
  await arrive();
  expect(rows()).toEqual(['2:0']);
});

// Without a name there is no heading, yet the category keeps its number: the hit in the second one
// is 1:0.
test('categories without a name show nothing but their questions', async () => {
  const { arrive } = await open();
  await arrive([category('', 0, { 'SMS gelmiyor': 0 }), category('', 0, { 'ILIK SU': 0 })]);
  expect(headings()).toEqual([]);
  expect(rows()).toEqual(['0:0', '1:0']);
  await search('ılık');
  expect(rows()).toEqual(['1:0']);
});

// The field still takes text, but the page must not claim that nothing was found when nothing was
// loaded.
test('a failure leaves the search field', async () => {
  const { fail } = await open();
  await fail();
  await search('sms');
  expect(screen.queryByText(/bulamadık/)).toBeNull();
  expect(rows()).toEqual([]);
});
