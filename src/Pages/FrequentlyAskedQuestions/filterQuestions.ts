import type { IFaqCategory } from '../../services/faqs';

/** Whatever the phone's own language, "I" belongs to "ı" and "İ" to "i". */
const lowerCase = (text: string) => text.toLocaleLowerCase('tr-TR');

/** Every category stays, so that the others keep their places. */
export function filterQuestions(categories: IFaqCategory[], searchText: string): IFaqCategory[] {
  const wanted = lowerCase(searchText.trim());
  return categories.map((category) => ({
    ...category,
    questions: category.questions.filter(({ question }) => lowerCase(question).includes(wanted)),
  }));
}
