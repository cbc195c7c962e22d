/**
 * Renders the page on which a sample payment is paid or cancelled. One form serves both: the first
 * button posts to the form's own action, ending in "pay", and the second overrides it with
 * `formaction`. The title passes through `escaped`, which turns "<" into "&#60;" but leaves quotes
 * alone, so it suits text between tags and not attribute values.
 */
const escaped = (text: string) => text.replace(/[&<>]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** The sample bank's only page. */
export const bankPage = (title: string, { factorId, price }: { factorId: string; price: number }) =>
  `<!doctype html>
<html lang="fa" dir="rtl">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<link rel="icon" href="data:,">
<title>بانک نمونه</title>
<style>
  body { margin: 0; min-height: 100dvh; display: grid; place-items: center;
    font: 16px/1.8 system-ui, sans-serif; color: #1c2733; background: #eef2f6; }
  form { display: grid; gap: 12px; inline-size: min(300px, 76vw); padding: 24px; text-align: center;
    border-radius: 16px; background: #fff; box-shadow: 0 2px 12px #0002; }
  h1, p { margin: 0; font-size: 1em; }
  strong { font-size: 1.6em; }
  small { color: #5b6875; }
  button { padding: 10px; font: inherit; border: 0; border-radius: 10px; background: #eef2f6; }
  button:first-of-type { color: #fff; background: #16794c; }
</style>
<form method="post" action="/bank/${factorId}/pay">
  <h1>بانک نمونه</h1>
  <p>${escaped(title)}</p>
  <strong>${price.toLocaleString('en')} تومان</strong>
  <small>این درگاه آزمایشی است و پولی جابه‌جا نمی‌شود.</small>
  <button>پرداخت</button>
  <button formaction="/bank/${factorId}/cancel">انصراف</button>
</form>
</html>`;
