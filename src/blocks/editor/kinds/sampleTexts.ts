import { iconFamilies } from '../../../catalogues/icons/iconFamilies';

const { cupertino, remix } = iconFamilies;

/** The titles and icons of the entries in new icon blocks and list tiles. */
export const sampleServices = {
  'Contact Us': `${cupertino}.chat_bubble`,
  'Rate App': `${cupertino}.star`,
  'Shipping Policy': `${cupertino}.arrow_up_right_circle`,
  'Terms and Conditions': `${cupertino}.doc_plaintext`,
  'Privacy Policy': `${cupertino}.doc_plaintext`,
  'About Us': `${cupertino}.person_alt_circle`,
  Wishlist: `${cupertino}.heart`,
  Wallet: `${remix}.wallet_line`,
};

/** The labels and icons of the buttons in new blocks. */
export const sampleContacts = {
  'Chat with us': `${cupertino}.chat_bubble`,
  'Contact us': `${cupertino}.heart`,
};

const headlines = {
  'Shop Smarter, Not Harder with Our Innovative Shopping App!':
    'This app helps you find the best deals and discounts on all your favorite products, with easy-to-use search and filter functions. Save time and money with personalized recommendations and a seamless checkout experience.',
  'Never Miss a Sale Again with Our Must-Have Shopping App!':
    'This app keeps you in the loop on all the latest sales and promotions, with real-time alerts and notifications. Get access to exclusive deals and coupons, and stay ahead of the curve with the latest trends and styles.',
  'Shop with Confidence Anytime, Anywhere with Our Secure Shopping App!':
    'This app ensures your safety and security while shopping online, with state-of-the-art encryption and fraud detection systems. Enjoy hassle-free shopping with fast and secure checkout, and track your orders in real-time.',
  'Transform Your Shopping Experience with Our Innovative Mobile App!':
    'This app revolutionizes the way you shop, with features like augmented reality product previews, voice-enabled search, and personalized recommendations. Get inspired by curated collections and trends, and shop with ease and convenience from anywhere.',
};

export const sampleTexts = Object.entries(headlines).map(([headline, body]) => `"${headline}" - ${body}`);

export const samplePhrases = ['Efficient Shopping Made Simple', 'Sales at Your Fingertips'];

/** Keep the spaces before each line: samples in stored designs are recognised by their exact text. */
export const sampleHtml = `\
        <h2>This webpage has colored background.</h2>
        <p>Lorem ipsum dolor sit amet, consectetur adipisicing elit. Qui dicta minus molestiae vel beatae natus eveniet ratione temporibus aperiam harum alias officiis assumenda officia quibusdam deleniti eos cupiditate dolore doloribus!</p>
        <ul>
            <li>Lorem ipsum dolor sit amet, consectetur adipisicing elit. Nam vero.</li>
            <li>Laboriosam quaerat sapiente minima nam minus similique illum architecto et!</li>
            <li>Incidunt vitae quae facere ducimus nostrum aliquid dolorum veritatis dicta!</li>
            <li>Tenetur laborum quod cum excepturi recusandae porro sint quas soluta!</li>
        </ul>
        <p>Ad dolore dignissimos asperiores dicta facere optio quod commodi nam tempore recusandae. Rerum sed nulla eum vero expedita ex delectus voluptates rem at neque quos facere sequi unde optio aliquam!</p>
        `;

const samples = [sampleServices, sampleContacts].flatMap(Object.keys).concat(sampleTexts, samplePhrases, sampleHtml);

/** Whether a text is a sample from a new block, not one of the owner's own. */
export const isSampleText = (text: string) => ['New', 'Service', ...samples].includes(text);
