export { TabsLayout as default } from '@/shell/chrome/TabsLayout';
