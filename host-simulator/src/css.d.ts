/**
 * Lets TypeScript accept imports of style sheets, such as `./desk.css`.
 */
declare module '*.css';
