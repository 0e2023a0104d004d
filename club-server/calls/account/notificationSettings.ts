import type { Club } from '../../club';
import { list, number, numbers, sentOf } from '../../fields';
import { found, needs, type ClubApp } from '../../http';
import { seedNotificationSettings } from '../../seed/notificationSettings';
import { seedRoles } from '../../seed/roles';
import { shown } from '../../words';

/** On which ways the club tells its people, and which roles hear of what. */
export function notificationSettingCalls(app: ClubApp, club: Club) {
  const mayChange = needs('Dashboard Settings - Notifications Settings');
  const settings = () => club.data(seedNotificationSettings);

  app.get('/notification/persona-config/metadata/', mayChange, (c) =>
    c.json({
      // So spelled by the club's server.
      general_notifictation_settings: settings().general,
      roles: [...club.data(seedRoles).values()].map(({ id, name }) => ({ id, type_name: name })),
      role_based_notification: settings().categories.map(({ roles, ...category }) => ({
        ...category,
        name: shown(c, category.name),
        description: shown(c, category.description),
        type: shown(c, category.type),
        allowed_personas: roles.map((id) => ({ id })),
      })),
    }),
  );

  app.patch('/notification/club-notification-settings/', mayChange, (c) => {
    const { general } = settings();
    Object.assign(general, sentOf(c.get('body'), ...Object.keys(general)));
    return c.json({ message: 'The settings are saved.' });
  });

  app.post('/notification/bulk-update/', mayChange, (c) => {
    for (const change of list(c.get('body').role_based_notification)) {
      const { category_id, personas } = change as Record<string, unknown>;
      const category = settings().categories.find(({ id }) => id === number(category_id));
      found(category, 'category').roles = numbers(personas).filter((id) => club.data(seedRoles).has(id));
    }
    return c.json({ message: 'The settings are saved.' });
  });
}
