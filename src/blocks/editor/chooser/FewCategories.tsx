import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useAppModel } from '../../../app_context/useApp';
import type { Block } from '../../../model/block';
import { SampleCategories } from '../../preview/categories/useCategories';
import { categoriesOf } from '../../preview/goodsOf';
import { sampleCategories } from './sampleCategories';

/** Around blocks of one type whose looks are compared: a few categories or brands tell enough, of thousands or of none. */
export const FewCategories = observer(function FewCategories({
  block,
  children,
}: {
  block: Block;
  children: ReactNode;
}) {
  const own = categoriesOf(block, useAppModel()).slice(0, sampleCategories.length);
  return <SampleCategories value={own.length > 0 ? own : sampleCategories}>{children}</SampleCategories>;
});
