import { useContext, useEffect, useState } from 'react';
import { PeriodicTimer } from '~/toolkit/clock';
import type { Report } from '../service/learner/record';
import type { CoinTotals } from '../service/learner/wallet';
import { FieldScope } from './fields';

interface LearnerData {
  coinTotals: CoinTotals;
  learnerRecord: Report[];
}

/** What the service keeps of the learner. It is asked for each second, since not only the client changes it. */
export function useLearner<Name extends keyof LearnerData>(name: Name): LearnerData[Name] | null {
  const { desk } = useContext(FieldScope);
  const [data, setData] = useState<LearnerData[Name] | null>(null);
  useEffect(() => {
    const load = () => void (desk[name]() as Promise<LearnerData[Name]>).then(setData, () => {});
    load();
    const timer = new PeriodicTimer(1000, load);
    timer.start();
    return () => timer.cancel();
  }, [desk, name]);
  return data;
}
