/*
 * Lists, writes and removes the campaigns that the front office sends to members. Creating and
 * changing both pass through read, which lays the request over a copy, works out the reach and
 * checks the result before the caller stores it. Setting a campaign to active is what marks it as
 * sent; this code records the figures and delivers no messages itself.
 */
import { page } from '../../answers';
import type { Club } from '../../club';
import { isDate, today } from '../../dates';
import { text } from '../../fields';
import { blank, check, found, needs, type ClubApp, type ClubContext } from '../../http';
import { finds } from '../../search';
import {
  audiences,
  campaignChannels,
  campaignStatuses,
  reachOf,
  seedCampaigns,
  type Campaign,
} from '../../seed/campaigns';
import { insert } from '../../table';

/** Messages from the front office to many members. */
export function crmCampaignCalls(app: ClubApp, club: Club) {
  const base = '/crm/campaigns/';
  app.use(`${base}*`, needs('CRM', 'CRM-Campaigns'));
  const campaignOf = (c: ClubContext) =>
    found(club.data(seedCampaigns).get(Number(c.req.param('id'))), 'campaign');

  app.get(base, (c) => {
    const everything = [...club.data(seedCampaigns).values()].reverse();
    const { status, channel, search } = c.req.query();
    const campaigns = everything.filter(
      (campaign) =>
        (!status || campaign.status === status) &&
        (!channel || campaign.channel === channel) &&
        finds(search, campaign.name, campaign.message),
    );
    // Counts run over the whole table, so the statistics stay the same whatever filter is chosen.
    const count = (state: string) => everything.filter((campaign) => campaign.status === state).length;
    const statistics = {
      total: everything.length,
      active: count('active'),
      scheduled: count('scheduled'),
      sent: everything.reduce((sum, { sent }) => sum + sent, 0),
    };
    return page(c, 'campaigns', campaigns, (campaign) => campaign, { statistics });
  });

  const read = (body: Record<string, unknown>, old: Omit<Campaign, 'id'>) => {
    // Working on a copy keeps the stored campaign as it was until the caller assigns the checked
    // result.
    const campaign = { ...old };
    for (const name of ['channel', 'status', 'audience', 'subject', 'message'] as const) {
      if (name in body) campaign[name] = text(body[name]);
    }
    if ('name_en' in body) campaign.name = text(body.name_en);
    if ('scheduled_on' in body) campaign.scheduled_date = text(body.scheduled_on) || null;
    if ('scheduled_at' in body) campaign.scheduled_time = text(body.scheduled_at) || null;
    // The reach is worked out anew on each save, even when just the subject has changed.
    campaign.recipients = reachOf(club, campaign.audience);
    // The first save as active fixes sent at the reach of that moment: with 120 recipients it
    // becomes 120 and the date becomes today. Later saves may move recipients, but a sent above 0
    // stays.
    if (campaign.status === 'active' && !campaign.sent) {
      Object.assign(campaign, {
        sent: campaign.recipients,
        scheduled_date: today(club),
        scheduled_time: null,
      });
    }
    const day = campaign.scheduled_date;
    // Despite its name this gives the error text when the code is not in the list, and false when
    // it is.
    const isOneOf = (codes: readonly string[], code: string) =>
      !codes.includes(code) && 'Choose one of the list.';
    // The keys are the field names of the request, not those of the campaign. A date that is given
    // must be valid in any status, while a missing one is an error just for a scheduled campaign.
    check({
      name_en: !campaign.name && blank,
      message: !campaign.message && blank,
      channel: isOneOf(campaignChannels, campaign.channel),
      status: isOneOf(campaignStatuses, campaign.status),
      audience: isOneOf(Object.keys(audiences), campaign.audience),
      scheduled_on: (day ? !isDate(day) : campaign.status === 'scheduled') && 'Enter a valid date.',
    });
    return campaign;
  };

  app.post(base, (c) => {
    const fresh: Omit<Campaign, 'id'> = {
      name: '',
      channel: 'email',
      status: 'draft',
      audience: 'all_members',
      subject: '',
      message: '',
      scheduled_date: null,
      scheduled_time: null,
      recipients: 0,
      sent: 0,
      opened: 0,
      clicked: 0,
    };
    return c.json(insert(club.data(seedCampaigns), read(c.get('body'), fresh)), 201);
  });
  app.get(`${base}:id/`, (c) => c.json(campaignOf(c)));
  app.patch(`${base}:id/`, (c) => {
    const campaign = campaignOf(c);
    // Object.assign fills the stored object itself, so the table needs no second write.
    return c.json(Object.assign(campaign, read(c.get('body'), campaign)));
  });
  app.delete(`${base}:id/`, (c) => {
    club.data(seedCampaigns).delete(campaignOf(c).id);
    return c.json({});
  });
}
