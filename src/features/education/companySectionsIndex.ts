import { CompanyAboutSection } from './components/CompanyAboutSection';
import { CompanyBoardsSection } from './components/CompanyBoardsSection';
import { CompanyProfileSection } from './components/CompanyProfileSection';

/** The parts of an employer's page, by the names of their kind. */
export const companySections = {
  Profile: CompanyProfileSection,
  About: CompanyAboutSection,
  ZelFactor: CompanyBoardsSection,
};
