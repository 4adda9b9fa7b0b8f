import { LoadingAnimation } from '../../content/LoadingAnimation';
import { type LoadingMotion, loadingMotions } from '../../content/loadingMotions';

const motions = Object.keys(loadingMotions) as LoadingMotion[];

export default function Loading() {
  return (
    <>
      <div className="gallery-samples">
        {motions.map((motion) => (
          <figure key={motion} style={{ width: 88, textAlign: 'center' }}>
            <LoadingAnimation motion={motion} size={60} />
            <figcaption>{motion}</figcaption>
          </figure>
        ))}
      </div>
      <LoadingAnimation motion="twistingDots" size={30} />
      <LoadingAnimation motion="twistingDots" size={150} />
    </>
  );
}
