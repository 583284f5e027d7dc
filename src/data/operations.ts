import type { DescMessage } from '@bufbuild/protobuf';
import { LazyCode } from '~/toolkit/lazy-code';
import * as learnTabMessages from './messages/learn_tab_pb';
import { serviceChanges as changed, type ServiceChange } from './service-changes';

export interface Schemas<Request extends DescMessage, Response extends DescMessage> {
  request: Request;
  response: Response;
}

/** How an operation of the service is asked for: a GET carries its request in the query, a POST in the body. */
export interface Operation<Request extends DescMessage = DescMessage, Response extends DescMessage = DescMessage> {
  method: 'GET' | 'POST';
  path: string;
  /** Whether an answer still counts as an answer if its `errNo` is that of a refusal. */
  isLenient?: boolean;
  /**
   * The data that this operation changes. Pages that show it then load again. An operation that pages send while they
   * load names none, or they would load forever: its callers notify `serviceChanges` themselves.
   */
  changes: readonly ServiceChange[];
  /** Loads the schemas of its messages when they are needed: all together would delay the start on a slow phone. */
  load(): Promise<Schemas<Request, Response>>;
}

const books = new LazyCode(() => import('./messages/books_pb'));
const challenge = new LazyCode(() => import('./messages/challenge_pb'));
const clockIn = new LazyCode(() => import('./messages/clock_in_pb'));
const discovery = new LazyCode(() => import('./messages/discovery_pb'));
const exercises = new LazyCode(() => import('./messages/exercises_pb'));
const feedback = new LazyCode(() => import('./messages/feedback_pb'));
const invitations = new LazyCode(() => import('./messages/invitations_pb'));
const learnTab = new LazyCode(async () => learnTabMessages);
const review = new LazyCode(() => import('./messages/review_pb'));
const scholarship = new LazyCode(() => import('./messages/scholarship_pb'));
const search = new LazyCode(() => import('./messages/search_pb'));
const statistics = new LazyCode(() => import('./messages/statistics_pb'));
const study = new LazyCode(() => import('./messages/study_pb'));
const teams = new LazyCode(() => import('./messages/teams_pb'));
const user = new LazyCode(() => import('./messages/user_pb'));
const vocabularyTest = new LazyCode(() => import('./messages/vocabulary_test_pb'));
const wordLists = new LazyCode(() => import('./messages/word_lists_pb'));

/** The fields that every response must have. `readReply` would take a response without `errNo` for a refusal. */
type AnswerSchema = { field: Record<'errNo' | 'errTips', unknown> };

const operationBy =
  (method: Operation['method']) =>
  <Name extends string, Topic extends Record<`ReqOf${Name}Schema` | `RespOf${Name}Schema`, DescMessage>>(
    path: string,
    topic: LazyCode<Topic & Record<`RespOf${Name}Schema`, AnswerSchema>>,
    name: Name,
    ...changes: ServiceChange[]
  ): Operation<Topic[`ReqOf${Name}Schema`], Topic[`RespOf${Name}Schema`]> => ({
    method,
    path: `/qel/client/v2/${path}`,
    changes,
    async load() {
      const messages = await topic.load();
      return { request: messages[`ReqOf${name}Schema`], response: messages[`RespOf${name}Schema`] };
    },
  });

const get = operationBy('GET');
const post = operationBy('POST');

/** The service's operations. Names and paths are the service's own, with their irregularities. */
export const operations = {
  reportUserLaunch: post('reportUserLaunch', user, 'UserLaunch'),
  GetMyStudy: get('get_my_study', learnTab, 'GetMyStudy'),
  GetMyVocMastery: get('get_my_voc_mastery', learnTab, 'GetMyVocMastery'),
  ReportStudyDuration: post('report_study_duration', study, 'ReportStudyDuration', changed.days),
  GetMyPackPlan: get('get_my_pack_plan', books, 'GetMyPackPlan'),
  CreateSmartPlan: post('create_smart_plan', books, 'CreateSmartPlan', changed.books),
  UpdateMyPlan: post('update_my_plan', books, 'UpdateMyPlan', changed.books),

  NextStudyUnit: post('next_study_unit', study, 'NextStudyUnit', changed.words, changed.newWords),
  GetVideoUnit: get('get_video_unit', study, 'GetVideoUnit'),
  LogVocStudy: post('log_voc_study', exercises, 'LogVocStudy', changed.words),
  GetDailyStudyResult: get('get_daily_study_result', study, 'GetDailyStudyResult'),
  GetReviewPage: get('get_review_page', review, 'GetReviewPage'),
  GetAdvancedExercises: get('get_advanced_exercises', review, 'GetAdvancedExercises'),
  GetAdvancedResult: get('get_advanced_result', review, 'GetAdvancedResult'),
  GetMyStudyRecords: get('get_my_study_records', statistics, 'GetMyStudyRecords'),

  GetAllVocPackage: get('get_all_voc_package', books, 'GetAllVocPackage'),
  DeleteMyPackage: post('delete_my_package', books, 'DeleteMyPackage', changed.books),
  GetLikePackType: get('get_like_pack_type', feedback, 'GetLikePackType'),
  UpdateLikePackType: post('update_like_pack_type', feedback, 'UpdateLikePackType'),
  PrepareVocExam: get('prepare_voc_exam', vocabularyTest, 'PrepareVocExam'),
  GetVocExamResult: get('get_voc_exam_result', vocabularyTest, 'GetVocExamResult'),
  SetVocSize: post('set_voc_size', vocabularyTest, 'SetVocSize'),
  GetSmartInfo: get('get_smart_info', books, 'GetSmartInfo'),

  GetVocList: get('get_voc_list', wordLists, 'GetVocList'),
  AddUnknownVocs: post('add_unknown_vocs', wordLists, 'AddUnknownsVocs', changed.newWords),
  RemoveUnknownVocs: post('remove_unknown_vocs', wordLists, 'RemoveUnknownVocs', changed.newWords),
  RangeUnknownList: get('range_unknown_list', wordLists, 'RangeUnknownList'),
  QueryText: post('query_text', search, 'QueryText'),
  GuessSearch: get('guess_search', search, 'GuessSearch'),
  SugVoc: post('sug_voc', search, 'SugVoc'),
  search: get('search', search, 'Search'),

  channelList: get('channel_list', discovery, 'ChannelList'),
  feedList: get('feed_list', discovery, 'FeedList'),

  GetMine: get('get_mine', statistics, 'GetMine'),
  getUserMeta: get('get_user_meta', user, 'GetUserMeta'),
  updateUserMeta: post('update_user_meta', user, 'UpdateUserMeta'),
  updateUser: post('updateUser', user, 'UpdateUser'),
  AddFeedback: post('add_feedback', feedback, 'AddFeedback'),
  GetFaq: get('get_faq', feedback, 'GetFAQ'),

  ClockIn: post('clock_in', clockIn, 'ClockIn'),
  monthClockInRecord: get('monthClockInRecord', clockIn, 'MonthClockInRecord'),
  GetMyDailyRecord: get('get_my_daily_record', clockIn, 'GetMyDailyRecord'),

  GetRevenueList: get('get_revenue_list', scholarship, 'GetRevenueList'),
  UpdateScholarshipTask: post('update_scholarship_task', scholarship, 'UpdateScholarshipTask'),
  GetProductList: get('get_product_list', scholarship, 'GetProductList'),
  ConfirmOrder: get('confirm_order', scholarship, 'ConfirmOrder'),
  Order: post('order', scholarship, 'Order', changed.coins),
  GetMyOrders: get('get_my_orders', scholarship, 'GetMyOrders'),
  PrepareWithdraw: get('prepare_withdraw', scholarship, 'PrepareWithdraw'),
  ConfirmWithdraw: post('confirm_withdraw', scholarship, 'ConfirmWithdraw', changed.coins),
  TryCloseWithdraw: get('try_close_withdraw', scholarship, 'TryCloseWithdraw'),
  GetEquipmentList: get('get_equipment_list', scholarship, 'EquipmentList'),
  DebitEquipment: post('debit_equipment', scholarship, 'DebitEquipment', changed.coins),

  GetInviteInfo: get('get_invite_info', invitations, 'GetInviteInfo'),
  GetMyInviteInfo: get('get_my_invite_info', invitations, 'GetMyInviteInfo'),
  CheckFirstInvitation: get('check_first_invitation', invitations, 'CheckFirstInvitation'),
  ExtractInviteCode: { ...post('extract_invite_code', invitations, 'ExtractInviteCode'), isLenient: true },
  BindInvitationByCode: post(
    'bind_invitation_by_code',
    invitations,
    'BindInvitationByCode',
    changed.friends,
    changed.coins,
  ),
  BindInviteRelation: post('bind_invite_relation', invitations, 'BindInviteRelation', changed.friends, changed.coins),

  GetTeamSquare: get('get_team_square', teams, 'GetTeamSquare'),
  SwitchRecommendTeam: post('switch_recommend_team', teams, 'SwitchRecommendTeam'),
  GetTeamByShortTeamId: get('get_team_by_short_team_id', teams, 'GetTeamByShortTeamId'),
  CreateTeam: post('create_team', teams, 'CreateTeam', changed.teams, changed.coins),
  JoinTeam: post('join_team', teams, 'JoinTeam', changed.teams, changed.coins),
  LeaveTeam: post('leave_team', teams, 'LeaveTeam', changed.teams),
  GetTeamDetail: get('get_team_detail', teams, 'GetTeamDetail'),
  UpdateTeamInfo: post('update_team_detail', teams, 'UpdateTeamInfo', changed.teams),
  GetRandomTeamAvatar: get('get_random_team_avatar', teams, 'GetRandomTeamAvatar'),
  GetTeamRank: get('get_team_rank', teams, 'GetTeamRank'),
  TeamClockInRemind: post('team_clock_in_remind', teams, 'TeamClockInRemind'),
  MembersToDelete: get('members_to_delete', teams, 'MembersToDelete'),
  RemoveTeamMember: post('remove_team_member', teams, 'RemoveTeamMember', changed.teams),

  GetBossList: get('get_boss_list', challenge, 'GetBossList'),
  BeginSecureGame: post('begin_secure_game', challenge, 'BeginSecureGame', changed.rounds, changed.coins),
  ReportGameResult: post('report_game_result', challenge, 'ReportGameResult', changed.rounds, changed.coins),
  GetGameRank: get('get_game_rank', challenge, 'GameRank'),

  // Only for testers.
  ClearUserData: get('clear_user_data', user, 'ClearUserData'),
};

export type Operations = typeof operations;
export type RequestOf<Name extends keyof Operations> = Awaited<ReturnType<Operations[Name]['load']>>['request'];
export type ResponseOf<Name extends keyof Operations> = Awaited<ReturnType<Operations[Name]['load']>>['response'];
