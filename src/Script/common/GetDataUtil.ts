import { game } from '#engine';

const DAY = 86_400_000;

/** Questions about dates. */
export class GetDataUtil {
  static readonly I = new GetDataUtil();

  /** So many days before now (direction 1) or after it. */
  GetDate(days: number, direction: number): Date {
    return new Date(game.now().getTime() + (direction === 1 ? -days : days) * DAY);
  }

  /** Do the two lie in one week? It begins with Sunday. */
  SameWeek(a: Date, b: Date): boolean {
    const sunday = (date: Date): number => new Date(date).setHours(-24 * date.getDay(), 0, 0, 0);
    return sunday(a) === sunday(b);
  }

  /** Does the time, in milliseconds, lie in the present month? */
  SameMonth(time: number): boolean {
    const [date, now] = [new Date(time), game.now()];
    return date.getMonth() === now.getMonth() && date.getFullYear() === now.getFullYear();
  }

  /** The month counts from 1. */
  getDaysInMonth(year: number, month: number): number {
    return new Date(year, month, 0).getDate();
  }
}
