/** One kind of merchandise. */
export interface Kind {
  name: string;
  /** The middle part of its pictures' file names. */
  picture: string;
  /**
   * Three kinds differ from their `name` here: the record, the cloth bag and the notebook sit
   * under a broader category.
   */
  category: string;
  price: number;
  /**
   * Left out for goods that come in one form, such as the cap, whose size is adjustable. There is
   * no value for sizes without colours.
   */
  variants?: 'colours' | 'colours and sizes';
  /** Continues a sentence that begins with the product's title. */
  about: string;
  /**
   * Pairs keep the list below short. A `Product` holds objects with `title` and `description`
   * instead, so the pairs have to be converted before they fit there.
   */
  specification: [title: string, description: string][];
}

/**
 * The type is needed: without it TypeScript would infer `string[]`, which doesn't fit the pairs of
 * `specification`. The kinds that use it share this one array, so changing it in place through one
 * would change the others.
 */
const madeIn: [string, string] = ['ساخت', 'ایران'];

/**
 * Numbers inside the texts are plain strings in Persian digits; only `price` can be calculated
 * with. Some facts are stated twice and must be changed together: the headphones' forty hours
 * appear in `about` and again under 'باتری'.
 */
export const kinds: Kind[] = [
  {
    name: 'تی‌شرت',
    picture: 'shirt',
    category: 'تی‌شرت',
    price: 450_000,
    variants: 'colours and sizes',
    about: 'از پنبه‌ی نرم دوخته شده و چاپش پس از ده‌ها بار شستن هم مثل روز اول می‌ماند.',
    specification: [['جنس', 'نخ پنبه'], ['یقه', 'گرد'], ['شست‌وشو', 'با آب ۳۰ درجه'], madeIn],
  },
  {
    name: 'ماگ',
    picture: 'mug',
    category: 'ماگ',
    price: 180_000,
    about: 'برای چای صبح و قهوه‌ی نیمه‌شب است؛ لعاب مات دارد و دسته‌اش داغ نمی‌شود.',
    specification: [['جنس', 'سرامیک'], ['گنجایش', '۳۵۰ میلی‌لیتر'], madeIn],
  },
  {
    name: 'هدفون',
    picture: 'headphones',
    category: 'هدفون',
    price: 2_400_000,
    variants: 'colours',
    about: 'با یک بار شارژ چهل ساعت می‌نوازد و صدای خیابان را پشت در می‌گذارد.',
    specification: [
      ['اتصال', 'بی‌سیم و با سیم'],
      ['باتری', '۴۰ ساعت'],
      ['وزن', '۲۴۰ گرم'],
    ],
  },
  {
    name: 'صفحه‌ی گرامافون',
    picture: 'vinyl',
    category: 'صفحه و آلبوم',
    price: 890_000,
    about: 'ده ترانه دارد که از نوارهای اصلی استودیو دوباره مستر شده‌اند.',
    specification: [
      ['اندازه', '۱۲ اینچ'],
      ['دور', '۳۳ در دقیقه'],
      ['وزن', '۱۸۰ گرم'],
    ],
  },
  {
    name: 'کلاه',
    picture: 'cap',
    category: 'کلاه',
    price: 260_000,
    about: 'نشان گلدوزی‌شده دارد و بندش به اندازه‌ی هر سری درمی‌آید.',
    specification: [['جنس', 'کتان'], ['اندازه', 'قابل تنظیم'], madeIn],
  },
  {
    name: 'هودی',
    picture: 'hoodie',
    category: 'هودی',
    price: 980_000,
    variants: 'colours and sizes',
    about: 'گرم و سبک است؛ همان که برای صف کنسرت در شب‌های سرد لازم دارید.',
    specification: [['جنس', 'دورس سه‌نخ'], ['جیب', 'کانگورویی'], madeIn],
  },
  {
    name: 'اسپیکر',
    picture: 'speaker',
    category: 'اسپیکر',
    price: 1_650_000,
    about: 'در کوله جا می‌شود، از باران نمی‌ترسد و یک اتاق را پر از صدا می‌کند.',
    specification: [
      ['توان', '۲۰ وات'],
      ['باتری', '۱۴ ساعت'],
      ['وزن', '۵۶۰ گرم'],
    ],
  },
  {
    name: 'کیف پارچه‌ای',
    picture: 'tote',
    category: 'کیف/کوله',
    price: 220_000,
    about: 'برای یک لپ‌تاپ، دو کتاب و خرید سر راه جا دارد.',
    specification: [['جنس', 'برزنت'], ['ابعاد', '۳۸ در ۴۲ سانتی‌متر'], madeIn],
  },
  {
    name: 'پوستر',
    picture: 'poster',
    category: 'پوستر',
    price: 320_000,
    about: 'روی کاغذ مات چاپ شده و با قاب چوبی، آماده‌ی آویختن به دستتان می‌رسد.',
    specification: [['ابعاد', '۵۰ در ۷۰ سانتی‌متر'], ['قاب', 'چوب راش'], madeIn],
  },
  {
    name: 'دفتر',
    picture: 'notebook',
    category: 'نوشت‌افزار',
    price: 120_000,
    about: 'جلد سخت دارد و کاغذش جوهر را پس نمی‌دهد؛ جای ترانه‌ی بعدی شما.',
    specification: [['برگ', '۱۲۰'], ['کاغذ', 'نقطه‌ای، ۹۰ گرم'], madeIn],
  },
];
