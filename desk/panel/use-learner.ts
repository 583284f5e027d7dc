import { useContext, useEffect, useState } from 'react';
import { PeriodicTimer } from '~/toolkit/clock';
import type { Report } from '../service/learner/record';
import type { CoinTotals } from '../service/learner/wallet';
import { FieldScope } from './fields';

interface Kept {
  coinTotals: CoinTotals;
  record: Report[];
}

/** What the service has of the learner, asked for each second: not only the client changes it. */
export function useLearner<Name extends keyof Kept>(name: Name): Kept[Name] | null {
  const { desk } = useContext(FieldScope);
  const [kept, setKept] = useState<Kept[Name] | null>(null);
  useEffect(() => {
    const load = () => void (desk[name]() as Promise<Kept[Name]>).then(setKept, () => {});
    load();
    const timer = new PeriodicTimer(1000, load);
    timer.start();
    return () => timer.cancel();
  }, [desk, name]);
  return kept;
}
