// Built-ins that the phones' JavaScript engine lacks.
delete global.structuredClone;
delete Array.fromAsync;
delete Array.prototype.toSorted;
delete RegExp.escape;
for (const name of ['ListFormat', 'PluralRules', 'RelativeTimeFormat', 'Segmenter']) {
  delete global.Intl?.[name];
}
