const HOUR = 3_600_000;
const DAY = 24 * HOUR;

/** One o'clock UTC on the last Sunday of a month, when summer time comes or goes. */
function changeIn(year: number, month: number) {
  const lastDay = new Date(Date.UTC(year, month + 1, 0, 1));
  return lastDay.getTime() - lastDay.getUTCDay() * DAY;
}

function offsetAt(time: number) {
  const year = new Date(time).getUTCFullYear();
  return time >= changeIn(year, 2) && time < changeIn(year, 9) ? 2 * HOUR : HOUR;
}

/** When clocks in Stockholm show what is given as if it were UTC: the first time, or an hour later if they skip it. */
const timeAt = (clock: number) => clock - offsetAt(clock - 2 * HOUR);

const clockOf = (date: Date) => new Date(date.getTime() + offsetAt(date.getTime()));

/**
 * A date whose parts are those of Stockholm's clocks, wherever the phone is. It reckons them itself: the engine of the
 * phones knows no time zone but their own.
 */
export class StockholmDate extends Date {
  static at(...parts: Parameters<typeof Date.UTC>) {
    return new StockholmDate(timeAt(Date.UTC(...parts)));
  }
  getDay() {
    return clockOf(this).getUTCDay();
  }
}

for (const part of ['FullYear', 'Month', 'Date', 'Hours', 'Minutes', 'Seconds', 'Milliseconds'] as const) {
  Object.assign(StockholmDate.prototype, {
    [`get${part}`](this: Date) {
      return clockOf(this)[`getUTC${part}`]();
    },
    [`set${part}`](this: Date, ...values: [number]) {
      return this.setTime(timeAt(clockOf(this)[`setUTC${part}`](...values)));
    },
  });
}
