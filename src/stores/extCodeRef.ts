/** A coded value of the back-end: its code and the text shown for it. */
export interface IExtCodeRef {
  extCode: string;
  value: string;
  id?: string;
  detailValue?: string | null;
  mainDescriptionExtCode?: string | null;
}
