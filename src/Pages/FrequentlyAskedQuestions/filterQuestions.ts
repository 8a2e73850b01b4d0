import { finds } from '../../Components/finds';
import type { IFaqCategory } from '../../services/faqs';

/** Every category stays, so that the others keep their places. */
export const filterQuestions = (categories: IFaqCategory[], searchText: string): IFaqCategory[] =>
  categories.map((category) => ({
    ...category,
    questions: category.questions.filter(({ question }) => finds(searchText.trim(), question)),
  }));
