declare const encoded: unique symbol;

/** The path of an endpoint, in which each value is encoded. */
export type Path = string & { readonly [encoded]: true };

/** path`/agency/getTownListByCode/${cityCode}` */
export const path = (texts: TemplateStringsArray, ...values: (string | number)[]): Path =>
  String.raw({ raw: texts }, ...values.map(encodeURIComponent)) as Path;
