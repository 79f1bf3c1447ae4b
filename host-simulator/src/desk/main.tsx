/*
 * Draws the desk into the page's element with the id `desk`.
 */
import './desk.css';
import { createRoot } from 'react-dom/client';
import { Desk } from './desk';

createRoot(document.getElementById('desk') as HTMLElement).render(<Desk />);
