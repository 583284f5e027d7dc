import { answerOf } from '~/data/reply';
import { service } from '~/data/service';
import { Clipboard } from '~/host/clipboard';
import { targetPlatform } from '~/toolkit/platform';
import { lifecycle } from '~/toolkit/window';

/**
 * Finds a friend's invite code in what the learner has copied. From its first use on, it also reads the clipboard
 * whenever the learner comes back to the client, except on an iPhone.
 */
export class ClipboardManager {
  private static _manager: ClipboardManager | null = null;
  /** The code that the service has found in each text; empty if there is none. */
  private readonly _codes = new Map<string, Promise<string>>();

  static get sharedManager(): ClipboardManager {
    ClipboardManager._manager ??= new ClipboardManager();
    return ClipboardManager._manager;
  }

  private constructor() {
    let wasAway = false;
    lifecycle.addListener(() => {
      // Some phones ask the learner before the clipboard is read. After that question the client resumes too, but it
      // was only inactive, not paused.
      if (lifecycle.value === 'paused') wasAway = true;
      if (lifecycle.value !== 'resumed' || !wasAway) return;
      wasAway = false;
      // An iPhone asks the learner every time, so its clipboard isn't read here.
      if (targetPlatform() !== 'ios') void this.checkIfClipboardTextIsInviteCode();
    });
  }

  async checkIfClipboardTextIsInviteCode(): Promise<string | null> {
    try {
      const text = (await Clipboard.getText())?.trim();
      if (!text) return null;
      return (await this._codeIn(text)) || null;
    } catch (error) {
      console.log(`ReqOfExtractInviteCode error: ${error}`);
      return null;
    }
  }

  private _codeIn(text: string): Promise<string> {
    const code = this._codes.get(text) ?? extractCode(text);
    this._codes.set(text, code);
    code.catch(() => this._codes.delete(text));
    return code;
  }

  /** Forgets the codes, so that the service looks at the same texts again. */
  clearCheckInviteCodeCache(): void {
    this._codes.clear();
  }
}

async function extractCode(text: string): Promise<string> {
  const answer = answerOf(await service.ExtractInviteCode({ text }));
  if (!answer) throw new Error('no answer');
  return answer.inviteCode;
}
