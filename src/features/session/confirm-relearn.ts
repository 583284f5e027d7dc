import { ask } from '~/kit/dialogs/ask';
import type { BuildContext } from '~/toolkit/widget';

export type BookOrUnit = '词书' | '单元';

/** Asks the learner to confirm that a book or a unit begins again from the start. */
export function confirmRelearn(context: BuildContext, bookOrUnit: BookOrUnit): Promise<boolean> {
  return ask(context, {
    title: `将恢复${bookOrUnit}至初始状态，但单词的掌握度会被保留。确定再学一遍？`,
    positive: '确定',
  });
}
