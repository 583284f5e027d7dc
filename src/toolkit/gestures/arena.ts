import { run } from '../run';

/** A recogniser, or a team of them, that may win a pointer. */
export interface ArenaMember {
  acceptGesture(pointer: number): void;
  rejectGesture(pointer: number): void;
}

export interface ArenaEntry {
  resolve(disposition: 'accepted' | 'rejected'): void;
}

class Arena {
  readonly members: ArenaMember[] = [];
  isOpen = true;
  isHeld = false;
  hasPendingSweep = false;
  eagerWinner: ArenaMember | null = null;
}

const arenas = new Map<number, Arena>();

/**
 * The recognisers that a touch meets compete for its pointer in an arena. The first to claim it wins, or the last that
 * is left. If none has won when the finger lifts, the first member does, unless the arena is held. The others are told
 * that they have lost.
 */
export const gestureArena = {
  add(pointer: number, member: ArenaMember): ArenaEntry {
    let arena = arenas.get(pointer);
    if (!arena) {
      arena = new Arena();
      arenas.set(pointer, arena);
    }
    arena.members.push(member);
    return { resolve: (disposition) => resolve(pointer, member, disposition) };
  },

  /** To be called once all recognisers that the touch meets have been added. Before that, none of them can win. */
  close(pointer: number): void {
    const arena = arenas.get(pointer);
    if (!arena) return;
    arena.isOpen = false;
    declareWinnerWhenClear(pointer, arena);
  },

  /**
   * Called when the finger lifts. The first member wins now or, if the arena is held, once it is released, unless
   * another has won by then.
   */
  sweep(pointer: number): void {
    const arena = arenas.get(pointer);
    if (!arena) return;
    if (arena.isHeld) {
      arena.hasPendingSweep = true;
      return;
    }
    const winner = arena.members[0];
    if (winner) declareWinner(pointer, arena, winner);
    else arenas.delete(pointer);
  },

  hold(pointer: number): void {
    const arena = arenas.get(pointer);
    if (arena) arena.isHeld = true;
  },

  release(pointer: number): void {
    const arena = arenas.get(pointer);
    if (!arena) return;
    arena.isHeld = false;
    if (arena.hasPendingSweep) this.sweep(pointer);
  },

  /** Ends the arena without a winner. */
  cancel(pointer: number): void {
    arenas.delete(pointer);
  },
};

function resolve(pointer: number, member: ArenaMember, disposition: 'accepted' | 'rejected'): void {
  const arena = arenas.get(pointer);
  if (!arena?.members.includes(member)) return;
  if (disposition === 'rejected') {
    arena.members.splice(arena.members.indexOf(member), 1);
    member.rejectGesture(pointer);
    if (!arena.isOpen) declareWinnerWhenClear(pointer, arena);
  } else if (arena.isOpen) {
    arena.eagerWinner ??= member;
  } else {
    declareWinner(pointer, arena, member);
  }
}

function declareWinnerWhenClear(pointer: number, arena: Arena): void {
  if (arena.members.length === 0) {
    arenas.delete(pointer);
  } else if (arena.members.length === 1) {
    // Waits until all recognisers have got the event that led here, so that it doesn't matter which gets it first.
    queueMicrotask(() => {
      const last = arena.members[0];
      if (arenas.get(pointer) !== arena || arena.members.length !== 1 || !last) return;
      run('pointer', () => declareWinner(pointer, arena, last));
    });
  } else if (arena.eagerWinner) {
    declareWinner(pointer, arena, arena.eagerWinner);
  }
}

function declareWinner(pointer: number, arena: Arena, winner: ArenaMember): void {
  arenas.delete(pointer);
  for (const member of [...arena.members]) {
    if (member !== winner) member.rejectGesture(pointer);
  }
  winner.acceptGesture(pointer);
}

/**
 * Recognisers that compete as one member of the arena. If the team wins, the recogniser that claimed the pointer gets
 * it, or else the first one.
 */
export class GestureArenaTeam {
  private readonly _teams = new Map<number, TeamInArena>();

  add(pointer: number, member: ArenaMember): ArenaEntry {
    let team = this._teams.get(pointer);
    if (!team) {
      team = new TeamInArena(pointer, () => this._teams.delete(pointer));
      this._teams.set(pointer, team);
    }
    return team.add(member);
  }
}

class TeamInArena implements ArenaMember {
  private readonly _members: ArenaMember[] = [];
  private readonly _entry: ArenaEntry;
  private _winner: ArenaMember | undefined;
  private _isResolved = false;

  constructor(
    private readonly _pointer: number,
    private readonly _onClosed: () => void,
  ) {
    this._entry = gestureArena.add(_pointer, this);
  }

  add(member: ArenaMember): ArenaEntry {
    this._members.push(member);
    return {
      resolve: (disposition) => {
        if (this._isResolved || !this._members.includes(member)) return;
        if (disposition === 'accepted') {
          this._winner ??= member;
          this._entry.resolve('accepted');
          return;
        }
        this._members.splice(this._members.indexOf(member), 1);
        member.rejectGesture(this._pointer);
        if (!this._members.length) this._entry.resolve('rejected');
      },
    };
  }

  acceptGesture(pointer: number): void {
    this._close();
    const winner = this._winner ?? this._members[0];
    for (const member of this._members) {
      if (member !== winner) member.rejectGesture(pointer);
    }
    winner?.acceptGesture(pointer);
  }

  rejectGesture(pointer: number): void {
    this._close();
    for (const member of this._members) member.rejectGesture(pointer);
  }

  private _close(): void {
    this._isResolved = true;
    this._onClosed();
  }
}
