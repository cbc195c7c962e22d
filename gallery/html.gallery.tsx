/*
 * Shows how `KivHtmlView` renders a body of mixed HTML inside a panel, using the panel look of the
 * current design.
 */
import { KivPanel } from '@/components/card/KivCard';
import { KivHtmlView } from '@/components/html/KivHtmlView';
import { useDesign } from '@/core/design/DesignContext';
import { photo } from './samples';
import type { Shelf } from './shelf';

/**
 * Covers inline styles, pictures with and without a size, a table, video, and frames that point to
 * a sound or a page. The relative media paths need a server that provides them.
 */
const body = `
<h2>سفر به جنوب</h2>
<p>تازه‌ترین آهنگ گروه امروز منتشر شد و از همین حالا می‌توانید آن را <a href="https://example.com">بشنوید</a>. این متن <b>مهم</b>، <i>کج</i> و <span style="color: #c31432; font-size: 18px">رنگی</span> است.</p>
<img src="${photo(1)}">
<ul><li>یک</li><li>دو</li></ul>
<blockquote>نقل قولی از خواننده</blockquote>
<p style="text-align: center"><img src="${photo(2)}" width="120" height="90"></p>
<table border="1"><tr><th>نام</th><th>سال</th></tr><tr><td>ترانه</td><td>۱۴۰۵</td></tr></table>
<video src="/panel/media/clip.mp4"></video>
<p>و یک صدا:</p>
<iframe src="/panel/media/song-1.mp3"></iframe>
<button src="web%2Fhttps:||||example.com" title="دانلود آلبوم"></button>
<p>و یک صفحه:</p>
<iframe src="http://localhost:8787/media/frame.html"></iframe>`;

/**
 * A component rather than a plain element, because `useDesign` can only be called while rendering.
 */
function Body() {
  const { panel } = useDesign();
  return (
    <KivPanel padding={0}>
      <KivHtmlView html={body} look={panel} />
    </KivPanel>
  );
}

export default { name: 'html', parts: { KivHtmlView: <Body /> } } satisfies Shelf;
