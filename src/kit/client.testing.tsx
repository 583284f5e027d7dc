import type { ReactNode } from 'react';
import { TestService } from '~/data/service.testing';
import { withScreen } from './client-screen.testing';

/** The client around a widget: a signed-in learner, a service that answers as told, and other pages by name only. */
export class TestClient extends withScreen(TestService) {
  override async show(widget: ReactNode): Promise<void> {
    await this.signIn();
    await super.show(widget);
  }
}
