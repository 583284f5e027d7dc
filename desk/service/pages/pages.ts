import { readFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { DateUtils } from '~/toolkit/date-utils';
import { trueAddress } from '../../host/web/frame-address';
import { pictureUrl } from '../addresses';
import { dictionary } from '../dictionary';
import { Learner } from '../learner/learner';
import { products } from '../sample/shop';
import { shuffle } from '../shuffle';

const folder = new URL('.', import.meta.url);

/** Opens a web page of the service, which lies in this folder under its own path. */
export async function openPage(address: URL, learner: Learner | null): Promise<Response> {
  const { pathname } = address;
  const file = { '/m/page.css': 'page.css', '/m/client.js': 'client.js' }[pathname] ?? `.${pathname}.html`;
  const text =
    /^[\w./]+$/.test(file) && (await readFile(fileURLToPath(new URL(file, folder)), 'utf8').catch(() => null));
  if (!text) return new Response(null, { status: 404 });
  const type = { css: 'text/css', js: 'text/javascript' }[file.split('.').pop() ?? ''] ?? 'text/html';
  // In a browser without a phone, a page shows the data of a new learner.
  const values = contents[pathname]?.(learner ?? new Learner(Date.now()), address) ?? {};
  const page = text.replace(/\{\{(\w+)\}\}/g, (_, name) => escapeHtml(String(values[name] ?? '')));
  return new Response(page, { headers: { 'content-type': `${type}; charset=utf-8` } });
}

const escapeHtml = (text: string) => text.replace(/[&<>"]/g, (letter) => `&#${letter.charCodeAt(0)};`);

/** Milliseconds from an order until it is sent: three days, as learners are promised five working days at most. */
const sendingDelay = 3 * 24 * 60 * 60 * 1000;

/** The values for the names in double braces, such as {{size}}, by the path of the page. */
const contents: Record<string, (learner: Learner, address: URL) => Record<string, string | number | undefined>> = {
  '/m/client.js': (_, { href }) => ({ origin: new URL(trueAddress(href)).origin }),
  '/m/invitation': (_, { searchParams }) => {
    const code = searchParams.get('code');
    return { offer: code ? `填写朋友的邀请码 ${code}，两个人都会得到奖学金` : '看视频学单词，越学越想学' };
  },
  '/m/vocabulary/result': ({ vocabularySize }) => ({ size: vocabularySize }),
  '/m/vocabulary/exam': (_, { searchParams }) => ({
    questions: JSON.stringify(examQuestions()),
    // The page has no title bar if another page of the test has opened it. Then it begins below the back button.
    place: searchParams.has('shows_result') ? 'below-back' : '',
  }),
  '/c/withdrawal': (_, { searchParams }) => ({ amount: Number(searchParams.get('cents')) / 100 }),
  '/c/exchange_detail': ({ orders, now }, { searchParams }) => {
    const order = orders.find(({ id }) => id === Number(searchParams.get('order_id')));
    const product = products.find(({ id }) => id === order?.productId);
    if (!order || !product) {
      const picture = new URL(pictureUrl('animated~300x300.webp')).pathname;
      return { picture, product: '没有找到这个订单', state: '可以从兑换记录里再打开一次', orderClass: 'missing' };
    }
    const { id, coins, address } = order;
    const orderedAt = Number(order.createTime) * 1000;
    const sentAt = orderedAt + sendingDelay;
    return {
      picture: new URL(pictureUrl(`products/${product.id}~300x300.webp`)).pathname,
      product: product.displayTitle,
      state: sentAt > now ? '订单已收到，5个工作日内寄出' : `已于${DateUtils.monthDayFormat2(new Date(sentAt))}寄出`,
      order: id,
      time: DateUtils.date2String(orderedAt),
      coins,
      receiver: address?.receiver ?? '',
      phone: address?.phone ?? '',
      address: address ? address.cityZone + address.fullAddress : '',
    };
  },
};

function examQuestions() {
  const meaningOf = ({ meta }: (typeof dictionary.all)[number]) => meta.primaryExplains[0] ?? '';
  return shuffle(dictionary.all, 'exam')
    .slice(0, 20)
    .map((entry) => ({
      vocabulary: entry.meta.vocabulary,
      right: meaningOf(entry),
      options: shuffle([entry, ...dictionary.wordsUnrelatedTo(entry, 2)], entry.meta.vocabulary).map(meaningOf),
    }));
}
