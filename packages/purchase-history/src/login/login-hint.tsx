import { HintScreenImage, HintScreenView, Login } from '@qv/core';

interface LoginHintProps {
  title: string;
  /** A country that lacks a benefit has a blank text in its place. */
  benefits: string[];
  buttonText: string;
}

export const LoginHint = ({ benefits, ...texts }: LoginHintProps) => (
  <HintScreenView
    {...texts}
    image={HintScreenImage.eBon}
    benefits={benefits.filter(benefit => benefit.trim() !== '')}
    onButtonClick={() => Login.startLogin()}
  />
);
