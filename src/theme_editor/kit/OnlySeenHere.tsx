import './OnlySeenHere.css';

/** Below a setting that isn't saved with the theme. */
export const OnlySeenHere = () => <p className="only-seen-here">Only seen here: your app doesn’t have this setting.</p>;
