/** Of a mobile number as the insurer has it: "5301111111". */
export const PHONE_LENGTH = 10;

/** People write it with a zero, phones fill it in with the code of the country: "+90 530 111 11 11". */
export const phoneNumberIn = (text: string) =>
  text.replace(/\D/g, '').replace(/^(0{0,2}90|0)(?=5)/, '');
