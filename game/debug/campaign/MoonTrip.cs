/// <summary>Travels to the Moon, collects the gold of the outposts, and starts the battle for a zone.</summary>
public sealed class MoonTrip(HeadlessGame game, PlayerHand hand)
{
    private static PlanetData Moon => ProgressManager.Instance.PrefabsProvider.Planets[0];

    public static bool IsOpen => ProgressManager.Buildings.OfType<ShopRadarTower>().Single().IsBought();

    public static bool IsTaken => Moon.Zones.All(zone => zone.IsCompleted);

    /// <summary>Open zones whose wave the player has passed.</summary>
    public static IEnumerable<MapZoneData> Open(int wave) => Moon.Zones.Where(zone => !zone.IsCompleted && zone.IsUnlocked && zone.RequiredWave < wave);

    public static bool HasGold => Moon.Zones.Any(zone => zone.IsGoldStorageFull);

    public void Go()
    {
        hand.Tap(Key.S, wait: 0);
        hand.WaitForScene(SceneNames.Worlds);
        PlanetView planet = game.Scenes.Active.AllInChildren<PlanetView>().Single(view => view.SceneName == SceneNames.Moon);
        hand.Click(planet);
        hand.Tap(Key.Enter, wait: 0);
        hand.WaitForScene(SceneNames.Moon);
    }

    public void TakeGold()
    {
        hand.Tap(Key.C, wait: 1);
        hand.Tap(Key.Enter, wait: 1.5f);
    }

    public void Attack(MapZoneData zone)
    {
        MapZone place = game.Scenes.Active.AllInChildren<MapZone>().Single(other => other.Data == zone);
        DragIntoView(place);
        hand.Click(place, wait: 1);
        hand.Tap(Key.Enter, wait: 0);
    }

    public void ReturnHome()
    {
        hand.Tap(Key.Escape, wait: 0);
        hand.WaitForScene(SceneNames.Worlds);
        hand.Tap(Key.Escape, wait: 0);
        hand.WaitForScene(SceneNames.Menu);
    }

    private void DragIntoView(EngineObject target)
    {
        var window = new Vector2(game.Window.Width, game.Window.Height);
        for (int i = 0; i < 20; i++)
        {
            Vector2 way = (window / 2) - Camera.Main!.ToScreen(target.Object.Transform.Position);
            if (MathF.Abs(way.X) < window.X * 0.3f && MathF.Abs(way.Y) < window.Y * 0.25f)
                return;
            way = Vector2.Clamp(way, window * -0.3f, window * 0.3f);
            game.Pointers.Move((window / 2) - (way / 2));
            game.Pointers.Press();
            for (int step = 1; step <= 10; step++)
            {
                game.Pointers.Move((window / 2) - (way / 2) + (way * step / 10));
                game.RunFrames();
            }
            game.Run(0.2f);
            game.Pointers.Release();
            game.Run(0.5f);
        }
        throw new CheckFailedException($"{target.Object.Name} cannot be dragged into view.");
    }
}
