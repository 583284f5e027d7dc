import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { ExerciseType } from './exercise-type';

/** What the learner wants to be asked in a review. */
export interface ReviewSetting {
  /** Whether the learner picks the kinds of questions. Otherwise, the service chooses among all of them. */
  isCustom: boolean;
  /** A bit for each kind. */
  exerciseTypes: bigint;
}

/** The new-words book has a setting of its own. */
const keysOf = (isNewWordBookReview: boolean) =>
  isNewWordBookReview
    ? { type: SpKeys.newWordBookReviewType, exerciseTypes: SpKeys.newWordBookReviewSetting }
    : { type: SpKeys.reviewType, exerciseTypes: SpKeys.reviewSetting };

export async function readReviewSetting(isNewWordBookReview: boolean): Promise<ReviewSetting> {
  const preferences = await SpUtil.getInstance();
  const keys = keysOf(isNewWordBookReview);
  return {
    isCustom: preferences.getInt(keys.type, 0) === 1,
    exerciseTypes: askableTypes(preferences.getString(keys.exerciseTypes) ?? ''),
  };
}

export async function saveReviewSetting(isNewWordBookReview: boolean, setting: ReviewSetting): Promise<void> {
  const preferences = await SpUtil.getInstance();
  const keys = keysOf(isNewWordBookReview);
  void preferences.putInt(keys.type, Number(setting.isCustom));
  void preferences.putString(keys.exerciseTypes, String(setting.exerciseTypes));
}

/** The kinds of questions whose bits a text holds as a decimal number. Without any, all that may be asked. */
export function askableTypes(text: string): bigint {
  return (/^\d+$/.test(text) && BigInt(text) & ExerciseType.all) || ExerciseType.getExerciseTypeCapable();
}
