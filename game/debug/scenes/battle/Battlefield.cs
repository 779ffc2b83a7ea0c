/// <summary>The bare field of a battle: ground, camera and registries, and nobody on it yet.</summary>
public static class Battlefield
{
    public static void Build(Scene scene)
    {
        ManagersStarter.All.Instantiate();
        scene.Add("Ground", o =>
        {
            o.Layer = Layers.Ground;
            o.Transform.Position = new Vector3(0, Grounds.Height - 5, 0);
            o.Add(new BoxCollider { Size = new Vector3(800, 10, 800), StopsBodies = true });
        });
        Cameras.Battle.Instantiate();
        Cameras.Sun.Instantiate();
        Grounds.VioletDust.Instantiate();
        scene.Add("Battle", o =>
        {
            o.Add(new ScreenManager());
            o.Add(new EventManager { defeatSFX = BattleSounds.Defeat, victorySFX = BattleSounds.Victory });
            o.Add(new EnemyManager());
            o.Add(new AllyManager());
            o.Add(BattleTemplates.Holder);
            o.Add(new StructureManager());
        });
    }

    /// <summary>A place on its ground.</summary>
    public static Vector3 At(float x, float z) => new(x, Grounds.Height, z);
}
