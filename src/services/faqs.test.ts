/*
 * Feeds `getAllFaqs` readable and damaged entries through a faked network, and checks that the
 * damaged ones vanish without taking their neighbours along.
 */
import { fakeNetwork } from '../testing/fakeNetwork';
import { getAllFaqs } from './faqs';

test('what cannot be read of the questions and their answers leaves the rest', async () => {
  const paragraph = { type: 'paragraph', data: { text: 'Evet' } };
  const plain = { type: 'list', data: { style: '', items: ['Bir'] } };
  const answers = {
    'Kaç gün?': [
      paragraph,
      { type: 'hologram', data: {} },
      { type: 'list' },
      { type: 'list', data: { items: ['Bir'] } },
    ],
    'Ne zaman?': null,
    'Nerede?': [{ type: 'list' }],
  };
  // The questions are JSON texts within the JSON answer, so each is encoded once more here.
  const questions = Object.entries(answers).map(([question, answer]) =>
    JSON.stringify({ question, answer, showStatus: null }),
  );
  fakeNetwork({
    '/faqs': [
      { categoryName: 'Genel', categoryShowStatus: 0, questions: ['{"question":', ...questions] },
      { categoryName: 'Yeni', categoryShowStatus: 0, questions: null },
    ],
  });

  // Of four blocks, the paragraph and the last list remain, the list with an empty `style` added.
  // "Nerede?", whose only block is unreadable, goes as a whole.
  expect(await getAllFaqs()).toEqual([
    {
      categoryName: 'Genel',
      categoryShowStatus: 0,
      questions: [
        { question: 'Kaç gün?', answer: [paragraph, plain], showStatus: 0 },
        { question: 'Ne zaman?', answer: [], showStatus: 0 },
      ],
    },
    { categoryName: 'Yeni', categoryShowStatus: 0, questions: [] },
  ]);
});
