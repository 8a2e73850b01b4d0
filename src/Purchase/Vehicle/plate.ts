/** A plate or a document's serial as the registries write it. */
export const asRegistered = (typed: string) => typed.replace(/\s/g, '').toUpperCase();
