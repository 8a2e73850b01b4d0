/** The path of an endpoint. */
export interface Path {
  /** With the values, each of them encoded. */
  readonly sent: string;
  /** Without them, as they may be the customer's: no more than this is written down anywhere. */
  readonly logged: string;
}

/** path`/agency/getTownListByCode/${cityCode}` */
export const path = (texts: TemplateStringsArray, ...values: (string | number)[]): Path => ({
  sent: String.raw({ raw: texts }, ...values.map(encode)),
  logged: texts.join('*').replace(/\?.*/, ''),
});

/** One or two dots alone lead to another path, even as %2E. Encoded twice they are a mere value. */
const encode = (value: string | number) =>
  /^\.{1,2}$/.test(String(value))
    ? String(value).replaceAll('.', '%252E')
    : encodeURIComponent(value);
