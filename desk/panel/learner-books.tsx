import { useContext, useEffect, useState } from 'react';
import type { Books } from '../service/learner/wallet';
import { FieldScope, Group, Row } from './fields';
import { useCrossings } from './use-crossings';

const rows: [keyof Books, label: string][] = [
  ['balance', 'Balance in coins'],
  ['earned', 'Earned'],
  ['spent', 'Spent'],
  ['held', 'Held for a withdrawal'],
  ['orders', 'Orders'],
];

/** The learner's scholarship as the service has it. */
export function LearnerBooks() {
  const { desk } = useContext(FieldScope);
  const [books, setBooks] = useState<Books | null>(null);
  useCrossings(desk);
  const answered = desk.calls.filter(({ channel, answer }) => channel === 'wj_network' && answer).length;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each answer may have moved coins
  useEffect(() => {
    desk.books().then(setBooks);
  }, [desk, answered]);
  return (
    <Group title="Scholarship">
      {rows.map(([name, label]) => (
        <Row key={name} label={label}>
          <output>{books?.[name]}</output>
        </Row>
      ))}
    </Group>
  );
}
