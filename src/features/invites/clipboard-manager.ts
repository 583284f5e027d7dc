import { answerOf } from '~/data/reply';
import { service } from '~/data/service';
import { Clipboard } from '~/host/clipboard';
import { lifecycle } from '~/toolkit/window';

/** Finds the invite code that a friend may have sent, in what the learner has copied. It watches from its first use on. */
export class ClipboardManager {
  private static _manager: ClipboardManager | null = null;
  /** What the service has found in each text; empty where it found nothing. */
  private readonly _codes = new Map<string, string>();

  static get sharedManager(): ClipboardManager {
    ClipboardManager._manager ??= new ClipboardManager();
    return ClipboardManager._manager;
  }

  private constructor() {
    lifecycle.addListener(() => {
      if (lifecycle.value === 'resumed') void this.checkIfClipboardTextIsInviteCode();
    });
  }

  async checkIfClipboardTextIsInviteCode(): Promise<string | null> {
    try {
      const text = (await Clipboard.getText())?.trim();
      if (!text) return null;
      const code = this._codes.get(text) ?? (await this._extract(text));
      return code || null;
    } catch (error) {
      console.log(`ReqOfExtractInviteCode error: ${error}`);
      return null;
    }
  }

  private async _extract(text: string): Promise<string> {
    const answer = answerOf(await service.ExtractInviteCode({ text }));
    if (!answer) throw new Error('no answer');
    this._codes.set(text, answer.inviteCode);
    return answer.inviteCode;
  }

  /** Lets the service look at the same texts again. */
  clearCheckInviteCodeCache(): void {
    this._codes.clear();
  }
}
