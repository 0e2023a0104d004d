export { CampaignsDesk as default } from '@/features/crm/campaigns/CampaignsDesk';
