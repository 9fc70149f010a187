import { registerRootComponent } from 'expo';
import { withCrashReports } from '#/platform/crashReports';
import { AppRoot } from '#/shell/AppRoot';

registerRootComponent(withCrashReports(AppRoot));
