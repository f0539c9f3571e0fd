/** Two things that belong together. */
export interface LinkPair {
  left: string;
  /** Also the name of the sound that the left one makes. */
  right: string;
  /** Written behind the right one when they are linked. */
  more?: string;
  /** The sound that the third tap makes, and all later ones. */
  thirdTap?: string;
}
