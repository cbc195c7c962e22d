const format = new Intl.DateTimeFormat('fa-IR-u-ca-persian', {
  dateStyle: 'long',
  timeZone: 'Asia/Tehran',
});

/** Both forms of a date that posts and comments carry. */
export const dated = (date: Date) => ({
  date: format.format(date),
  date_gregorian: date.toISOString().slice(0, 10),
});
