/*
 * Builds one object of each area, handing itself to each so that they can reach one another, and
 * then has each fill in its starting data. It also gives out the ids of new records and passes the
 * removal of a student on to the areas. An area takes part just by being a field here, as the list
 * of areas is read from the object itself.
 */
import { Accounts } from './accounts';
import { Area } from './area';
import { Buddies } from './buddies';
import { Cards } from './cards';
import { Chat } from './chat';
import { Clubs } from './clubs';
import { Companies } from './companies';
import { Education } from './education';
import { Elections } from './elections';
import { Events } from './events';
import { Memberships } from './memberships';
import { Notifications } from './notifications';
import { OlderTickets } from './olderTickets';
import { Orders } from './orders';
import { Posts } from './posts';
import { Reactions } from './reactions';
import { Shop } from './shop';
import type { Student } from './students';
import { Students } from './students';
import { Subscriptions } from './subscriptions';
import { Till } from './till';
import { Uploads } from './uploads';

/** All that the service knows, an area a file. What the app is shown of it, `views/` works out for whoever asks. */
export class World {
  accounts = new Accounts(this);
  buddies = new Buddies(this);
  cards = new Cards(this);
  chat = new Chat(this);
  clubs = new Clubs(this);
  companies = new Companies(this);
  education = new Education(this);
  elections = new Elections(this);
  events = new Events(this);
  memberships = new Memberships(this);
  notifications = new Notifications(this);
  olderTickets = new OlderTickets(this);
  orders = new Orders(this);
  posts = new Posts(this);
  reactions = new Reactions(this);
  shop = new Shop(this);
  students = new Students(this);
  subscriptions = new Subscriptions(this);
  till = new Till(this);
  uploads = new Uploads(this);

  /**
   * Fields get their values from top to bottom, so `nextId` does not exist yet while the areas
   * above are being built. Ids can be drawn from `fill` on, the first being 100001.
   */
  private lastId = 100_000;

  constructor() {
    // Filling waits until all areas exist, since one may use another: subscriptions look up a card
    // and charge it through the till.
    for (const area of this.areas()) area.fill();
  }

  private areas = () => Object.values(this).filter((area) => area instanceof Area);

  /** New records get ids that no other record has, of whatever area. */
  nextId = () => ++this.lastId;

  removeStudent({ id }: Student) {
    for (const area of this.areas()) area.forgetStudent(id);
  }
}
