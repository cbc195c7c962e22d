/*
 * Holds the content of the about page: a subtitle, the links with their icons, and a Persian text
 * as HTML. The donation address is used in both the links and the text, hence the shared constant.
 */
import type { AboutRecord } from '@/modules/about/record';

// The addresses and the text are samples: the owner replaces them before publishing.
const donationPage = 'https://example.com/donate';

/**
 * Two links share an icon, so only the label and the address tell them apart. The template puts
 * the donation address into an href as it stands: a double quote in it would end the attribute
 * early.
 */
export const about: AboutRecord = {
  subtitle: 'اپلیکیشن نارویل',
  links: [
    { icon: 'fa_hand_peace_o', label: 'حمایت مالی', url: donationPage },
    { icon: 'fa_instagram', label: 'اینستاگرام', url: 'https://example.com/instagram' },
    { icon: 'fa_telegram', label: 'تلگرام', url: 'https://example.com/telegram' },
    { icon: 'fa_telegram', label: 'کانال تلگرام', url: 'https://example.com/channel' },
  ],
  html: `
    <p style="color: #553772; font-size: 16px"><b>نارویل</b></p>
    <p style="color: #222222; font-size: 14px"><b>موسیقی، ویدیو و سرگرمی، همه در یک جا.</b></p>
    <p style="font-size: 14px"><b>نارویل را ساخته‌ایم تا آهنگ‌ها، موزیک ویدیوها و فیلم‌هایی را که
      دوست دارید آسان پیدا کنید و با هنرمندانشان بیشتر آشنا شوید.</b></p>
    <p style="font-size: 14px"><b>می‌خواهیم کار هنرمندان جوان هم در کنار نام‌های آشنا دیده و شنیده
      شود.</b></p>
    <p style="font-size: 14px"><b>انتقادها، پیشنهادها و درخواست‌های همکاری خود را از بخش پشتیبانی
      برای ما بفرستید.</b></p>
    <p style="font-size: 14px"><b>اگر نارویل را دوست دارید، می‌توانید با هر مبلغی که بخواهید
      <a href="${donationPage}">از ما حمایت کنید</a>.</b></p>
    <p style="color: #553772; font-size: 16px"><b>ما را در شبکه‌های اجتماعی دنبال کنید.</b></p>`,
};
