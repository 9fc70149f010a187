import { Area } from './area';

export interface Company {
  id: number;
  name: string;
  about: string;
  employees: number;
  headquarters: string;
  founded: number;
}

export interface CompanyInterest {
  studentId: number;
  companyId: number;
  following: boolean;
  genuineInterest: boolean;
}

const COMPANIES: [name: string, about: string, headquarters: string][] = [
  [
    'Norrsken Konsult AB',
    'Rådgivning för en hållbar omställning. Vi är ingenjörer, ekonomer och beteendevetare som hjälper kommuner och företag i hela Norden att använda mindre och räcka längre. Hos oss börjar du i ett team med en erfaren kollega vid din sida, och varje fredag lagar vi lunch tillsammans. Vi söker både exjobbare, sommarjobbare och nyexaminerade, och vi tror att den som vågar fråga lär sig mest.',
    'Kiruna',
  ],
  ['Fjällbruk Energi', 'Vi bygger vindkraft där det blåser.', 'Östersund'],
  ['Skärgårdsbanken', 'Banken för öar och fastland.', 'Norrtälje'],
  ['Tallbarr Digital', 'Appar och tjänster för skogsnäringen.', 'Växjö'],
  ['Lingon & Co', 'Mat av sådant som växer här.', 'Umeå'],
  ['Kvarnen Bygg', '', 'Örebro'],
];

const createCompanies = (): Company[] =>
  COMPANIES.map(([name, about, headquarters], index) => ({
    id: index + 1,
    name,
    about,
    headquarters,
    employees: 40 * (index + 1) ** 2,
    founded: 1921 + index * 17,
  }));

export class Companies extends Area {
  all = createCompanies();
  interests: CompanyInterest[] = [];

  override fill() {
    for (const { id } of this.world.students.all.slice(0, 30)) {
      this.interests.push({ studentId: id, companyId: (id % 6) + 1, following: true, genuineInterest: id % 2 === 0 });
    }
  }

  find = (id: number | undefined) => this.all.find((company) => company.id === id);
}
