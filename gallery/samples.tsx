const skies = [
  ['#0b486b', '#f56217'],
  ['#134e5e', '#71b280'],
  ['#614385', '#516395'],
  ['#c31432', '#240b36'],
  ['#1f4037', '#99f2c8'],
];

/** A picture that needs no panel: hills under a sky of its own. */
export function photo(number: number): string {
  const [top, bottom] = skies[number % skies.length] as [string, string];
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 240">
    <linearGradient id="s" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>
    <path fill="url(#s)" d="M0 0h320v240H0z"/><circle cx="${60 + number * 40}" cy="80" r="26" fill="#fff8" />
    <path fill="#0006" d="M0 190 90 110l70 60 60-44 100 74v40H0z"/></svg>`;
  return `data:image/svg+xml,${encodeURIComponent(svg)}`;
}
