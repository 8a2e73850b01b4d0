/*
 * Asks about the use, the vacancy and the mortgage of a home, and stores the answers before moving
 * on. The questions come from a table, and an answer is the position of an option in it, so the
 * order of the table carries meaning. Choices gather in a local tuple until none is unanswered.
 * Continuing writes the tuple to the housing store and picks the next page by the mortgage answer.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RadioButton } from '../../Components/RadioButton';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import type { HousingRoutes } from '../../navigation/routes/housing';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { useHousingStore, useInsurance } from '../../stores';
import { useArea } from '../../stores/areas';
import { CommonStyles } from '../../theme';
import { noCreditor, setHousingCreditor } from './creditor';

/**
 * The covers text is only a hint shown with its option and does not enter the answers.
 */
interface Question {
  question: string;
  options: { text: string; covers?: string }[];
}

/**
 * The constants below, the arguments to the store and the identifiers all rest on positions in
 * this table. Moving an entry changes what a stored number means, and a further question needs a
 * longer Answers tuple and starting state.
 */
const questions: Question[] = [
  {
    question: 'Sigortanızı hangisi için yaptırmak istiyorsunuz?',
    options: [
      { text: 'Kendi Evimde oturuyorum', covers: '(Bina + Eşya)' },
      { text: 'Kiracıyım', covers: '(Eşya)' },
      { text: 'Evimi Kiraya veriyorum', covers: '(Bina)' },
    ],
  },
  {
    question: 'Konutunuzun boş kaldığı uzun dönemler var mı?',
    options: [{ text: 'Hayır' }, { text: 'Evet (90 günden fazla kullanılmayan)' }],
  },
  {
    question: 'Konutunuza ait ipotek veya kredi borcu var mı?',
    options: [{ text: 'Var' }, { text: 'Yok' }],
  },
];

/**
 * USE and MORTGAGE are positions of questions; TENANT, MORTGAGED and NOT_MORTGAGED are positions
 * of options within them. The vacancy question has no constant because no rule here depends on it.
 */
const USE = 0;
const TENANT = 1;
const MORTGAGE = 2;
const MORTGAGED = 0;
const NOT_MORTGAGED = 1;

/**
 * Lies outside the option positions, which start at 0. As 0 is a real answer, a test for falsy
 * values would not tell the two apart.
 */
const UNANSWERED = -1;

/** For each question the position of the chosen option. */
type Answers = [use: number, vacancy: number, mortgage: number];

/** Who lives in the home, whether it stands empty, and whether somebody has a claim on it. */
export function HousingDetails({ navigation }: StackScreenProps<HousingRoutes, 'HousingDetails'>) {
  const area = useArea();
  const identify = useIdentifier();
  const { extCode } = useInsurance().product;
  const [answers, setAnswers] = useState<Answers>([UNANSWERED, UNANSWERED, UNANSWERED]);
  const isTenant = answers[USE] === TENANT;

  // Copies the tuple, since React needs a new array to notice the change. From [-1, 0, -1],
  // choosing tenant gives [1, 0, 1]: complete, although the third question is hidden. Without that
  // filled-in answer a tenant could never continue.
  const choose = (question: number, option: number) => {
    const next: Answers = [...answers];
    next[question] = option;
    // The mortgage is the owner's, who is not asked.
    if (question === USE && option === TENANT) next[MORTGAGE] = NOT_MORTGAGED;
    setAnswers(next);
  };

  // The spread hands the store use, vacancy and mortgage in the order of the tuple. The stores are
  // written before navigating, so that the next page finds them filled. Mortgage 0 leads to
  // BankOrFinance and leaves the creditor alone; 1 clears it and leads to CalculateBonus.
  const goOn = () => {
    const isMortgaged = answers[MORTGAGE] === MORTGAGED;
    useHousingStore.in(area).setHouseInformationForHousing(...answers);
    // He may have named a creditor before he went back and answered otherwise.
    if (!isMortgaged) setHousingCreditor(area, noCreditor);
    navigation.navigate(isMortgaged ? 'BankOrFinance' : 'CalculateBonus');
  };

  // The hidden question yields null instead of being filtered out, so positions stay those of the
  // table. The second option of the third question is therefore identified by '2/1' at its end.
  // The thick border of 6 marks the chosen option.
  return (
    <PurchaseStep
      step="Adres Bina Bilgileri"
      canContinue={!answers.includes(UNANSWERED)}
      missing="Lütfen bütün soruları cevaplayınız."
      onContinue={goOn}
    >
      {questions.map(({ question, options }, position) =>
        position === MORTGAGE && isTenant ? null : (
          <View key={question} style={styles.card}>
            <Text typography="h3" color="darkGreyBlue">
              {question}
            </Text>
            <View role="radiogroup" aria-label={question}>
              {options.map(({ text, covers }, option) => (
                <RadioButton
                  key={text}
                  {...identify(`questionOptions/${extCode}/${position}/${option}`)}
                  text={text}
                  hint={covers}
                  borderWidth={answers[position] === option ? 6 : 1}
                  onPress={() => choose(position, option)}
                  style={[styles.option, option > 0 && styles.nextOption]}
                />
              ))}
            </View>
          </View>
        ),
      )}
    </PurchaseStep>
  );
}

/**
 * The shared card style is spread first so that the margins and paddings after it win.
 */
const styles = StyleSheet.create({
  card: { ...CommonStyles.card, marginBottom: 16, padding: 16, paddingBottom: 4 },
  option: { minHeight: 46, paddingVertical: 10 },
  nextOption: { borderTopWidth: 1, borderColor: '#eef1f6' },
});
