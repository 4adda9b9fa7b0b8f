import { useState } from 'react';
import { Radio, RadioGroup } from 'react-aria-components';
import { Page } from '../../../toolkit/navigation/Page';
import { textStyle } from '../../../toolkit/theme/textStyle';
import { sampleCart } from './SampleCart';
import { ShopBar, ShopMainButton } from './ShopBar';
import { ShopCartButton } from './ShopCartButton';
import { ShopPicture, ShopPictureGround } from './ShopPicture';
import { ShopPrice } from './ShopPrice';
import './ShopProductPage.css';
import type { SampleProduct } from './sampleProducts';

const description =
  'Lorem ipsum dolor sit amet, consectetur adipiscing elit. Integer quis purus laoreet, efficitur libero ferto vel, feugiat ante. Vestibulum tempor, ligula.';

export function ShopProductPage({ product }: { product: SampleProduct }) {
  const { name, price, pictures, sizes } = product;
  const [picture, setPicture] = useState(pictures[0]!);
  const [size, setSize] = useState(sizes?.[0]);
  const purchase = (
    <ShopBar>
      <ShopMainButton label="Add to Cart" width={266} onPress={() => sampleCart.add(product)} />
    </ShopBar>
  );
  return (
    <Page label={name} actions={<ShopCartButton />} bottomBar={purchase}>
      <div className="shop-product">
        <ShopPictureGround className="shop-product-pictures">
          <ShopPicture address={picture} alt={name} iconSize={200} />
          <RadioGroup
            className="shop-thumbnails"
            aria-label="Picture"
            orientation="horizontal"
            value={picture}
            onChange={setPicture}
          >
            {pictures.map((each, index) => (
              <Radio key={each} value={each} aria-label={`Picture ${index + 1}`} className="ink shop-thumbnail">
                <ShopPicture address={each} iconSize={30} />
              </Radio>
            ))}
          </RadioGroup>
        </ShopPictureGround>
        <div className="shop-product-details">
          <h1 style={textStyle('headlineSmall')}>{name}</h1>
          <ShopPrice price={price} />
          <p className="shop-product-text">{description}</p>
          {sizes && (
            <>
              <h2 style={textStyle('titleMedium')}>Size</h2>
              <RadioGroup
                className="shop-sizes"
                aria-label="Size"
                orientation="horizontal"
                value={size}
                onChange={setSize}
              >
                {sizes.map((each) => (
                  <Radio key={each} value={each} className="ink shop-size">
                    {each}
                  </Radio>
                ))}
              </RadioGroup>
            </>
          )}
        </div>
      </div>
    </Page>
  );
}
