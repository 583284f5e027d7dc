import { Outbox } from '~/data/outbox';
import { User } from '~/data/user';

/** The state while no session runs. Times are on the steady clock, and 0 while nothing is timed. */
const noSession = {
  /** The word book; 0 while no session runs. */
  sBookId: 0,
  sBookTitle: '',
  /** Where the session was started from, in the analytics' words. */
  sEnterFrom: '',
  /** Whether the session was begun by a new learner who wasn't signed in. */
  isNewUserLanding: false,
  /** Since when study time has not been reported. */
  sStudyBeginTimeStamp: 0,
  /** Since when the learner has been on the session's pages. */
  sLogEnterPageTimeStamp: 0,
  sLogTotalNewLearnedVideoCount: 0,
  sLogTotalExerciseCount: 0,
  sStudyReportedNewLearnedVideoCount: 0,
  sStudyReportedExerciseCount: 0,
};

/** The id of the learner who is studying, or was the last to study. */
let learner: bigint | null = null;

/** The running study session, which all its pages share. */
export const VideoFirstLoadingState = {
  ...noSession,

  begin(session: Partial<typeof noSession>): void {
    VideoFirstLoadingState.end();
    VideoFirstLoadingState.noteLearner();
    Object.assign(VideoFirstLoadingState, session);
  },

  /** Notes the learner who is signed in as the one who studies from now on. During a session, it changes nothing. */
  noteLearner(): void {
    if (!VideoFirstLoadingState.sBookId) learner = User.instance.userId;
  },

  end(): void {
    Object.assign(VideoFirstLoadingState, noSession);
  },

  get learner(): bigint | null {
    return learner;
  },

  /** Whether the learner who was studying isn't signed in any more. */
  get isSignedOut(): boolean {
    return learner !== null && learner !== User.instance.userId;
  },

  /**
   * Puts what was studied into the outbox, in the name of the learner who studied it, even if another one has signed in
   * since.
   */
  tell: ((operation, request, options) =>
    Outbox.instance.put(operation, request, { ...options, sender: learner })) as Outbox['put'],
};
