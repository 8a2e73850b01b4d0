import type { Point } from '../../platform/scratchSurface';

export interface Size {
  width: number;
  height: number;
}

/** In per cent: a surface of which more than this has been rubbed off is open. */
export const ENOUGH = 70;

/** Estimates how much of a surface has been rubbed off, by the squares that the finger came to. */
export class ScratchGrid {
  readonly grid: boolean[][];
  readonly totalCellsCount: number;
  markedCellsCount = 0;
  percentCompleted = 0;

  constructor(
    readonly size: Size,
    /** The side of a square. */
    readonly cellWidth: number,
  ) {
    const rows = Math.ceil(size.height / cellWidth);
    const columns = Math.ceil(size.width / cellWidth);
    this.grid = Array.from({ length: rows }, () => Array(columns).fill(false));
    this.totalCellsCount = rows * columns;
  }

  update(point: Point) {
    if (this.isCellScratched(point)) this.markedCellsCount += 1;
    this.percentCompleted = (this.markedCellsCount / this.totalCellsCount) * 100;
  }

  /** Marks the square at this point, and tells whether that is new. */
  isCellScratched({ x, y }: Point): boolean {
    const row = this.grid[Math.floor(y / this.cellWidth)];
    const column = Math.floor(x / this.cellWidth);
    if (row?.[column] !== false) return false;
    row[column] = true;
    return true;
  }
}
