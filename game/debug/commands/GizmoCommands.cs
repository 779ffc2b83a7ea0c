using UIWindowManager.IngameDebug;

namespace Orvane.Duskmere.IngameDebug;

internal sealed class EnablePerformanceOverlayCommand() : OverlayCommand("Performance", PerformanceOverlay.Template);

internal sealed class EnableWindowListCommand() : OverlayCommand("Windows", WindowManagerDebugger.Panel);

internal sealed class EnableGizmosCommand(Settings settings) : ToggleObservableProperty("Explosions", settings.Gizmos_Explosions);

internal sealed class WeaponRangeGizmos(Settings settings) : ToggleObservableProperty("Weapon Range", settings.Gizmos_WeaponRange);

internal sealed class ConquerMapIdGizmos(Settings settings) : ToggleObservableProperty("Conquer Map Id", settings.Gizmos_ConquerMapId);
