export const PORT = Number(process.env.PORT ?? 8080);

/** Of the bank that customers confirm their payments at. */
export const BANK_PORT = PORT + 10;
