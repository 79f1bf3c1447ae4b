/** What has failed, as the first half of an error code. Customer service knows these: a new feature takes a free number. */
export type ErrorGroup =
  | '00' // login
  | '10' // network
  | '25' // editorial pages
  | '40' // loyalty card
  | '41' // loyalty points
  | '50' // list of coupons
  | '51' // activation of a coupon of our own
  | '52' // activation of a PAYBACK coupon
  | '60' // own products
  | '70' // cart
  | '80' // categories
  | '81' // search results
  | '84' // product page
  | '91' // orders, and the family programme
  | '94'; // interests
