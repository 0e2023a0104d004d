export interface PlanTab {
  search: string;
  onSearch: (text: string) => void;
}
