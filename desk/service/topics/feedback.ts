import type { Answers } from '../answers';
import type { Learner } from '../learner/learner';
import { questions } from '../sample/questions';

const wishes = ['影视台词', '旅行口语', '商务英语', '留学听力', '医学词汇', '编程词汇', '儿童启蒙', '新闻阅读'];

export const feedback = {
  GetFaq: () => ({ faqList: questions }),

  AddFeedback: ({ now }) => ({
    feedbackId: BigInt(now),
  }),

  GetLikePackType: () => ({
    packTypes: wishes,
  }),

  UpdateLikePackType: () => ({}),
} satisfies Partial<Answers>;

/** Adds what a learner has sent by the feedback form to the conversation. */
export function takeFeedback({ feedback: entries, nowInSeconds }: Learner, form: FormData): void {
  entries.unshift({
    id: (entries[0]?.id ?? 6_800_000_000_000_000_000n) + 1n,
    content: String(form.get('content')),
    image_url: form.get('image_uri') as string | null,
    pub_date: String(nowInSeconds),
    type: 0,
  });
}

/** What the learner has written and what the service has answered, the newest first, after a greeting. */
export const conversationOf = ({ feedback: entries, firstLaunch }: Learner, count: number) => ({
  message: 'success',
  default_item: {
    content: '你好，我是岚宝宝。遇到问题或有想法，都可以告诉我。',
    pub_date: entries.at(-1)?.pub_date ?? String(Math.floor(firstLaunch / 1000)),
  },
  data: entries.slice(0, count),
});
