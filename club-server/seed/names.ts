import { chance, pick } from './random';

/** Each name as it is written in Latin and in Arabic letters. */
const pairs = (text: string) =>
  text
    .trim()
    .split(/\s*,\s*/)
    .map((entry) => {
      const [latin = '', arabic = ''] = entry.split('|');
      return { latin, arabic };
    });

const arab = {
  M: pairs(`Ahmed|أحمد, Mohamed|محمد, Mahmoud|محمود, Omar|عمر, Youssef|يوسف, Karim|كريم, Khaled|خالد, Hassan|حسن,
    Hussein|حسين, Ali|علي, Amr|عمرو, Tarek|طارق, Mostafa|مصطفى, Ibrahim|إبراهيم, Ziad|زياد, Hamza|حمزة, Adam|آدم,
    Yassin|ياسين, Marwan|مروان, Sherif|شريف, Hatem|حاتم, Rami|رامي, Seif|سيف, Nour|نور, Anas|أنس, Bilal|بلال,
    Fares|فارس, Malek|مالك, Saeed|سعيد, Walid|وليد, Abdullah|عبد الله, Abdelrahman|عبد الرحمن`),
  F: pairs(`Fatma|فاطمة, Mariam|مريم, Nour|نور, Salma|سلمى, Habiba|حبيبة, Malak|ملك, Jana|جنى, Hana|هنا, Laila|ليلى,
    Yasmin|ياسمين, Aya|آية, Nada|ندى, Rana|رنا, Dina|دينا, Sara|سارة, Farida|فريدة, Zeina|زينة, Lina|لينا, Reem|ريم,
    Amina|أمينة, Heba|هبة, Mona|منى, Nadine|نادين, Rania|رانيا, Tala|تالا, Joud|جود, Khadija|خديجة`),
  family:
    pairs(`Hassan|حسن, Ali|علي, Mahmoud|محمود, Ibrahim|إبراهيم, El Sayed|السيد, Mansour|منصور, Farouk|فاروق,
    Haddad|حداد, Nasser|ناصر, Saleh|صالح, Khalil|خليل, Aziz|عزيز, Selim|سليم, Fouad|فؤاد, Gamal|جمال, Shaker|شاكر,
    Rashad|رشاد, Soliman|سليمان, Osman|عثمان, Zaki|زكي, Hamdy|حمدي, Fathy|فتحي, El Masry|المصري, Awad|عوض,
    Taha|طه, Younes|يونس, Badawi|بدوي, Kamal|كمال, Darwish|درويش, Sabry|صبري, Lotfy|لطفي, Amin|أمين,
    Al Otaibi|العتيبي, Al Harbi|الحربي, Barakat|بركات, Khoury|خوري, Murad|مراد, Shahin|شاهين, Rizk|رزق`),
};

const english = {
  M: pairs(`James, Daniel, Thomas, Samuel, Oliver, George, Liam, Noah, Lucas, Ethan, Peter, David, Victor, Marco,
    Jonas, Emmanuel, Kofi, Chidi, Brian, Kevin`),
  F: pairs(`Emma, Olivia, Grace, Claire, Sophie, Hannah, Lucy, Chloe, Amelia, Ruth, Elena, Ingrid, Amara, Naomi,
    Julia, Alice, Zoe, Wanjiru, Esther, Maya`),
  family:
    pairs(`Bennett, Carter, Hughes, Walker, Morgan, Okafor, Mensah, Kamau, Novak, Rossi, Silva, Larsson, Fischer,
    Murphy, O’Connor, Wright, Collins, Shah, Fernandes, Anderson-Whitfield, Dubois, Kowalski, Otieno, Young`),
};

/** A third of the Arab names were entered in Arabic letters, as a club's staff would. */
export function personName(id: number, gender: 'M' | 'F', family = id) {
  const people = chance(family, 1) < 0.78 ? arab : english;
  const script = people === arab && chance(family, 2) < 0.33 ? 'arabic' : 'latin';
  return {
    firstName: pick(people[gender], id, 3)[script],
    lastName: pick(people.family, family, 4)[script],
    nationality: people === arab ? pick(homes, family, 5) : pick(abroad, family, 5),
  };
}

/** For the field that asks for a name in Arabic letters. */
export const arabicName = (id: number, gender: 'M' | 'F', family = id) =>
  `${pick(arab[gender], id, 3).arabic} ${pick(arab.family, family, 4).arabic}`;

const homes = [
  'Egypt',
  'Egypt',
  'Egypt',
  'Egypt',
  'Egypt',
  'Saudi Arabia',
  'Jordan',
  'Lebanon',
  'Sudan',
  'Morocco',
];
const abroad = [
  'United Kingdom',
  'Kenya',
  'Nigeria',
  'Ghana',
  'Germany',
  'France',
  'Italy',
  'Ireland',
  'India',
];

const latinByArabic = new Map(
  [...arab.M, ...arab.F, ...arab.family].map(({ latin, arabic }) => [arabic, latin] as const),
);

/** The name in Latin letters, for documents whose typeface has no others. */
export const inLatin = (firstName: string, lastName: string) =>
  [firstName, lastName].map((name) => latinByArabic.get(name) ?? name).join(' ');
