import { PushType } from '../push';
import { sampleTeams } from '../sample/teams';
import type { Learner } from './learner';

export const largestTeamSize = 50;

export interface Team {
  id: bigint;
  /** The number by which others find it; 0 for none. */
  shortId: number;
  name: string;
  /** The key of its picture. */
  picture: string;
  tips: string;
  /** Shown on the team square. */
  isOpen: boolean;
  /** The first is the owner. */
  members: Member[];
}

/** A made-up person, or a learner of the service. */
export type Member = Person | { learner: Learner; joinedAt: number };

export interface Person {
  learner?: undefined;
  id: bigint;
  name: string;
  avatar: string;
  /** In milliseconds. */
  joinedAt: number;
  learnedToday: number;
  plannedToday: number;
  hasClockedIn: boolean;
  /** How many words this member learned on each day before today. */
  wordsADay: number;
  missedDays: number;
}

/** All teams of the service, which its learners share. */
export class Teams {
  readonly all: Team[];
  private _foundedCount = 0;

  constructor(now: number) {
    this.all = sampleTeams(now);
  }

  of(learner: Learner): Team | null {
    return this.all.find(({ members }) => members.some((member) => member.learner === learner)) ?? null;
  }

  create(
    learner: Learner,
    team: Omit<Team, 'id' | 'shortId' | 'members'>,
    joinedAt: number,
    others: Person[] = [],
  ): Team {
    const number = this._foundedCount++;
    const founded = {
      ...team,
      id: 6_900_000_000_000_001_001n + BigInt(number),
      shortId: 1_234_567 + number,
      members: [{ learner, joinedAt }, ...others],
    };
    this.all.push(founded);
    return founded;
  }

  join(learner: Learner, { members }: Team): void {
    for (const other of members) other.learner?.notify(PushType.TeamRedDot, { show_red_dot: true });
    members.push({ learner, joinedAt: learner.now });
  }

  /** Takes a learner out of their team. The next member owns it if the learner did; an empty team is deleted. */
  leave(learner: Learner): void {
    const team = this.of(learner);
    if (!team) return;
    team.members = team.members.filter((member) => member.learner !== learner);
    if (!team.members.length) this.all.splice(this.all.indexOf(team), 1);
  }
}
