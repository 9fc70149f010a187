/*
 * Lets somebody search for companies and add or remove them. The caller owns the list: a found
 * company is reported through onAddCompany, while a removal goes to confirmRemoveOrganizer first,
 * along with the callback that reports it.
 */
import type { CompanySummary } from '#/features/feed/types';
import { companyChoice } from '#/features/organiser/choices';
import { ChoiceSearch } from '#/features/organiser/components/ChoiceSearch';
import { confirmRemoveOrganizer } from '#/features/organiser/confirmRemoveOrganizer';
import { findCompanies } from '#/features/organiser/findCompanies';
import { useTranslation } from '#/i18n';

export interface HandleCompaniesProps {
  /**
   * Those chosen so far. This component keeps no state of its own, so the caller must pass a new
   * list after a change; an empty one has no heading.
   */
  companies: CompanySummary[];
  onAddCompany: (company: CompanySummary) => void;
  onDeleteCompany: (company: CompanySummary) => void;
}

/** A search for companies that help to arrange something. */
export function HandleCompaniesView({ companies, onAddCompany, onDeleteCompany }: HandleCompaniesProps) {
  const { t } = useTranslation();
  return (
    <ChoiceSearch
      chosen={companies}
      find={findCompanies}
      choiceOf={companyChoice}
      placeholder={t('zelEvent.editZelEvent.searchOrganizerCompanies')}
      chosenTitle={companies.length > 0 && t('zelEvent.editZelEvent.currentCompanies')}
      foundTitle={() => t('SelectUserSlideUp.searchResults')}
      onAdd={onAddCompany}
      onRemove={(company) => confirmRemoveOrganizer(company.companyName, () => onDeleteCompany(company))}
    />
  );
}
