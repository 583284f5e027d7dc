import type { ReactNode } from 'react';
import { TestService } from '~/data/service.testing';
import { withScreen } from './client-screen.testing';

/** The client around a widget, with a learner who is signed in and a service that answers as told. */
export class TestClient extends withScreen(TestService) {
  override async show(widget: ReactNode): Promise<void> {
    await this.signIn();
    await super.show(widget);
  }
}
