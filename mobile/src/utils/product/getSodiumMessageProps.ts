/*
 * Chooses the wording of the sodium warning and its place relative to the icon.
 */
import { SodiumWarningIconEnum } from '@corvane/core';
import { ESodiumWarningMessageTextPosition, Paragraph } from '@corvane/ui-kit';
import { t } from '../../locales/t';

/**
 * An undefined icon gets the second set too, which has no `sodiumMessageComponent` key at all.
 */
export const getSodiumMessageProps = (icon?: string) =>
  icon === SodiumWarningIconEnum.NYC
    ? {
        sodiumMessagePosition: ESodiumWarningMessageTextPosition.BELOW_ICON,
        sodiumMessageText: t('components.sodiumWarningMessage.warning'),
        sodiumMessageComponent: Paragraph,
      }
    : {
        sodiumMessagePosition: ESodiumWarningMessageTextPosition.ABOVE_ICON,
        sodiumMessageText: t('menu.productDetails.sodiumWarning'),
      };
