import { getAllFaqs, type IFaqCategory, type IFaqQuestion } from '../../services/faqs';

export interface Category extends Omit<IFaqCategory, 'questions'> {
  questions: IFaqQuestion[];
}

export async function loadFaqs(): Promise<Category[]> {
  const categories = await getAllFaqs();
  return categories.map(({ questions, ...category }) => ({
    ...category,
    questions: questions.map((question) => JSON.parse(question)),
  }));
}

/** Whatever the phone's own language, "I" belongs to "ı" and "İ" to "i". */
const lowerCase = (text: string) => text.toLocaleLowerCase('tr-TR');

/** Every category stays, so that the others keep their places. */
export function filterQuestions(categories: Category[], searchText: string): Category[] {
  const wanted = lowerCase(searchText.trim());
  return categories.map((category) => ({
    ...category,
    questions: category.questions.filter(
      ({ question }) => question && lowerCase(question).includes(wanted),
    ),
  }));
}
