import { StarBar } from '../../../toolkit/controls/StarBar';
import './RatingRow.css';

interface RatingRowProps {
  rating: number;
  /** The number of customers who have given a rating. */
  count: number;
}

export function RatingRow({ rating, count }: RatingRowProps) {
  return (
    <div className="rating-row">
      <StarBar rating={rating} size={12} emptyColor="rgb(from var(--body-small-color) r g b / 30%)" />
      {count > 0 && <small>{count} Review</small>}
    </div>
  );
}
