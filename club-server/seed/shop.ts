import type { Club } from '../club';
import { sceneAddress } from '../documents/scenes';

export type Mode = 'court' | 'slot' | 'locker' | 'seat' | 'date';

interface Course {
  id: number;
  name: string;
  name_ar: string;
  sessions: number;
  valid_days: number;
  price: string;
  cancel_cutoff_hours: number | null;
  is_active: boolean;
}

export interface Specialist {
  id: number;
  name: string;
  name_ar: string;
}

export interface Service {
  id: number;
  name: string;
  name_ar: string;
  price: string;
  mode: Mode;
  branch: number;
  branch_name: string;
  capacity: number | null;
  rental_period?: 'day' | 'month' | 'year';
  responsible_people: Specialist[];
  packages: Course[];
  images: { id: number; image: string }[];
}

export interface Category {
  id: number;
  name: string;
  name_ar: string;
  mode: Mode;
  color: string | null;
  hold_timeout_minutes: number;
  booking_window_days: number | null;
  payment_methods: PaymentMethod[];
  services: Service[];
}

export interface PaymentMethod {
  id: number;
  code: string;
  name: string;
  name_ar: string;
}

const cash = { id: 1, code: 'cash', name: 'Cash at the desk', name_ar: 'نقدًا في الاستقبال' };
const card = { id: 2, code: 'card', name: 'Card online', name_ar: 'بطاقة عبر الإنترنت' };
const account = { id: 3, code: 'account', name: 'Member account', name_ar: 'حساب العضو' };

const branches = ['Main Grounds', 'Garden City Hall', 'Harbour Pool'];

type ServiceRow = [id: number, name: string, arabic: string, price: string, mode: Mode, branch: number];

const service = (
  [id, name, name_ar, price, mode, branch]: ServiceRow,
  more: Partial<Service> = {},
): Service => ({
  id,
  name,
  name_ar,
  price,
  mode,
  branch,
  branch_name: branches[branch - 1] ?? '',
  capacity: null,
  responsible_people: [],
  packages: [],
  images: id % 3 ? [{ id: 1, image: sceneAddress(id) }] : [],
  ...more,
});

const course = (id: number, sessions: number, price: string, is_active = true): Course => ({
  id,
  name: `${sessions} sessions`,
  name_ar: `${sessions} جلسات`,
  sessions,
  valid_days: 90,
  price,
  cancel_cutoff_hours: sessions > 5 ? 24 : null,
  is_active,
});

/** What members can book and buy. */
export const catalogue: Category[] = [
  {
    id: 1,
    name: 'Courts & Pitches',
    name_ar: 'الملاعب',
    mode: 'court',
    color: '#5BC98A',
    hold_timeout_minutes: 10,
    booking_window_days: 14,
    payment_methods: [cash, card, account],
    services: [
      service([1, 'Tennis Court', 'ملعب التنس', '150.00', 'court', 1]),
      service([2, 'Football Pitch', 'ملعب كرة القدم', '600.00', 'court', 1]),
    ],
  },
  {
    id: 2,
    name: 'Health & Wellness',
    name_ar: 'الصحة والعافية',
    mode: 'slot',
    color: null,
    hold_timeout_minutes: 5,
    booking_window_days: 30,
    payment_methods: [card, account],
    services: [
      service([3, 'Swimming Lane', 'حارة سباحة', '80.00', 'slot', 3], {
        capacity: 6,
        packages: [course(1, 5, '350.00'), course(2, 10, '600.00'), course(3, 20, '1000.00', false)],
      }),
      service([4, 'Physiotherapy', 'العلاج الطبيعي', '250.00', 'slot', 2], {
        capacity: 1,
        responsible_people: [
          { id: 11, name: 'Dr. Hana Saleh', name_ar: 'د. هنا صالح' },
          { id: 12, name: 'Dr. Omar Nabil', name_ar: 'د. عمر نبيل' },
          { id: 13, name: 'Dr. Omar Nabil', name_ar: 'د. عمر نبيل' },
        ],
      }),
    ],
  },
  {
    id: 3,
    name: 'Lockers',
    name_ar: 'الخزائن',
    mode: 'locker',
    color: '#8FB8F0',
    hold_timeout_minutes: 15,
    booking_window_days: null,
    payment_methods: [cash],
    services: [
      service([5, 'Changing Room Locker', 'خزانة غرفة الملابس', '300.00', 'locker', 1], {
        rental_period: 'month',
      }),
    ],
  },
  {
    id: 4,
    name: 'Evenings & Trips',
    name_ar: 'الأمسيات والرحلات',
    mode: 'date',
    color: '#F0A860',
    hold_timeout_minutes: 10,
    booking_window_days: null,
    payment_methods: [card],
    services: [
      service([6, 'Summer Concert', 'حفل الصيف', '120.00', 'seat', 2]),
      service([7, 'Desert Camp', 'مخيم الصحراء', '1800.00', 'date', 1], { capacity: 12 }),
    ],
  },
  {
    id: 5,
    name: 'Workshops',
    name_ar: 'ورش العمل',
    mode: 'slot',
    color: null,
    hold_timeout_minutes: 10,
    booking_window_days: 30,
    payment_methods: [cash],
    services: [],
  },
];

export interface Court {
  id: number;
  service: number;
  name: string;
  name_ar: string;
  price: string | null;
  parent: number | null;
}

const court = (
  id: number,
  service: number,
  name: string,
  name_ar: string,
  price: string | null,
  parent: number | null = null,
): Court => ({ id, service, name, name_ar, price, parent });

export const courts: Court[] = [
  court(1, 1, 'Court 1', 'الملعب 1', '150.00'),
  court(2, 1, 'Court 2', 'الملعب 2', '150.00'),
  court(3, 1, 'Centre Court', 'الملعب الرئيسي', null),
  court(4, 2, 'Whole pitch', 'الملعب كاملًا', '600.00'),
  court(5, 2, 'North half', 'النصف الشمالي', '350.00', 4),
  court(6, 2, 'South half', 'النصف الجنوبي', '350.00', 4),
];

/** What somebody asks for, or has. Ids that don't matter for its mode are null. */
export interface Place {
  service: number;
  on_date: string;
  from_hour: string;
  to_hour: string;
  court: number | null;
  locker_unit: number | null;
  seat: number | null;
  departure: number | null;
  responsible_person: number | null;
}

export interface Line extends Place {
  id: number;
  member: number;
  quantity: number;
  price: number;
  /** Held until then; paid lines stay. */
  until: number;
  /** A course that is bought with this line. */
  course: number | null;
  /** The member's course that pays for it. */
  covered_by: number | null;
  receipt: number | null;
}

export interface OwnedCourse {
  id: number;
  member: number;
  service: number;
  course: Course;
  used: number;
  paid: boolean;
  expires_on: string;
  receipt: number;
}

export interface Receipt {
  id: number;
  member: number;
  number: string;
  total: number;
  status: 'awaiting_payment' | 'confirmed' | 'declined';
  method: PaymentMethod;
  created_at: string;
  decline_reason: string;
}

/** What has been put into baskets and bought since the club opened. */
export const seedShop = (_club: Club) => ({
  lines: new Map<number, Line>(),
  owned: new Map<number, OwnedCourse>(),
  receipts: new Map<number, Receipt>(),
});
