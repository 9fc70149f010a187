import type { Ref } from 'react';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import type { CompanySummary } from '#/features/feed/types';
import { useTranslation } from '#/i18n';
import { settings } from '#/platform/settings';
import { companyChoice } from '../choices';
import { findCompanies } from '../findCompanies';
import { ChoiceSearch } from './ChoiceSearch';
import { ChoiceSlideUp } from './ChoiceSlideUp';

interface Props {
  slideUpRef: Ref<SlideUpHandle>;
  title?: string;
  currentCompanies?: CompanySummary[];
  onAddCompany: (company: CompanySummary) => void;
  onDeleteCompany: (company: CompanySummary) => void;
  /** Offers the name that was typed where the service knows no such company. */
  allowCustomCompany?: boolean;
}

const customCompany = (companyName: string): CompanySummary => ({
  id: -1,
  companyName,
  pictureUrl: `${settings.assetHost}/resources/company-default.png`,
});

/** A club's sponsors. */
export function SelectCompanySlideUp({
  slideUpRef,
  title,
  currentCompanies = [],
  onAddCompany,
  onDeleteCompany,
  allowCustomCompany = false,
}: Props) {
  const { t } = useTranslation();
  const find = async (text: string) => {
    const found = await findCompanies(text);
    return found.length === 0 && allowCustomCompany ? [customCompany(text)] : found;
  };
  return (
    <ChoiceSlideUp
      slideUpRef={slideUpRef}
      title={title || t('userProfile.zelPortfolio.editExperienceInfo.searchEmployerTitle')}
    >
      <ChoiceSearch
        chosen={currentCompanies}
        find={find}
        choiceOf={companyChoice}
        placeholder={t('general.actions.search')}
        chosenTitle={t(
          currentCompanies.length > 0
            ? 'zelClub.editZelClub.currentSponsorsTitle'
            : 'zelClub.editZelClub.noCurrentSponsorsTitle',
        )}
        foundTitle={(count) =>
          t(count > 0 ? 'zelClub.editZelClub.sponsorsFoundTitle' : 'zelClub.editZelClub.noSponsorsFoundTitle')
        }
        onAdd={onAddCompany}
        onRemove={onDeleteCompany}
      />
    </ChoiceSlideUp>
  );
}
