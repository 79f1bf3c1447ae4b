/** A review before the service has dressed it for the app. */
export interface WrittenReview {
  author: string;
  age: string;
  rating: number;
  title: string;
  text: string;
  photoCount: number;
  votes: readonly [helpful: number, notHelpful: number];
  isIncentivized?: boolean;
  /** Beyond the recommendation and the votes, which every review has. */
  blocks?: readonly object[];
}
