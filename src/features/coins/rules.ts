import { AppLogUtil } from '~/host/app-log';
import { KivoDialog } from '~/kit/dialogs/kivo-dialog';
import { showDialog } from '~/kit/dialogs/show-dialog';
import { goToScholarshipRules } from '~/kit/study-web-pages';
import type { BuildContext } from '~/toolkit/widget';

const fullRulesText = '详细请见《知岚背单词奖学金活动细则》';
const fullRulesLink = { start: 4, end: fullRulesText.length };

const rules = {
  earning: {
    title: '如何获取奖学金',
    content: 'achieve_coin',
    lines: [
      '完成每日学习计划，可获得奖学金。',
      '完成连续1-7天、14天、21天、28天的学习打卡，可获得更多超额奖学金。',
      '邀请好友可获得高额奖学金，与好友组队一起完成学习，可获得翻倍奖学金奖励，最高翻10倍哦。',
    ],
  },
  gifts: {
    title: '兑换规则',
    content: 'coin_rule',
    lines: [
      '你的奖学金余额大于某一礼品定价时，才可直接兑换该礼品。',
      '兑换礼品将直接按实时定价扣减奖学金余额。',
      '某一礼品库存不足时，将无法兑换该礼品，可选择其他礼品兑换。',
      '如果您连续30日未登录本APP，那么此前发放的奖励将过期，逾期未登录视为用户自愿放弃兑换礼品的权利，奖学金账户将被清零。',
    ],
  },
  equipment: {
    title: '兑换规则',
    content: 'coin_rule',
    lines: [
      '你的奖学金余额大于某一装备定价时，才可直接兑换该装备。',
      '兑换装备将直接按实时定价扣减奖学金余额。',
      '如果您连续30日未登录本APP，那么此前发放的奖励将过期，逾期未登录视为用户自愿放弃兑换装备的权利，奖学金账户将被清零。',
    ],
  },
};

/** Opens a dialog that explains how coins are earned or spent. */
export function showRules(context: BuildContext, subject: keyof typeof rules): void {
  const { title, content, lines } = rules[subject];
  void showDialog(context, {
    builder: (dialog) =>
      KivoDialog.textListStyle({
        title,
        contents: [...lines, fullRulesText],
        urlLinkRanges: { [lines.length]: [fullRulesLink] },
        linkOnTaps: { [lines.length]: [() => void goToScholarshipRules(dialog)] },
        positive: '我知道了',
      }),
  });
  AppLogUtil.onEventV3('notice_popup_show', { content });
}
