/** The keys under which `SpUtil` keeps its values. Each key stands for values of one type. */
export const SpKeys = {
  // Each learner has their own values under these keys: the learner's id is added to the key.
  exerciseRightNum: 'exerciseRightNum',
  reviewRightNum: 'reviewRightNum',
  showWithdrawalConfirm: 'showWithdrawalConfirm',
  isGetCoinByPush: 'isGetCoinByPush',
  isGetProfileCoin: 'isGetProfileCoin',
  isOpenPushStarted: 'isOpenPushStarted',
  withdrawalOrderTime: 'withdrawalOrderTime',
  // An order that got no answer yet, as JSON text: one key for gifts, one for aids such as word roots.
  openOrder: 'openOrder',
  openAidOrder: 'openAidOrder',
  // The id of the book that the learner is adding, until its plan is saved.
  addedBook: 'addedBook',
  totalClockIn: 'totalClockIn',
  totalVocs: 'totalVocs',
  searchHistory: 'searchHistory',
  // The letters of the outbox, each as a JSON text of its own.
  outbox: 'outbox',
  // The day's clock-in whose card wasn't shown yet, as JSON text.
  clockInCard: 'clockInCard',
  // The time of a clock-in that has got no answer.
  openClockIn: 'openClockIn',
  // The study time that is running, stored every few seconds in case the client ends, as JSON text.
  runningStudy: 'runningStudy',

  // The signed-in learner, as JSON text.
  userInfo: 'user_info',
  // A sign-in or a sign-out that the host hasn't confirmed yet.
  openSignIn: 'openSignIn',

  // Study.
  pronunciation: 'pronunciation',
  /** A key of the host's own preferences, under which it finds the pronunciation. */
  pronunciationPrefer: 'pronunciationPrefer',
  videoPlayingSpeed: 'videoPlayingSpeed',
  videoPlayingSpeedDiscover: 'videoPlayingSpeedDiscover',
  scriptLanguage: 'scriptLanguage',
  scriptLanguageDiscover: 'scriptLanguageDiscover',
  autoAdd: 'autoAdd',
  skipVideo: 'skipVideo',
  showExplain: 'show_explain',
  orientation: 'orientation',
  learnCountDownShow: 'learnCountDownShow',
  normalComplete: 'normalComplete',
  maxLearnTimeSp: 'maxLearnTimeSp',
  maxLearnWordsSp: 'maxLearnWordsSp',
  hasMakeAIPlanBefore: 'hasMakeAIPlanBefore',
  vibrationJumpKey: 'vibrationJumpKey',
  smartTagIds: 'smart_tag_ids',

  // Reviews.
  reviewType: 'reviewType',
  newWordBookReviewType: 'newWordBookReviewType',
  reviewSetting: 'reviewSetting',
  newWordBookReviewSetting: 'newWordBookReviewSetting',

  // The new-words book.
  newWordCount: 'newWordCount',
  newWordToDbCursor: 'newWordToDbCursor',
  /** Whether a download has reached the end of the book. Until then, the phone's copy isn't shown. */
  isNewWordDbWhole: 'isNewWordDbWhole',

  // Guides, tips and marks that are shown once or a few times.
  needToShowThreeRepeatTips: 'needToShowThreeRepeatTips',
  videoDetailShowGuidance: 'videoDetailShowGuidance',
  reviewSettingGuide: 'reviewSettingGuide',
  showMatchExerciseGuide: 'showMatchExerciseGuide',
  showGridExerciseGuide: 'showGridExerciseGuide',
  showLearnCardTipKey: 'showLearnCardTipKey',
  showMasteryTipKey: 'showMasteryTipKey',
  hasClickOnForgetType: 'has_click_on_forget_type',
  studyCalendarEntryNewIconShowTime: 'studyCalendarEntryNewIconShowTime',
  isFirstEnterSettings: 'isFirstEnterSettings',
  needShowNewSettingLockScreen: 'needShowNewSettingLockScreen',

  // Pop-ups.
  firstStartDialog: 'first_start_dialog',
  hasShowMakeAIPlanDialog: 'hasShowMakeAIPlanDialog',
  canShowInvitationDialogTime: 'canShowInvitationDialogTime',
  exerciseCompleteInviteHasShowTimes: 'exercise_complete_invite_has_show_times',
  inviteStayDialogHasShowTimes: 'invite_stay_dialog_has_show_times',
  lastLearnRemindShowTime: 'lastLearnRemindShowTime',

  // First run and versions.
  userLandingData: 'userLandingData',
  showWelcome: 'loginWelcone',
  aiWelcomePage: 'ai_welcome_page',
  newUserSkipLoginCheckTimes: 'new_user_skip_login_check_times',
  hasClockInOnThisDeviceBefore: 'hasClockInOnThisDeviceBefore',
  isAppInstalledBeforeOnDevice: 'isAppInstalledBeforeOnDevice',
  skipLandingOfInstalledBefore: 'skipLandingOfInstalledBefore',
  firstUserDataSp: 'firstUserDataSp',
  vantelAppProcessId: 'vantelAppProcessId',
  appCurrentVersion: 'appCurrentVersion',
  appOldVersion: 'appOldVersion',
  hasNewVersion: 'has_new_ver',

  // Reminders, lock screen and notifications.
  remindTime: 'remindTime',
  isOpenLockScreen: 'isOpenLockScreen',
  isOpenNotification: 'isOpenNotification',
  notificationDenied: 'noti_user_denied',

  // Teams and feedback.
  lastEnterMyTeamPageTime: 'lastEnterMyTeamPageTime',
  latestFeedBackId: 'latestFeedBackId',

  // The debug pages.
  abTestGroupValue: 'abTestGroupValue',
  debugPaintSizeEnabled: 'debugPaintSizeEnabled',
  debugPPEEnabled: 'debugPPEEnabled',
  forceLandingProcessEnabled: 'forceLandingProcessEnabled',
  webDebuggingEnabled: 'webDebuggingEnabled',
  appLogVerifyEnable: 'appLogVerifyEnable',
  lastAppLogVerifyEnablePID: 'lastAppLogVerifyEnablePID',
} as const;

export type SpKey = (typeof SpKeys)[keyof typeof SpKeys];
