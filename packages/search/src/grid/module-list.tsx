import { type ComposingModuleConfig, getComposingModule } from '@qv/integration';
import { memo } from 'react';
import { SearchBoundary } from '../search-boundary';

interface ModuleListProps {
  modules?: readonly ComposingModuleConfig[];
  query?: string;
}

/** The banners of the guided search, each told what was searched for. */
export const ModuleList = memo(function ModuleList({ modules = [], query }: ModuleListProps) {
  return modules.map((module, index) => {
    const Module = getComposingModule(module.type)?.renderComponent;
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: modules have no ids, and keep their order
      <SearchBoundary key={`${module.type}-${index}`}>
        {Module && <Module moduleData={{ ...module, data: { ...module.data, query } }} />}
      </SearchBoundary>
    );
  });
});
