/** Who may have lent the money for a home. */

export const banks: Record<string, string> = {
  // The app knows it by this spelling, and refuses it.
  '611': 'TÜRKİYE TULVAR BANKASI A.Ş.',
  '612': 'Anatolya Katılım Bankası A.Ş.',
  '613': 'Çınar Bank A.Ş.',
  '614': 'Boğaz Yatırım Bankası A.Ş.',
  '615': 'İmece Bankası T.A.Ş.',
  '616': 'Uludağ Bankası A.Ş.',
};

export const financeCompanies: Record<string, string> = {
  '711': 'Yuvam Konut Finansman A.Ş.',
  '712': 'Şehir Finansman A.Ş.',
  '713': 'Ege Tasarruf Finansman A.Ş.',
};

const BRANCHES = ['Kızılay', 'Kadıköy', 'Çankaya', 'Üsküdar', 'Alsancak', 'İnegöl', 'Seyhan'];

export const branchesOf = (bankCode: string): Record<string, string> =>
  bankCode in banks
    ? Object.fromEntries(
        BRANCHES.map((name, index) => [`${bankCode}0${42 + index}`, `${name} Şubesi`]),
      )
    : {};
