import type { RespOfGetMyPackPlan, UserVocPackagePlan } from '~/data/messages';
import type { PageBundle } from '~/kit/router/routes';
import { LearnData } from '../session/learn-data';
import { BookDetailPage } from './book-detail-page';
import { MyStudyPlan } from './my-study-plan';
import type { BookPlanPageNextActionType } from './plan-saving';

export interface BookPlanEntryProps {
  bundle?: PageBundle<'//my_plan'>;
  externalPlan?: UserVocPackagePlan;
  externalResp?: RespOfGetMyPackPlan;
  nextActionType?: BookPlanPageNextActionType;
  isNewUser?: boolean;
}

declare module '~/kit/router/routes' {
  interface Routes {
    '//my_plan': { pack_id?: number };
  }
}

/**
 * The page for a plan. An experiment of the service decides which of the two pages a learner gets. On the desk, the state
 * "without a daily target" and a restart of the client bring `MyStudyPlan`.
 */
export function BookPlanEntry(props: BookPlanEntryProps) {
  const { bundle, externalPlan, externalResp, nextActionType, isNewUser } = props;
  const packId = bundle?.getInt('pack_id') ?? externalPlan?.vocPackage?.packageId ?? 0;
  if (!LearnData.instance.useTargetStyleABTest) {
    const plan = externalPlan ?? externalResp?.vocPackageList[0];
    return (
      <MyStudyPlan packId={packId} externalPlan={plan} nextActionType={nextActionType} isNewUser={isNewUser ?? false} />
    );
  }
  if (bundle) return <BookDetailPage packId={packId} />;
  return (
    <BookDetailPage
      packId={packId}
      externalPlan={externalPlan}
      externalResp={externalResp}
      nextActionType={nextActionType}
    />
  );
}
