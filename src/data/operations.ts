import type { DescMessage } from '@bufbuild/protobuf';
import { EmptySchema } from '@bufbuild/protobuf/wkt';
import * as m from './messages';

/** How an operation of the service is asked for: a GET carries its request in the query, a POST in the body. */
export interface Operation<Request extends DescMessage = DescMessage, Response extends DescMessage = DescMessage> {
  method: 'GET' | 'POST';
  path: string;
  request: Request;
  response: Response;
}

const by =
  (method: Operation['method']) =>
  <Request extends DescMessage, Response extends DescMessage>(
    name: string,
    request: Request,
    response: Response,
  ): Operation<Request, Response> => ({ method, path: `/qel/client/v2/${name}`, request, response });

const get = by('GET');
const post = by('POST');

/** All that the service can be asked for. Names and paths are the service's, with their irregularities. */
export const operations = {
  // The learn tab and the study plan.
  reportUserLaunch: post('reportUserLaunch', m.ReqOfUserLaunchSchema, m.RespOfUserLaunchSchema),
  GetMyStudy: get('get_my_study', m.ReqOfGetMyStudySchema, m.RespOfGetMyStudySchema),
  GetMyVocMastery: get('get_my_voc_mastery', m.ReqOfGetMyVocMasterySchema, m.RespOfGetMyVocMasterySchema),
  ReportStudyDuration: post(
    'report_study_duration',
    m.ReqOfReportStudyDurationSchema,
    m.RespOfReportStudyDurationSchema,
  ),
  GetMyPackPlan: get('get_my_pack_plan', m.ReqOfGetMyPackPlanSchema, m.RespOfGetMyPackPlanSchema),
  CreateSmartPlan: post('create_smart_plan', m.ReqOfCreateSmartPlanSchema, m.RespOfCreateSmartPlanSchema),
  UpdateMyPlan: post('update_my_plan', m.ReqOfUpdateMyPlanSchema, m.RespOfUpdateMyPlanSchema),

  // Studying and reviewing.
  NextStudyUnit: post('next_study_unit', m.ReqOfNextStudyUnitSchema, m.RespOfNextStudyUnitSchema),
  GetVideoUnit: get('get_video_unit', m.ReqOfGetVideoUnitSchema, m.RespOfGetVideoUnitSchema),
  LogVocStudy: post('log_voc_study', m.ReqOfLogVocStudySchema, m.RespOfLogVocStudySchema),
  GetDailyStudyResult: get(
    'get_daily_study_result',
    m.ReqOfGetDailyStudyResultSchema,
    m.RespOfGetDailyStudyResultSchema,
  ),
  GetReviewPage: get('get_review_page', m.ReqOfGetReviewPageSchema, m.RespOfGetReviewPageSchema),
  GetAdvancedExercises: get(
    'get_advanced_exercises',
    m.ReqOfGetAdvancedExercisesSchema,
    m.RespOfGetAdvancedExercisesSchema,
  ),
  GetAdvancedResult: get('get_advanced_result', m.ReqOfGetAdvancedResultSchema, m.RespOfGetAdvancedResultSchema),
  GetMyStudyRecords: get('get_my_study_records', m.ReqOfGetMyStudyRecordsSchema, m.RespOfGetMyStudyRecordsSchema),

  // Word books and the first vocabulary test.
  GetAllVocPackage: get('get_all_voc_package', m.ReqOfGetAllVocPackageSchema, m.RespOfGetAllVocPackageSchema),
  DeleteMyPackage: post('delete_my_package', m.ReqOfDeleteMyPackageSchema, m.RespOfDeleteMyPackageSchema),
  GetLikePackType: get('get_like_pack_type', m.ReqOfGetLikePackTypeSchema, m.RespOfGetLikePackTypeSchema),
  UpdateLikePackType: post('update_like_pack_type', m.ReqOfUpdateLikePackTypeSchema, m.RespOfUpdateLikePackTypeSchema),
  PrepareVocExam: get('prepare_voc_exam', m.ReqOfPrepareVocExamSchema, m.RespOfPrepareVocExamSchema),
  GetVocExamResult: get('get_voc_exam_result', m.ReqOfGetVocExamResultSchema, m.RespOfGetVocExamResultSchema),
  SetVocSize: post('set_voc_size', m.ReqOfSetVocSizeSchema, m.RespOfSetVocSizeSchema),
  GetSmartInfo: get('get_smart_info', m.ReqOfGetSmartInfoSchema, m.RespOfGetSmartInfoSchema),

  // Word lists, look-up and search.
  GetVocList: get('get_voc_list', m.ReqOfGetVocListSchema, m.RespOfGetVocListSchema),
  AddUnknownVocs: post('add_unknown_vocs', m.ReqOfAddUnknownsVocsSchema, m.RespOfAddUnknownsVocsSchema),
  RemoveUnknownVocs: post('remove_unknown_vocs', m.ReqOfRemoveUnknownVocsSchema, m.RespOfRemoveUnknownVocsSchema),
  RangeUnknownList: get('range_unknown_list', m.ReqOfRangeUnknownListSchema, m.RespOfRangeUnknownListSchema),
  QueryText: post('query_text', m.ReqOfQueryTextSchema, m.RespOfQueryTextSchema),
  GuessSearch: get('guess_search', m.ReqOfGuessSearchSchema, m.RespOfGuessSearchSchema),
  SugVoc: post('sug_voc', m.ReqOfSugVocSchema, m.RespOfSugVocSchema),
  search: get('search', m.ReqOfSearchSchema, m.RespOfSearchSchema),

  // Discovery.
  channelList: get('channel_list', EmptySchema, m.RespOfChannelListSchema),
  feedList: get('feed_list', m.ReqOfFeedListSchema, m.RespOfFeedListSchema),

  // The learner.
  GetMine: get('get_mine', m.ReqOfGetMineSchema, m.RespOfGetMineSchema),
  getUserMeta: get('get_user_meta', m.ReqOfGetUserMetaSchema, m.RespOfGetUserMetaSchema),
  updateUserMeta: post('update_user_meta', m.ReqOfUpdateUserMetaSchema, m.RespOfUpdateUserMetaSchema),
  updateUser: post('updateUser', m.ReqOfUpdateUserSchema, m.RespOfUpdateUserSchema),
  AddFeedback: post('add_feedback', m.ReqOfAddFeedbackSchema, m.RespOfAddFeedbackSchema),
  GetFaq: get('get_faq', m.ReqOfGetFAQSchema, m.RespOfGetFAQSchema),

  // Clocking in.
  ClockIn: post('clock_in', m.ReqOfClockInSchema, m.RespOfClockInSchema),
  monthClockInRecord: get('monthClockInRecord', m.ReqOfMonthClockInRecordSchema, m.RespOfMonthClockInRecordSchema),
  GetMyDailyRecord: get('get_my_daily_record', m.ReqOfGetMyDailyRecordSchema, m.RespOfGetMyDailyRecordSchema),

  // Coins, tasks, products and withdrawals.
  GetRevenueList: get('get_revenue_list', m.ReqOfGetRevenueListSchema, m.RespOfGetRevenueListSchema),
  UpdateScholarshipTask: post(
    'update_scholarship_task',
    m.ReqOfUpdateScholarshipTaskSchema,
    m.RespOfUpdateScholarshipTaskSchema,
  ),
  GetProductList: get('get_product_list', m.ReqOfGetProductListSchema, m.RespOfGetProductListSchema),
  ConfirmOrder: get('confirm_order', m.ReqOfConfirmOrderSchema, m.RespOfConfirmOrderSchema),
  Order: post('order', m.ReqOfOrderSchema, m.RespOfOrderSchema),
  GetMyOrders: get('get_my_orders', m.ReqOfGetMyOrdersSchema, m.RespOfGetMyOrdersSchema),
  PrepareWithdraw: get('prepare_withdraw', m.ReqOfPrepareWithdrawSchema, m.RespOfPrepareWithdrawSchema),
  ConfirmWithdraw: post('confirm_withdraw', m.ReqOfConfirmWithdrawSchema, m.RespOfConfirmWithdrawSchema),
  TryCloseWithdraw: get('try_close_withdraw', m.ReqOfTryCloseWithdrawSchema, m.RespOfTryCloseWithdrawSchema),
  GetEquipmentList: get('get_equipment_list', m.ReqOfEquipmentListSchema, m.RespOfEquipmentListSchema),
  DebitEquipment: post('debit_equipment', m.ReqOfDebitEquipmentSchema, m.RespOfDebitEquipmentSchema),

  // Invitations.
  GetInviteInfo: get('get_invite_info', m.ReqOfGetInviteInfoSchema, m.RespOfGetInviteInfoSchema),
  GetMyInviteInfo: get('get_my_invite_info', m.ReqOfGetMyInviteInfoSchema, m.RespOfGetMyInviteInfoSchema),
  CheckFirstInvitation: get(
    'check_first_invitation',
    m.ReqOfCheckFirstInvitationSchema,
    m.RespOfCheckFirstInvitationSchema,
  ),
  ExtractInviteCode: post('extract_invite_code', m.ReqOfExtractInviteCodeSchema, m.RespOfExtractInviteCodeSchema),
  BindInvitationByCode: post(
    'bind_invitation_by_code',
    m.ReqOfBindInvitationByCodeSchema,
    m.RespOfBindInvitationByCodeSchema,
  ),
  BindInviteRelation: post('bind_invite_relation', m.ReqOfBindInviteRelationSchema, m.RespOfBindInviteRelationSchema),

  // Teams.
  GetTeamSquare: get('get_team_square', m.ReqOfGetTeamSquareSchema, m.RespOfGetTeamSquareSchema),
  SwitchRecommendTeam: post(
    'switch_recommend_team',
    m.ReqOfSwitchRecommendTeamSchema,
    m.RespOfSwitchRecommendTeamSchema,
  ),
  GetTeamByShortTeamId: get(
    'get_team_by_short_team_id',
    m.ReqOfGetTeamByShortTeamIdSchema,
    m.RespOfGetTeamByShortTeamIdSchema,
  ),
  CreateTeam: post('create_team', m.ReqOfCreateTeamSchema, m.RespOfCreateTeamSchema),
  JoinTeam: post('join_team', m.ReqOfJoinTeamSchema, m.RespOfJoinTeamSchema),
  LeaveTeam: post('leave_team', m.ReqOfLeaveTeamSchema, m.RespOfLeaveTeamSchema),
  GetTeamDetail: get('get_team_detail', m.ReqOfGetTeamDetailSchema, m.RespOfGetTeamDetailSchema),
  UpdateTeamInfo: post('update_team_detail', m.ReqOfUpdateTeamInfoSchema, m.RespOfUpdateTeamInfoSchema),
  GetRandomTeamAvatar: get(
    'get_random_team_avatar',
    m.ReqOfGetRandomTeamAvatarSchema,
    m.RespOfGetRandomTeamAvatarSchema,
  ),
  GetTeamRank: get('get_team_rank', m.ReqOfGetTeamRankSchema, m.RespOfGetTeamRankSchema),
  TeamClockInRemind: post('team_clock_in_remind', m.ReqOfTeamClockInRemindSchema, m.RespOfTeamClockInRemindSchema),
  MembersToDelete: get('members_to_delete', m.ReqOfMembersToDeleteSchema, m.RespOfMembersToDeleteSchema),
  RemoveTeamMember: post('remove_team_member', m.ReqOfRemoveTeamMemberSchema, m.RespOfRemoveTeamMemberSchema),

  // The challenge game.
  GetBossList: get('get_boss_list', m.ReqOfGetBossListSchema, m.RespOfGetBossListSchema),
  BeginSecureGame: post('begin_secure_game', m.ReqOfBeginSecureGameSchema, m.RespOfBeginSecureGameSchema),
  ReportGameResult: post('report_game_result', m.ReqOfReportGameResultSchema, m.RespOfReportGameResultSchema),
  GetGameRank: get('get_game_rank', m.ReqOfGameRankSchema, m.RespOfGameRankSchema),

  // Testing.
  ClearUserData: get('clear_user_data', m.ReqOfClearUserDataSchema, m.RespOfClearUserDataSchema),
};
