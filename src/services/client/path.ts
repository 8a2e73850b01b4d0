declare const encoded: unique symbol;

/** The path of an endpoint, in which each value is encoded. */
export type Path = string & { readonly [encoded]: true };

/** path`/agency/getTownListByCode/${cityCode}` */
export const path = (texts: TemplateStringsArray, ...values: (string | number)[]): Path =>
  String.raw({ raw: texts }, ...values.map(encode)) as Path;

/** One or two dots alone lead to another path, even as %2E. Encoded twice they are a mere value. */
const encode = (value: string | number) =>
  /^\.{1,2}$/.test(String(value))
    ? String(value).replaceAll('.', '%252E')
    : encodeURIComponent(value);
