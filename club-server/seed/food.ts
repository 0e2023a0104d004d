import { between } from './random';

/** What is on the table: its names, and its calories. */
type Dish = [english: string, arabic: string, kcal: number];

const breakfasts: Dish[][] = [
  [
    ['Oats with milk', 'شوفان بالحليب', 260],
    ['One banana', 'موزة واحدة', 105],
    ['A handful of almonds', 'حفنة لوز', 120],
  ],
  [
    ['Two boiled eggs', 'بيضتان مسلوقتان', 155],
    ['Wholemeal bread', 'خبز أسمر', 130],
    ['Cucumber and tomato', 'خيار وطماطم', 35],
  ],
  [
    ['Beans with olive oil', 'فول بزيت الزيتون', 280],
    ['Flat bread', 'خبز بلدي', 165],
    ['One orange', 'برتقالة واحدة', 60],
  ],
];
const mains: Dish[][] = [
  [
    ['Grilled chicken breast', 'صدر دجاج مشوي', 280],
    ['Rice', 'أرز', 240],
    ['Green salad', 'سلطة خضراء', 60],
  ],
  [
    ['Baked fish', 'سمك في الفرن', 250],
    ['Potatoes', 'بطاطس', 180],
    ['Steamed vegetables', 'خضار على البخار', 80],
  ],
  [
    ['Pasta with lean beef', 'مكرونة باللحم قليل الدهن', 480],
    ['Tomato sauce', 'صلصة طماطم', 60],
  ],
  [
    ['Lentil soup', 'شوربة عدس', 230],
    ['Flat bread', 'خبز بلدي', 165],
    ['Yoghurt', 'زبادي', 100],
  ],
];
const snacks: Dish[][] = [
  [
    ['Yoghurt with honey', 'زبادي بالعسل', 150],
    ['One apple', 'تفاحة واحدة', 80],
  ],
  [
    ['Dates', 'تمر', 130],
    ['A glass of milk', 'كوب حليب', 120],
  ],
];

/** The meals of a day: three are meals, what is more are snacks. */
export function mealsOn(day: number, player: number, count: number, arabic: boolean) {
  return Array.from({ length: count }, (_, index) => {
    const menu = index === 0 ? breakfasts : index < 3 ? mains : snacks;
    const dishes = menu[(player + day + index) % menu.length] ?? [];
    return {
      items: dishes.map(([english, inArabic]) => (arabic ? inArabic : english)),
      kcal: dishes.reduce((sum, [, , kcal]) => sum + kcal, 0),
    };
  });
}

/** What the club makes of a photo, going by what is said to be on the plate. */
export function readPlate(choices: string) {
  const items = choices
    .split(/[,،\n]/)
    .map((item) => item.trim().replace(/^./, (letter) => letter.toUpperCase()))
    .filter(Boolean);
  const size = choices.length;
  return {
    name: items.slice(0, 2).join(' & '),
    calories: String(items.reduce((sum, item, index) => sum + between(90, 260, item.length, index), 0)),
    protein_grams: between(12, 48, size, 1),
    carbs_grams: between(20, 90, size, 2),
    fat_grams: between(5, 30, size, 3),
    ingredients: items,
  };
}

export type PlateReading = ReturnType<typeof readPlate> & { image: string };
