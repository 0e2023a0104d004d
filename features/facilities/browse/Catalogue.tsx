import { localised } from '@/i18n/localised';
import { useTranslation } from '@/i18n/useTranslation';
import { NoteLine, SectionHead } from '@/shell/uiKit';

import type { FacilityCategory } from '../records/catalogue';
import { money } from '../words';
import { ChoiceCard } from './ChoiceCard';

interface CategoriesProps {
  categories: readonly FacilityCategory[];
  onOpen: (id: string) => void;
}

export function Categories({ categories, onOpen }: CategoriesProps) {
  const { t } = useTranslation();
  return (
    <>
      <SectionHead title={t('facilities.pickCategory')} />
      {categories.map(({ id, name, nameAr, services }) => (
        <ChoiceCard
          key={id}
          name={localised(name, nameAr)}
          details={[t('facilities.servicesCount', { count: services.length })]}
          onPress={() => onOpen(id)}
        />
      ))}
    </>
  );
}

interface ServicesProps {
  category: FacilityCategory;
  onOpen: (id: string) => void;
}

export function Services({ category: { services }, onOpen }: ServicesProps) {
  const { t } = useTranslation();
  return (
    <>
      <SectionHead
        title={t('facilities.pickService')}
        subtitle={t('facilities.servicesCount', { count: services.length })}
      />
      {services.length === 0 && <NoteLine icon="inbox">{t('facilities.noServices')}</NoteLine>}
      {services.map(({ id, name, nameAr, branchName, price, image }) => (
        <ChoiceCard
          key={id}
          picture={image}
          name={localised(name, nameAr)}
          details={[branchName]}
          price={money(price, t)}
          onPress={() => onOpen(id)}
        />
      ))}
    </>
  );
}
