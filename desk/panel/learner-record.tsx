import type { Report } from '../service/learner/record';
import { Group, Row } from './fields';
import { useLearner } from './use-learner';

const maxReports = 30;

/** What the service has lately noted of the learner, the newest first. */
export function LearnerRecord() {
  const record = useLearner('learnerRecord') ?? [];
  const reports = record.map((report, index) => ({ ...describe(report), index })).slice(-maxReports);
  return (
    <Group title="Noted by the service">
      {!record.length && <Row label="Nothing yet">{null}</Row>}
      {reports.reverse().map(({ subject, outcome, index }) => (
        <Row key={index} label={subject}>
          <output>{outcome}</output>
        </Row>
      ))}
    </Group>
  );
}

function describe(report: Report): { subject: string; outcome: string } {
  switch (report.what) {
    case 'verdict':
      return { subject: report.word, outcome: report.verdict };
    case 'answer':
      return { subject: report.word, outcome: `${report.question}, ${report.session}: ${report.result}` };
    case 'study time':
      return { subject: `Time of ${report.session}`, outcome: `${report.seconds} s` };
    case 'clock-in':
      return { subject: 'Clock-in', outcome: `${report.coins} coins` };
    case 'challenge':
      return {
        subject: `Challenge to ${report.boss}`,
        outcome: report.coins ? `-${report.coins} coins` : 'a free chance',
      };
    case 'round':
      return { subject: `Round against ${report.boss}`, outcome: `${report.result} after ${report.answers} answers` };
  }
}
