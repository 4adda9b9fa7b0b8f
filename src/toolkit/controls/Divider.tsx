import './Divider.css';

export interface DividerProps {
  /** The room that it takes; the line stands in its middle. */
  height?: number;
}

export function Divider({ height = 16 }: DividerProps) {
  return <hr className="divider" style={{ height }} />;
}
