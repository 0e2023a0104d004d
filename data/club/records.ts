import type { PickedFile } from '@/core/server/files';
import { pickId, pickString } from '@/core/server/readers';

/** What the club says about itself. */
export interface ClubSettings {
  name: string;
  email: string;
  phone: string;
  description: string;
  language: string;
  timezone: string;
  logoUrl: string;
}

export interface ClubSettingsInput {
  name: string;
  email: string;
  phone: string;
  description: string;
  /** These two stay as they are when they are empty or absent. */
  language?: string;
  timezone?: string;
  /** Null removes the logo; absent leaves it. */
  logo?: PickedFile | null;
}

export function parseClubSettings(answer: unknown): ClubSettings {
  return {
    name: pickString(answer, ['name', 'club_name', 'title']),
    email: pickString(answer, ['email', 'club_email', 'contact_email']),
    phone: pickId(answer, ['phone', 'club_phone', 'phone_number', 'mobile', 'contact_number'], ''),
    description: pickString(answer, ['description', 'club_description', 'about', 'bio', 'details']),
    language: pickString(answer, ['language', 'default_language', 'lang', 'preferred_language']),
    timezone: pickString(answer, ['timezone', 'time_zone', 'tz']),
    logoUrl: pickString(answer, ['logo', 'logo_url', 'club_logo', 'image', 'icon']),
  };
}
