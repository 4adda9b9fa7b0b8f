import './Divider.css';

export interface DividerProps {
  /** Height in pixels of the line together with the space around it. */
  height?: number;
}

export function Divider({ height = 16 }: DividerProps) {
  return <hr className="divider" style={{ height }} />;
}
