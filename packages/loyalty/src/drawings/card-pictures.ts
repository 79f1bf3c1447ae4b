// Each shows where the customer number stands on the card.
export { default as aurelleCard } from '../assets/aurelle-card.png';
export { default as aurelleCardBa } from '../assets/aurelle-card-ba.png';
export { default as paybackCard } from '../assets/payback-card.png';
