import man from '../../../../assets/images/man-look-right.jpg';
import pet from '../../../../assets/images/pet.jpg';
import woman from '../../../../assets/images/woman-look-left.jpg';

export interface SampleCategory {
  name: string;
  /** The address of the category's photo. */
  photo: string;
  /** The side of the photo with the faces. It stays visible when the photo is cropped. */
  focus: 'left' | 'right' | 'center';
  /** The kinds of products, in the order in which the shop shows them. */
  kinds: readonly string[];
}

export interface SampleProduct {
  name: string;
  /** The addresses of the product's pictures. The first one is the main picture. */
  pictures: readonly string[];
  /** The price in dollars. */
  price: number;
  sizes?: readonly string[];
  category: SampleCategory;
  kind: string;
}

const men: SampleCategory = { name: 'Men', photo: man, focus: 'left', kinds: ['Shirts', 'Jeans', 'Shorts', 'Jackets'] };
const women: SampleCategory = { name: 'Women', photo: woman, focus: 'right', kinds: ['Shirts', 'Jeans'] };
const pets: SampleCategory = { name: 'Pets', photo: pet, focus: 'center', kinds: ['Toys', 'Treats'] };

export const sampleCategories = [men, women, pets];

const files = import.meta.glob<string>('../../../../assets/images/shop/*.svg', {
  query: '?url',
  import: 'default',
  eager: true,
});

/**
 * Gives a function that makes products of this category. `picture` is the start of their file names: `t-shirt` stands
 * for `t-shirt-1.svg` and so on.
 */
const inCategory =
  (category: SampleCategory, commonSizes?: readonly string[]) =>
  (kind: string, name: string, price: number, picture: string, count = 2, sizes = commonSizes): SampleProduct => ({
    name,
    price,
    sizes,
    category,
    kind,
    pictures: Array.from(
      { length: count },
      (_, index) => files[`../../../../assets/images/shop/${picture}-${index + 1}.svg`]!,
    ),
  });

const forMen = inCategory(men, ['XS', 'S', 'M', 'L', 'XL']);
const forWomen = inCategory(women, ['XS', 'S', 'M', 'L', 'XL']);
const forPets = inCategory(pets);

export const sampleProducts: readonly SampleProduct[] = [
  forMen('Shirts', 'Crewneck T-Shirts', 12.99, 't-shirt', 3, ['S', 'M', 'L', 'XL']),
  forMen('Shirts', 'Short Sleeve Henley', 17.99, 'henley', 4),
  forMen('Shirts', 'Soft Cotton V-Neck', 24.99, 'v-neck'),
  forMen('Jeans', 'Athletic-Fit Stretch Jeans', 29.99, 'stretch-jeans'),
  forMen('Jeans', 'Everyday Straight Jeans', 39.99, 'straight-jeans'),
  forMen('Shorts', 'Performance Shorts', 19.99, 'sport-shorts'),
  forMen('Shorts', 'Weekend Cargo Shorts', 29.99, 'cargo-shorts'),
  forMen('Jackets', 'Polar Fleece Jacket', 15.8, 'fleece-jacket'),
  forMen('Jackets', 'Rainy Day Jacket', 54.99, 'rain-jacket'),
  forWomen('Shirts', 'Short-Sleeve Crewneck', 16.99, 'womens-crewneck'),
  forWomen('Shirts', 'Knit Tunic Blouse', 22.99, 'tunic'),
  forWomen('Shirts', 'Long Sleeve Tops', 25.99, 'long-sleeve'),
  forWomen('Jeans', 'Mid-Rise Skinny Jeans', 28.99, 'skinny-jeans'),
  forWomen('Jeans', 'Relaxed Blue Jeans', 34.99, 'relaxed-jeans'),
  forWomen('Jeans', 'Bootcut Jeans', 34.99, 'bootcut-jeans'),
  forPets('Toys', 'Squeaky Plush Dog Toy', 9.99, 'plush-toy'),
  forPets('Toys', 'Wobble Wag Giggle Ball', 11.99, 'ball'),
  forPets('Treats', 'Duck Hide Twists', 8.99, 'duck-twists'),
  forPets('Treats', 'Little Training Treats', 10.99, 'training-treats'),
];
