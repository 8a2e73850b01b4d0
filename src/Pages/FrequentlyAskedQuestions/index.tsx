/*
 * Reads the questions once for the page, narrows them by the search text and lists them by
 * category, with at most one answer open. Loaded data passes through filterQuestions, and what the
 * customer may not see is then left out while rendering. A press first lets useSteadyList note
 * where the row stands, then changes the open question; the hook corrects the scroll position
 * after the layout has changed, and again when the row tells that its answer is shown.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EmptyList } from '../../Components/EmptyList';
import { PageContainer } from '../../Components/PageContainer';
import { Picture } from '../../Components/Picture';
import { ReadingNotice } from '../../Components/ReadingNotice';
import { SearchField } from '../../Components/SearchField';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { useReading } from '../../Components/useReading';
import { fireBaseController } from '../../controllers/fireBaseController';
import { keyboardDismissMode } from '../../platform/keyboard';
import { getAllFaqs, type IFaqCategory, type IFaqQuestion } from '../../services/faqs';
import { useAuth } from '../../stores';
import { GlobalFonts } from '../../theme';
import { filterQuestions } from './filterQuestions';
import { QuestionRow } from './QuestionRow';
import { useSteadyList } from './useSteadyList';

/** What customers ask most, with answers and a search. */
export default function FAQPage() {
  const { isUserLoggedIn } = useAuth();
  const identify = useIdentifier();
  const faqs = useReading(getAllFaqs);
  const [searchText, setSearchText] = useState('');
  // Held as the object itself and compared with ===. That works because filterQuestions copies the
  // categories but passes on the same question objects.
  const [openQuestion, setOpenQuestion] = useState<IFaqQuestion>();
  const { list, press, showAnswer } = useSteadyList(openQuestion);

  // A new text closes the answer. Otherwise a question that the search had filtered out would come
  // back open once the text was cleared.
  const search = (text: string) => {
    setSearchText(text);
    setOpenQuestion(undefined);
  };

  // 0 is for everybody, 1 for customers who are logged in, 2 for those who are not. With a
  // session, 0 and 1 pass and 2 is hidden.
  const isForUser = (status: number) => status === 0 || status === (isUserLoggedIn ? 1 : 2);
  // Hidden entries stay in the lists: the names of the rows count them.
  const found = filterQuestions(faqs.answer ?? [], searchText);
  // A category without a match disappears together with its heading.
  const isShown = ({ categoryShowStatus, questions }: IFaqCategory) =>
    questions.length > 0 && isForUser(categoryShowStatus);

  // While nothing has been read, found is empty and only the notice can show. As filtering keeps
  // each category, a found list with entries but none to show means that questions were read and
  // none fits.
  return (
    <PageContainer edges={['bottom']}>
      <SearchField
        {...identify('searchInput')}
        value={searchText}
        onChangeText={search}
        frameStyle={styles.search}
      />
      <ScrollView
        ref={list}
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={keyboardDismissMode}
      >
        {faqs.state !== 'ready' && <ReadingNotice of={faqs} nothing="Soru bulunmamaktadır." />}
        {found.length > 0 && !found.some(isShown) && (
          <EmptyList
            picture={<Picture group="insurancePolicy" name="noItemsFound" />}
            text="Aramanıza uyan bir soru bulamadık. Başka bir kelimeyle deneyebilir veya Bize Ulaşın sayfasından bize yazabilirsiniz."
          />
        )}
        {found.map(
          (category, c) =>
            isShown(category) && (
              // biome-ignore lint/suspicious/noArrayIndexKey: two categories may lack a name
              <View key={c} style={styles.category}>
                {category.categoryName !== '' && (
                  <View style={styles.band}>
                    <Text role="heading" numberOfLines={1} style={styles.categoryName}>
                      {category.categoryName}
                    </Text>
                  </View>
                )}
                {category.questions.map(
                  (question, q) =>
                    isForUser(question.showStatus) && (
                      <QuestionRow
                        key={question.question}
                        identifier={identify(`faqQuestion/${c}:${q}`)}
                        question={question}
                        isOpen={question === openQuestion}
                        onPress={(block) => {
                          // Has to come before the state changes: it measures the row where the
                          // finger met it, and the later correction is the difference from that
                          // place.
                          press(block);
                          // A second press on the open question closes it; a press on another one
                          // replaces it.
                          setOpenQuestion(question === openQuestion ? undefined : question);
                          // Closing is logged, too, not only opening.
                          fireBaseController().logEvents('faq', { detail: question.question });
                        }}
                        onAnswerShown={showAnswer}
                      />
                    ),
                )}
              </View>
            ),
        )}
      </ScrollView>
    </PageContainer>
  );
}

/**
 * flexGrow lets short content fill the height of the list.
 */
const styles = StyleSheet.create({
  // The light around the field needs room, too.
  search: { marginTop: 4, marginBottom: 16 },
  content: { flexGrow: 1, paddingBottom: 40 },
  category: { marginBottom: 16 },
  band: {
    height: 43,
    justifyContent: 'center',
    paddingHorizontal: 11,
    borderRadius: 6,
    backgroundColor: '#f6f7fa',
  },
  categoryName: { ...GlobalFonts.bold, fontSize: 16, color: '#1A76BE' },
});
