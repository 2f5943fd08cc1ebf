import type { FastifyReply } from "fastify";
import { TooManyTries } from "./limits.ts";
import { Place } from "./place.ts";

export interface Turn {
  sender: string;
  /** Comes when the sender has nothing else to be done. */
  isLast?: boolean;
  /** Asked when the turn comes. */
  isRefused?(): boolean;
  reply?: FastifyReply;
}

interface Row {
  places: Place[];
  lastPlaces: Place[];
  turns: number;
}

/** Beyond this a sender's oldest job is refused. A school logs in with a few hundred. */
const mostWaiting = 1000;

/**
 * Does a few jobs at a time. Senders take turns, so that whoever asks for hundreds at once waits alone. A whole school
 * may be one sender: its newest job goes first, because for the older ones nobody may wait any more. Now and then the
 * oldest one goes first, so that each is done in the end.
 */
export class FairQueue {
  private running = 0;
  /** The sender whose turn is next stands first. */
  private readonly rows = new Map<string, Row>();

  constructor(private readonly atOnce: number) {}

  async run<Result>(turn: Turn, work: () => Promise<Result>): Promise<Result> {
    const place = new Place(turn.reply);
    this.add(place, turn);
    await place.turn;
    try {
      if (turn.isRefused?.()) throw new TooManyTries();
      return await work();
    } finally {
      this.running--;
      this.callNext();
    }
  }

  private add(place: Place, { sender, isLast }: Turn): void {
    const row = this.rows.get(sender) ?? { places: [], lastPlaces: [], turns: 0 };
    this.rows.set(sender, row);
    const places = isLast ? row.lastPlaces : row.places;
    places.push(place);
    if (places.length > mostWaiting) places.shift()!.leave();
    this.callNext();
  }

  private callNext(): void {
    for (const [sender, row] of this.rows) {
      if (this.running === this.atOnce) return;
      if (callFrom(row)) this.running++;
      // What is left stands behind the jobs of all others.
      this.rows.delete(sender);
      if (row.places.length + row.lastPlaces.length > 0) this.rows.set(sender, row);
    }
  }
}

/** False when nobody waits there any more. */
function callFrom(row: Row): boolean {
  const isOldestDue = ++row.turns % 4 === 0;
  const take = () => {
    const places = row.places.length > 0 ? row.places : row.lastPlaces;
    return isOldestDue ? places.shift() : places.pop();
  };
  for (let place = take(); place; place = take()) if (place.call()) return true;
  return false;
}
