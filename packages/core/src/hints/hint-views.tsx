import type { ComponentProps } from 'react';
import type { AppError } from '../errors/error';
import { startLogin } from '../login/start-login';
import { getCommonText } from '../texts/common';
import { HintScreenImage, HintScreenView } from './native-views';

/** What a screen shows when it could not load, with a button that tries again. */
export const createErrorHintView = (error: AppError, onButtonClick?: () => void) => (
  <HintScreenView
    image={HintScreenImage.error}
    title={getCommonText('hintView.error.title')}
    descriptionText={error.localizedMessage()}
    buttonText={getCommonText('hintView.error.buttonTitle')}
    onButtonClick={onButtonClick}
  />
);

export const createNoConnectionHintView = (onButtonClick?: () => void) => (
  <HintScreenView
    image={HintScreenImage.noConnection}
    title={getCommonText('hintView.noConnection.title')}
    descriptionText={getCommonText('hintView.noConnection.message')}
    buttonText={getCommonText('hintView.noConnection.buttonTitle')}
    onButtonClick={onButtonClick}
  />
);

/** What a screen of personal things shows a guest. A country that lacks a benefit has a blank text in its place. */
export const LoginHintView = ({ benefits, ...hint }: Omit<ComponentProps<typeof HintScreenView>, 'onButtonClick'>) => (
  <HintScreenView {...hint} benefits={benefits?.filter(benefit => benefit.trim() !== '')} onButtonClick={startLogin} />
);
