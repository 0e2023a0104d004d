export interface Dish {
  name: string;
  picture: string;
  description: string;
  price: string;
  time: string;
  favourite?: true;
}

export const DISHES: Dish[] = [
  {
    name: 'Club Burger',
    picture: '🍔',
    description: 'Beef, cheddar, caramelised onions and house sauce',
    price: '165 EGP',
    time: '18 min',
    favourite: true,
  },
  {
    name: 'Grilled Chicken Caesar',
    picture: '🥗',
    description: 'Romaine, grilled chicken, parmesan and croutons',
    price: '145 EGP',
    time: '12 min',
  },
  {
    name: 'Margherita Pizza',
    picture: '🍕',
    description: 'Tomato, mozzarella and fresh basil',
    price: '185 EGP',
    time: '22 min',
  },
  {
    name: 'Penne Arrabbiata',
    picture: '🍝',
    description: 'Tomato sauce with garlic and chilli',
    price: '130 EGP',
    time: '15 min',
  },
  {
    name: 'Truffle Fries',
    picture: '🍟',
    description: 'Hand-cut, with truffle oil and parmesan',
    price: '75 EGP',
    time: '8 min',
  },
  {
    name: 'Hummus & Pita',
    picture: '🫓',
    description: 'Chickpeas, tahini and warm bread',
    price: '60 EGP',
    time: '5 min',
  },
  {
    name: 'Tiramisu',
    picture: '🍰',
    description: 'Mascarpone, espresso and cocoa',
    price: '85 EGP',
    time: '5 min',
  },
  {
    name: 'Chocolate Lava Cake',
    picture: '🍫',
    description: 'Baked to order, with a soft heart',
    price: '95 EGP',
    time: '10 min',
  },
  {
    name: 'Fresh Orange Juice',
    picture: '🍊',
    description: 'Pressed when you order it',
    price: '45 EGP',
    time: '3 min',
  },
  {
    name: 'Iced Latte',
    picture: '🧋',
    description: 'Double espresso, cold milk and ice',
    price: '55 EGP',
    time: '4 min',
    favourite: true,
  },
];
