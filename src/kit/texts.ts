/** What several rooms show. Any other text belongs where it is shown; older ones of single rooms are still here. */
export const S = {
  cancel: '取消',
  tryLater: '请稍后重试',
  copied: '复制成功',

  home: {
    learn: '学习',
    discovery: '发现',
    scholarship: '奖学金',
    mine: '我的',
    lookUp: '查词',
    pressBackAgain: '再按一次退出',
  },

  pullList: {
    pullToRefresh: '下拉刷新',
    releaseToRefresh: '释放刷新',
    refreshing: '正在刷新',
    refreshed: '刷新结束',
    pullDownToLoad: '下拉加载',
    pullUpToLoad: '上拉加载',
    releaseToLoad: '释放加载',
    loading: '正在加载',
    loaded: '加载结束',
    nothingMore: '没有更多数据',
  },

  login: {
    expired: '登录状态已过期，请重新登录',
    goToLogin: '去登录',
    phoneIsBound: '无法完成本次操作，此手机号已被绑定到其他帐号',
    phoneIsRegistered: '此手机号已经注册过知岚背单词，请直接登录',
    loginDirectly: '直接登录',
    reminder: '温馨提醒',
    rebindingNeedsPhoneLogin:
      '为保证安全性，只有使用手机号登录的用户才能进行换绑操作。检测到您为非手机号登录用户，不能进行换绑操作。',
  },

  failure: {
    server: '呀，服务器开小差了',
    noData: '呀，什么也没找到',
    noNetwork: '找不到网络方向了',
    checkNetwork: '网络未连接，请检查网络设置',
    /** The same, in the toast about something that didn't come or wasn't saved. */
    offline: '网络未连接,请检查网络设置',
    pressToRetry: '请点击按钮重试',
    localData: '加载本地数据失败：(',
    loading: '加载失败：(',
    back: '返回',
    retry: '点击重试',
  },

  dialogs: {
    mascotName: '岚宝宝',
    understood: '我知道啦',
    smartBook: 'AI智能单词书，越学越懂你',
    makeSmartBook: '定制专属AI单词书',
  },

  video: {
    failed: '视频加载失败，请稍后重试',
    subtitlesHidden: '字幕已隐藏',
  },

  learn: {
    nothingToReview: '暂无待复习单词，快去学习吧~',
  },

  study: {
    known: '认识',
    unknown: '不认识',
    finish: '完成学习',
    nextWordShort: '下个单词',
    nextWord: '下一个单词',
    rememberedNext: '记住了，学下一个',
    skip: '跳过',
    skipVideo: '跳过视频',
    wordMeaning: '单词释义',
    wordsOfRound: '本组单词',
    portraitMode: '竖屏模式',
  },

  reward: {
    inviteIntoTeam: '邀请好友组队，最多拿10倍奖学金',
    accept: '我收下啦',
    inviteNow: '立即邀请',
    teamIsEmpty: '你的队伍空荡荡，邀请好友一起学习赢10倍奖学金吧～',
    teamHasRoom: '你的队伍还有空位哦，邀请更多好友冲击10倍奖学金吧！',
  },

  plan: {
    interestsMissing: 'AI词书学习兴趣不能为空',
    saved: '保存成功',
    save: '保存修改',
  },

  welcome: {
    testVocabulary: '3分钟测试你的词汇量',
    recommendBook: '为你推荐单词书',
    /** After their number. */
    peopleTested: '人已经测试',
    startTest: '开始测试',
    skipTest: '跳过测试',
    chooseBook: '选一本想学的单词书吧',
    bookCanBeChanged: '之后还可以进行单词书修改',
    changeBook: '换本单词书',
    wordsPerDay: '每日学习单词数',
    dailyReminder: '每日学习提醒',
    startBook: '开始学习这本单词书',
    start: '开始学习',
    loading: '加载中',
    bookIsFinished: '该词书已经学完，请更换其它词书',
    bookIsBroken: '该词书数据异常，请更换其它词书',
    serverIsAway: '服务器开小差了，请稍后重试',
  },

  notificationPermission: {
    title: '知岚背单词想给你推送消息',
    message: '请开启消息推送，这样才能收到我们的学习提醒',
    refuse: '不允许',
    allow: '好',
    persuasion: '学习贵在坚持，请打开通知权限，让我陪你背单词吧～',
    turnOn: '立即开启提醒',
    notNow: '暂时不用，谢谢',
  },

  discovery: {
    tenThousand: '万',
    /** After their number. */
    views: '次观看',
    nothingNew: '暂时没有更新哦',
    mobileData: '非Wi-Fi环境，注意流量消耗',
    /** After the number of seconds. */
    replaysSoon: 's后重播',
    repeatsSentence: '单句循环中',
    repeatSentence: '单句循环',
    previousSentence: '上一句',
    nextSentence: '下一句',
    isFirstSentence: '已经是第一句',
    isLastSentence: '已经是最后一句',
    swipeToChange: '上下滑动可切换视频',
    refreshing: '刷新中',
    isFirstClip: '已经是第一条了',
    searchHint: '请输入要查询或翻译的内容',
  },

  search: {
    invalid: '请输入正确的搜索内容',
    search: '搜索',
    relatedClips: '相关视频',
    clearInput: '清除',
    recentlyLearned: '近期学习',
    otherWords: '换一批',
    history: '搜索历史',
    clearHistory: '清空历史',
    askToClear: '确定清空查询历史吗？',
    clear: '确定',
    nothingFound: '暂无搜索结果，换个关键词吧～',
    didYouMean: '你要找的是不是：',
    translation: '翻译结果',
    translatedByMachine: '以上结果来自机器翻译',
    copy: '复制结果',
    wordDetails: '查看单词详情',
    noMoreClips: '暂无更多视频',
  },

  challenge: {
    noChancesLeft: '无更多挑战机会',
    tooFewCoins: '奖学金不足，去学习吧',
    comingSoon: '-敬请期待-',
    noMoreBosses: '无更多挑战角色',
    /** Before the number of coins. */
    perRound: '每回合+',
  },

  interests: {
    mine: '我的学习兴趣',
    choose: '选择学习兴趣',
    chosen: '我选好了',
  },

  coins: {
    records: '收支明细',
    redeemed: '我的兑换',
    mine: '我的奖学金',
    paidLater: '奖学金稍后到账',
    bought: '兑换成功',
  },

  profile: {
    notBound: '待绑定',
    appleId: 'Apple ID',
  },

  studyData: {
    title: '我的学习数据',
    allRecords: '全部记录',
    daysOfStudy: '坚持学习',
    wordsLearned: '共学习',
    minutes: '分钟',
    ebbinghausCurve: '艾宾浩斯遗忘曲线',
    myCurve: '我的遗忘曲线',
    timeInDays: '学习时长（天）',
    timeInMinutes: '学习时长（分钟）',
    aboutForgetting:
      '遗忘曲线是由德国心理学家艾宾浩斯(H.Ebbinghaus)研究发现，描述了人类大脑对新事物遗忘的规律：学习新知识后，遗忘会立即发生，1天内会遗忘66.3%随时间变长，遗忘会一直持续，6天后只会剩余最初学习量的25.4%',
  },
};
