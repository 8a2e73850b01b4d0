/** "I" belongs to "ı" and "İ" to "i", whatever the phone's own language. */
const lowerCase = (text: string) => text.replaceAll('I', 'ı').replaceAll('İ', 'i').toLowerCase();

/** Whether a text is among those that the customer searches for. */
export const finds = (search: string, text: string) => lowerCase(text).includes(lowerCase(search));
