import { Area } from './area';
import type { CampusEvent } from './events';
import { drawn, sized } from './pictures';
import { inDays, serverTime } from './time';
import type { World } from './world';

/** Whose shop something is in: a club's, an event's, or our own, which sells the deals. */
export interface Seller {
  entityType: string;
  entityId: number;
}

/** What stands behind one or more offers. */
export interface ProductBase extends Seller {
  id: number;
  name: string;
  description: string;
  image: ReturnType<typeof drawn> & { imageId?: number };
  productType: 'TICKET' | 'PRODUCT';
  productCategory?: string;
  productPortfolio: boolean;
  productDetails?: object[];
}

/** Who may buy: members of one of these clubs, or through one of these of their offers. */
export interface Access {
  onlyForClubIds: number[];
  onlyForMembershipOfferIds: number[];
}

export interface ProductGroup extends Seller, Access {
  id: number;
  label: string;
  image: ReturnType<typeof drawn>;
  productCategory?: string;
}

/** The fields that organisers fill in are called as they send them. */
export interface Offer extends Seller, Access {
  id: number;
  label: string;
  price: number;
  baseId: number;
  groupId?: number;
  productSalesType: 'FIXED' | 'FLOATING' | 'UNLIMITED';
  numberOfProducts?: number;
  maxProductsPerUser?: number;
  productSalesFromDate?: string;
  productSalesToDate?: string;
  productCode?: string;
  hasQrCode?: boolean;
  requiredOfferIds: number[];
  shareAble?: boolean;
  webSales?: boolean;
  hasCustomStripe?: boolean;
  stripeText?: string;
  stripeColor?: string;
  /** Deals only: the ordinary price, and who supplies what. */
  standardPrice?: number;
  suppliers?: { id: number; name: string; description: string }[];
}

export interface Question {
  questionId: number;
  questionText: string;
  questionType: 'STRING' | 'ONE_CHOICE' | 'MULTI_CHOICE';
  mandatory: boolean;
  position: number;
  choices: { choiceId: number; value: string; position: number }[];
}

/** What the organisers want to know of each buyer. */
export interface TicketForm {
  id: number;
  /** Missing once it was replaced or removed: what buyers have answered by then still refers to it. */
  offerId?: number;
  description: string;
  questions: Question[];
}

type Sale = Omit<Partial<Offer>, 'baseId'> &
  Partial<Pick<ProductBase, 'description' | 'productType' | 'productCategory'>>;

const OUR_OWN = 'ZELTORA';
const event = (entityId: number) => ({ entityType: 'ZEL_EVENT', entityId });
const club = (entityId: number) => ({ entityType: 'ZEL_CLUB', entityId });
const sold = (from: number, to: number) => ({
  productSalesFromDate: inDays(from, 12),
  productSalesToDate: inDays(to, 12),
});

const SALES: Sale[] = [
  { id: 1, ...event(2), label: 'Student', price: 450, ...sold(-3, 5), shareAble: true, maxProductsPerUser: 4 },
  { id: 2, ...event(2), label: 'Bara efterfesten', price: 120, ...sold(-3, 5), numberOfProducts: 50 },
  { id: 3, ...event(3), label: 'Pubbiljett', price: 60, ...sold(2, 9), numberOfProducts: 50 },
  { id: 4, ...event(5), label: 'Startnummer', price: 100, ...sold(-10, 15), numberOfProducts: 3 },
  { id: 5, ...event(7), label: 'Plats vid bordet', price: 20, ...sold(-10, -1), numberOfProducts: 50 },
  { id: 6, ...event(8), label: 'Lunchkupong', price: 0, ...sold(-5, 20), numberOfProducts: 50, shareAble: true },
  { id: 14, ...event(8), label: 'Mässbiljett', price: 0, ...sold(-5, 20), numberOfProducts: 400 },
  { id: 7, ...event(16), label: 'Bord för två', price: 80, ...sold(-5, 2), numberOfProducts: 50 },
  {
    id: 8,
    ...event(2),
    label: 'Körmedlem',
    price: 250,
    ...sold(-3, 5),
    onlyForClubIds: [2],
    onlyForMembershipOfferIds: [2],
  },
  { id: 9, ...event(2), label: 'Sexmästeriet', price: 0, ...sold(-3, 5), productCode: 'BAL1' },
  {
    id: 17,
    ...event(2),
    label: 'Jobbare',
    description: 'För dig som bär fram maten. Skanna koden i köket (där står ZELTORA-17).',
    price: 0,
    ...sold(-3, 5),
    numberOfProducts: 10,
    hasQrCode: true,
  },
  {
    id: 18,
    ...event(17),
    label: 'Stambord',
    price: 80,
    ...sold(-3, 5),
    onlyForClubIds: [1, 2],
    onlyForMembershipOfferIds: [1, 2],
  },
  {
    id: 10,
    ...event(2),
    label: 'Dryckeskort',
    description: 'Fem glas i baren, med eller utan alkohol.',
    productType: 'PRODUCT',
    productCategory: 'DRINKS',
    price: 200,
    ...sold(-3, 5),
    numberOfProducts: 100,
    requiredOfferIds: [1, 8],
    groupId: 1,
  },
  {
    id: 11,
    ...club(1),
    label: 'Tygkasse',
    description: 'Bomull, med plats för noterna.',
    productType: 'PRODUCT',
    productCategory: 'MERCH',
    price: 90,
    numberOfProducts: 40,
    shareAble: true,
    groupId: 2,
  },
  {
    id: 12,
    ...club(1),
    label: 'Sångbok',
    description: 'Alla visor, också dem som ingen minns.',
    productType: 'PRODUCT',
    productCategory: 'MERCH',
    price: 120,
    numberOfProducts: 15,
    productCode: 'VISA',
    groupId: 2,
  },
  {
    id: 13,
    ...club(1),
    label: 'Medlemströja',
    description: 'Blå, för dem som sjunger med.',
    productType: 'PRODUCT',
    productCategory: 'MERCH',
    price: 180,
    numberOfProducts: 30,
    onlyForClubIds: [1],
    groupId: 2,
    hasCustomStripe: true,
    stripeText: 'Ny!',
    stripeColor: '#0676b6',
  },
  {
    id: 19,
    ...club(1),
    label: 'Notpärm',
    description: 'Med plats för en hel termin.',
    productType: 'PRODUCT',
    productCategory: 'MERCH',
    price: 60,
    numberOfProducts: 20,
    onlyForClubIds: [1],
    groupId: 3,
  },
];

const DEALS: Sale[] = [
  {
    id: 21,
    label: 'Strömma Student',
    description: 'Musik och poddar utan reklam, så länge du studerar.',
    price: 59,
    standardPrice: 119,
    stripeText: '-50 %',
    maxProductsPerUser: 1,
    suppliers: [{ id: 1, name: 'Strömma', description: 'Musik och poddar från hela Norden.' }],
  },
  {
    id: 22,
    label: 'Läs och lyssna',
    description: 'Ljudböcker och en tidning om dagen, i ett paket.',
    price: 99,
    standardPrice: 218,
    stripeText: '-55 %',
    maxProductsPerUser: 1,
    suppliers: [
      { id: 2, name: 'Bokhyllan', description: 'Ljudböcker på svenska och engelska.' },
      { id: 3, name: 'Morgonbladet', description: 'Nyheter varje morgon.' },
    ],
  },
];

const QUESTIONS: Question[] = [
  { questionId: 1, questionText: 'Har du någon allergi?', questionType: 'STRING', mandatory: false, choices: [] },
  {
    questionId: 2,
    questionText: 'Vad vill du äta?',
    questionType: 'ONE_CHOICE' as const,
    mandatory: true,
    choices: ['Kött', 'Fisk', 'Vegetariskt'].map((value, position) => ({ choiceId: position + 1, value, position })),
  },
].map((question, position) => ({ ...question, position }) as Question);

/** What is for sale, and on what terms. Who has bought it lies with the orders. */
export class Shop extends Area {
  bases: ProductBase[] = [];
  offers: Offer[] = [];
  forms: TicketForm[] = [{ id: 1, offerId: 1, description: 'Inför balen', questions: QUESTIONS }];
  groups: ProductGroup[] = [
    this.newGroup({ id: 1, ...event(2), label: 'I baren', productCategory: 'DRINKS' }),
    this.newGroup({ id: 2, ...club(1), label: 'Körens butik', productCategory: 'MERCH' }),
    this.newGroup({ id: 3, ...club(1), label: 'För medlemmar', productCategory: 'OTHER', onlyForClubIds: [1] }),
  ];

  constructor(world: World) {
    super(world);
    for (const sale of SALES) this.sell({ maxProductsPerUser: 10, ...sale });
    for (const { suppliers = [], ...deal } of DEALS) {
      const offer = this.sell({ ...deal, suppliers, productType: 'PRODUCT', productSalesType: 'UNLIMITED' });
      Object.assign(offer, { entityType: OUR_OWN, entityId: offer.id });
      const base = this.baseOf(offer);
      if (base) base.productDetails = suppliers.flatMap(({ name }, place) => this.pagesOf(offer, name, place));
    }
  }

  private sell({ description = '', productType = 'TICKET', productCategory, ...sale }: Sale) {
    const { id = 0, label = '', entityType = OUR_OWN, entityId = id } = sale;
    this.bases.push(
      this.newBase({
        id,
        entityType,
        entityId,
        name: label,
        description: description || `${label} till kvällen.`,
        productType,
        productCategory,
        productPortfolio: productType === 'PRODUCT',
      }),
    );
    const offer = this.newOffer({ ...sale, id, baseId: id });
    this.offers.push(offer);
    return offer;
  }

  private pagesOf({ id, label }: Offer, supplier: string, place: number) {
    return [0, 1].map((page) => ({
      productDetailId: id * 10 + place * 2 + page,
      title: page ? 'Säg upp när du vill' : supplier,
      description: page
        ? 'Abonnemanget löper månad för månad och betalas med ditt sparade kort.'
        : `${label} gäller i alla appar från ${supplier}, på telefonen, i datorn och på resan hem till jul.`,
      image: drawn('photo', 700 + id * 4 + place * 2 + page),
      backgroundImage: drawn('photo', 800 + id * 4 + place * 2 + page),
      metadatas: [],
    }));
  }

  newOffer = (offer: Partial<Offer>): Offer => ({
    id: 0,
    entityType: '',
    entityId: 0,
    label: '',
    price: 0,
    baseId: 0,
    productSalesType: offer.numberOfProducts ? 'FIXED' : 'FLOATING',
    onlyForClubIds: [],
    onlyForMembershipOfferIds: [],
    requiredOfferIds: [],
    ...offer,
  });

  newBase(base: Partial<ProductBase>): ProductBase {
    const id = base.id ?? this.world.nextId();
    return {
      id,
      entityType: '',
      entityId: 0,
      name: '',
      description: '',
      image: { ...drawn('photo', 500 + id), imageId: id },
      productType: 'PRODUCT',
      productPortfolio: false,
      ...base,
    };
  }

  newGroup(group: Partial<ProductGroup>): ProductGroup {
    const id = group.id ?? this.world.nextId();
    return {
      id,
      entityType: '',
      entityId: 0,
      label: '',
      image: sized(`/media/photo/${600 + id}.svg`),
      onlyForClubIds: [],
      onlyForMembershipOfferIds: [],
      ...group,
    };
  }

  /** Bought, or kept for somebody who is at the till. */
  isTaken = ({ id }: Offer) => {
    this.world.orders.releaseExpired();
    return this.world.orders.units.some(({ offerId }) => offerId === id);
  };

  /** What nobody has bought goes out of the carts too, and nothing needs it any more. */
  withdraw(gone: Offer) {
    const { orders } = this.world;
    for (const order of orders.all) {
      if (order.lines.some(({ offerId }) => offerId === gone.id)) orders.setQuantity(order, gone, 0);
    }
    this.offers = this.offers.filter((offer) => offer !== gone);
    for (const offer of this.offers) {
      offer.requiredOfferIds = offer.requiredOfferIds.filter((id) => id !== gone.id);
    }
  }

  baseOf = ({ baseId }: Offer) => this.bases.find(({ id }) => id === baseId);

  formOf = ({ id }: Offer) => this.forms.find(({ offerId }) => offerId === id);

  dropForm(offer: Offer) {
    const form = this.formOf(offer);
    if (form) form.offerId = undefined;
  }

  isTicket = (offer: Offer) => this.baseOf(offer)?.productType === 'TICKET';

  isCodeOf = ({ productCode }: Offer, given = '') => productCode?.toUpperCase() === given.trim().toUpperCase();

  /** Organisers hang it up where the right people pass. */
  qrCodeOf = ({ id, hasQrCode }: Offer) => (hasQrCode ? `ZELTORA-${id}` : undefined);

  isDeal = ({ entityType }: Seller) => entityType === OUR_OWN;

  offersOf = (seller: Seller, productType?: string) =>
    this.offers.filter(
      (offer) =>
        offer.entityType === seller.entityType &&
        offer.entityId === seller.entityId &&
        (!productType || this.baseOf(offer)?.productType === productType),
    );

  ticketsOf = ({ id }: CampusEvent) => this.offersOf(event(id), 'TICKET');

  isRunBy(studentId: number, { entityType, entityId }: Seller) {
    if (entityType === 'ZEL_CLUB') return this.world.clubs.isRunBy(studentId, entityId);
    const campusEvent = entityType === 'ZEL_EVENT' ? this.world.events.find(entityId) : undefined;
    return campusEvent !== undefined && this.world.events.isRunBy(studentId, campusEvent);
  }

  /** Without an account for card payments a club can only give away. */
  takesPayments({ entityType, entityId }: Seller) {
    const clubId = entityType === 'ZEL_CLUB' ? entityId : this.world.events.find(entityId)?.clubId;
    return this.world.clubs.find(clubId)?.chargesEnabled ?? true;
  }

  isOpenTo(studentId: number, { entityType, entityId }: Seller) {
    const campusEvent = entityType === 'ZEL_EVENT' ? this.world.events.find(entityId) : undefined;
    return (
      entityType !== 'ZEL_EVENT' || (campusEvent !== undefined && this.world.events.isOpenTo(studentId, campusEvent))
    );
  }

  /** How many there can be; nothing where there is no end to them. */
  private stockOf({ productSalesType, numberOfProducts = 0, entityType, entityId }: Offer) {
    if (productSalesType === 'FIXED') return numberOfProducts;
    const seats = entityType === 'ZEL_EVENT' ? this.world.events.find(entityId)?.totalNumberOfTickets : undefined;
    return productSalesType === 'FLOATING' ? seats : undefined;
  }

  numberLeft(offer: Offer) {
    const stock = this.stockOf(offer);
    if (stock === undefined) return undefined;
    const isShared = offer.productSalesType === 'FLOATING';
    const rivals = isShared ? this.offersOf(offer, 'TICKET').map(({ id }) => id) : [offer.id];
    const taken = this.world.orders.units.filter(({ offerId }) => rivals.includes(offerId)).length;
    return Math.max(0, stock - taken);
  }

  /** A chosen club lets in the members with one of its chosen offers, or all of them where none of its was chosen. */
  isOpenWith({ onlyForClubIds, onlyForMembershipOfferIds }: Access, membership: { clubId: number; offerId: number }) {
    const { clubId, offerId } = membership;
    const isChosen = ({ id }: { id: number }) => onlyForMembershipOfferIds.includes(id);
    const ofClub = this.world.memberships.offers.filter((offer) => offer.clubId === clubId);
    return isChosen({ id: offerId }) || (onlyForClubIds.includes(clubId) && !ofClub.some(isChosen));
  }

  mayBuy(studentId: number, access: Access) {
    const isForAll = access.onlyForClubIds.length + access.onlyForMembershipOfferIds.length === 0;
    const memberships = this.world.memberships.of(studentId).filter(({ status }) => status === 'MEMBER');
    return isForAll || memberships.some((membership) => this.isOpenWith(access, membership));
  }

  /** A shelf can be for members alone, and so is then all that stands on it. Those who run the shop see all of it. */
  isShelfOpen(studentId: number, groupId: number | undefined) {
    const group = this.groups.find(({ id }) => id === groupId);
    return !group || this.isRunBy(studentId, group) || this.mayBuy(studentId, group);
  }

  /** Seats that are sold, or set aside for one kind of ticket; those of one kind can be left out. */
  seatsTaken = (campusEvent: CampusEvent, besides?: number) =>
    this.ticketsOf(campusEvent).reduce((sum, offer) => {
      if (offer.id === besides) return sum;
      const sold = this.world.orders.units.filter(({ offerId }) => offerId === offer.id).length;
      return sum + Math.max(sold, offer.productSalesType === 'FIXED' ? (offer.numberOfProducts ?? 0) : 0);
    }, 0);

  /** How an event's ticket sale stands as a whole. */
  saleOf(campusEvent: CampusEvent) {
    const offers = this.ticketsOf(campusEvent);
    if (offers.length === 0) return { hasTickets: false, soldOut: false };
    const open = offers.filter(({ productSalesToDate = '' }) => productSalesToDate > serverTime());
    const dates = (list: Offer[], field: 'productSalesFromDate' | 'productSalesToDate') =>
      list.flatMap((offer) => offer[field] ?? []).sort();
    return {
      hasTickets: true,
      soldOut: offers.every((offer) => this.numberLeft(offer) === 0),
      newestTicketDate: dates(open.length ? open : offers, 'productSalesFromDate')[0],
      latestTicketDate: dates(offers, 'productSalesToDate').at(-1),
    };
  }
}
