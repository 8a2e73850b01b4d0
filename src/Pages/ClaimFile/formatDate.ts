/** "YYYY-MM-DD", perhaps with a time, becomes "DD/MM/YYYY". */
export function formatDate(date?: string | null) {
  const [, year, month = '', day = ''] = /^(\d+)-(\d+)-(\d+)/.exec(date ?? '') ?? [];
  return year ? [day.padStart(2, '0'), month.padStart(2, '0'), year].join('/') : (date ?? '');
}
