/*
 * Bundles the simulator's two pages for the browser, replacing React Native and three native
 * libraries with the local modules in `src/phone`.
 */
import react from '@vitejs/plugin-react';
import { defineConfig } from 'vite';

const file = (name: string) => `${import.meta.dirname}/src/phone/${name}`;
/**
 * The first match wins, so a `.web.tsx` file is taken before its plain `.tsx` sibling. Pre-bundled
 * dependencies get the same list, or they would resolve differently.
 */
const extensions = ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.jsx', '.js', '.json'];

export default defineConfig({
  root: import.meta.dirname,
  plugins: [
    react(),
    // Our own packages see the phone's platform; libraries keep seeing 'web', or they would look for native code.
    {
      name: 'phone-platform',
      enforce: 'pre',
      // Compares with the replaced path, since the alias has already been applied to `id`.
      // Importers in `node_modules` or `src/phone` get undefined, which leaves them with the plain
      // `react-native.ts`.
      resolveId: (id, importer) =>
        id === file('react-native.ts') && importer && !/node_modules|host-simulator\/src\/phone/.test(importer)
          ? file('react-native.phone.ts')
          : undefined,
    },
  ],
  resolve: {
    alias: [
      { find: /^react-native$/, replacement: file('react-native.ts') },
      { find: /^react-native-webview$/, replacement: file('webview.tsx') },
      { find: /^react-native-safe-area-context$/, replacement: file('safe-area.tsx') },
      { find: /^@react-native-clipboard\/clipboard$/, replacement: file('clipboard.ts') },
    ],
    extensions,
  },
  define: { __DEV__: JSON.stringify(process.env.NODE_ENV !== 'production'), global: 'globalThis' },
  optimizeDeps: { rolldownOptions: { resolve: { extensions } } },
  build: {
    target: 'es2022',
    chunkSizeWarningLimit: 5000,
    rolldownOptions: { input: [`${import.meta.dirname}/index.html`, `${import.meta.dirname}/phone.html`] },
  },
});
