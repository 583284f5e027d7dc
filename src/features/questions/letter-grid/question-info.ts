export enum PointStatus {
  Default = 'default',
  /** The letter may come next. */
  Lighted = 'lighted',
  Selected = 'selected',
}

/** The letters of a square grid, and the learner's way through them, which goes from neighbour to neighbour. */
export class QuestionInfo {
  /** The letters on the way, by their places in the grid. */
  selectPoints: readonly number[] = [];
  private _isSoleLetterPressed = false;

  constructor(
    /** The letters of the grid, row by row. */
    readonly letters: readonly string[],
    readonly answerLength: number,
  ) {}

  get columns(): number {
    return Math.round(Math.sqrt(this.letters.length));
  }

  get isComplete(): boolean {
    return this.selectPoints.length === this.answerLength;
  }

  getSelectInfo(): string[] {
    return this.selectPoints.map((point) => this.letters[point] ?? '');
  }

  statusOf(point: number): PointStatus {
    if (this.selectPoints.includes(point)) return PointStatus.Selected;
    const last = this.selectPoints.at(-1);
    const mayFollow = last !== undefined && !this.isComplete && this._areNeighbours(last, point);
    return mayFollow ? PointStatus.Lighted : PointStatus.Default;
  }

  private _areNeighbours(a: number, b: number): boolean {
    const columnDistance = Math.abs((a % this.columns) - (b % this.columns));
    const rowDistance = Math.abs(Math.floor(a / this.columns) - Math.floor(b / this.columns));
    return columnDistance + rowDistance === 1;
  }

  /**
   * The finger comes down on a letter. A letter on the way becomes its end. Any other letter is added to the way if it
   * is beside the end, or else begins a new way.
   */
  press(point: number): void {
    const indexOnWay = this.selectPoints.indexOf(point);
    this._isSoleLetterPressed = indexOnWay === 0 && this.selectPoints.length === 1;
    if (this.statusOf(point) === PointStatus.Lighted) this.selectPoints = [...this.selectPoints, point];
    else this.selectPoints = indexOnWay < 0 ? [point] : this.selectPoints.slice(0, indexOnWay + 1);
  }

  /** The finger slides onto a letter. If it slides back to the last letter but one, the last letter is taken back. */
  slide(point: number): void {
    this._isSoleLetterPressed = false;
    if (this.statusOf(point) === PointStatus.Lighted) this.selectPoints = [...this.selectPoints, point];
    else if (point === this.selectPoints.at(-2)) this.selectPoints = this.selectPoints.slice(0, -1);
  }

  /** The finger lifts. If only one letter was selected and the finger has tapped it again, it is no longer selected. */
  release(): void {
    if (this._isSoleLetterPressed) this.selectPoints = [];
    this._isSoleLetterPressed = false;
  }
}
