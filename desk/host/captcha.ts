const texts = ['K7MA', 'P3XD', 'H9TC', 'W4FE'];

/** Pictures with letters that the learner has to type. Only the letters of the last picture are right. */
export class Captcha {
  private _drawnCount = 0;

  isSolvedBy(answer: unknown): boolean {
    return this._drawnCount > 0 && String(answer).trim().toUpperCase() === this._text;
  }

  /** Gives the next picture, as the bytes of a PNG file. */
  async draw(): Promise<Uint8Array> {
    this._drawnCount++;
    const canvas = new OffscreenCanvas(132, 48);
    const context = canvas.getContext('2d') as OffscreenCanvasRenderingContext2D;
    context.fillStyle = '#eef0f6';
    context.fillRect(0, 0, canvas.width, canvas.height);
    context.font = 'bold 28px monospace';
    [...this._text].forEach((letter, index) => {
      context.setTransform(1, (index % 2) * 0.3 - 0.15, 0.2, 1, 14 + index * 28, 34);
      context.fillStyle = index % 2 ? '#7659ff' : '#32374e';
      context.fillText(letter, 0, 0);
    });
    const file = await canvas.convertToBlob();
    return new Uint8Array(await file.arrayBuffer());
  }

  private get _text(): string {
    return texts[this._drawnCount % texts.length] as string;
  }
}
