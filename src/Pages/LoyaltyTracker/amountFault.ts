/** Why an amount of points cannot be converted. Only digits count, so that every reader sees one number. */
export function amountFault(amount: string, balance: number): string | undefined {
  if (amount === '') return 'Lütfen dönüştürülebilir puan değeri giriniz.';
  if (!/^\d+$/.test(amount)) return 'Lütfen geçerli bir değer giriniz.';
  if (Number(amount) === 0) return "Lütfen 0'dan farklı bir değer giriniz.";
  if (Number(amount) > balance) {
    return 'Lütfen dönüştürülebilir puan değerinde veya daha düşük tutarda değer giriniz. ';
  }
}
