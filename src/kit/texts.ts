/** Texts that have to be the same in several places. All others stand in the code that shows them. */
export const S = {
  cancel: '取消',
  tryLater: '请稍后重试',

  failure: {
    server: '呀，服务器开小差了',
    checkNetwork: '网络未连接，请检查网络设置',
    loading: '加载失败：(',
    back: '返回',
    retry: '点击重试',
  },

  dialogs: {
    understood: '我知道啦',
    makeSmartBook: '定制专属AI单词书',
  },

  study: {
    known: '认识',
    unknown: '不认识',
    skip: '跳过',
    wordMeaning: '单词释义',
    portraitMode: '竖屏模式',
  },

  reward: {
    inviteIntoTeam: '邀请好友组队，最多拿10倍奖学金',
    inviteNow: '立即邀请',
  },

  plan: {
    interestsMissing: 'AI词书学习兴趣不能为空',
    saved: '保存成功',
    save: '保存修改',
  },

  welcome: {
    wordsPerDay: '每日学习单词数',
    dailyReminder: '每日学习提醒',
    start: '开始学习',
    loading: '加载中',
    bookIsBroken: '该词书数据异常，请更换其它词书',
  },

  discovery: {
    nothingNew: '暂时没有更新哦',
    searchHint: '请输入要查询或翻译的内容',
  },

  coins: {
    bought: '兑换成功',
  },

  studyData: {
    myCurve: '我的遗忘曲线',
  },
};
