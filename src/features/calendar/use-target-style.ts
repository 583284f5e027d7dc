import { useReading } from '~/toolkit/notifier';
import { LearnData } from '../session/learn-data';

/** Whether the study screens show a daily target. */
export const useTargetStyle = () => useReading(LearnData.instance, () => LearnData.instance.useTargetStyleABTest);
