import { FilterChips } from '@/shell/uiKit';

const CATEGORIES = [
  { value: 'all', label: 'All' },
  { value: 'main', label: 'Main Courses' },
  { value: 'snacks', label: 'Snacks' },
  { value: 'desserts', label: 'Desserts' },
  { value: 'drinks', label: 'Drinks' },
  { value: 'fav', label: 'Favorites', icon: 'favorite' },
  { value: 'history', label: 'History', icon: 'history' },
] as const;

export type Category = (typeof CATEGORIES)[number]['value'];

interface Props {
  value: Category;
  onChange: (category: Category) => void;
}

export function CategoryChips(props: Props) {
  return <FilterChips<Category> options={CATEGORIES} {...props} />;
}
