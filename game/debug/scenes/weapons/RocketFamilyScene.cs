public sealed class RocketFamilyScene : FamilyScene
{
    protected override int Family => 8;
    protected override float Distance => 50;
    protected override float ShotTime => 1.35f;
    protected override float SkillTime => 1.45f;

    public override IEnumerator<Wait> Steps()
    {
        yield return Wait.Until(() => Guns.Length > 0 && Guns[0].shooting);
        foreach (Gun gun in Guns)
            gun.AutoFire(false);
        double start = Game.Current.Clock.Now;
        foreach ((float time, int full) in new[] { (0.1f, 3), (0.3f, 2), (0.5f, 1), (0.7f, 0), (0.85f, 0), (0.97f, 4) })
        {
            yield return Wait.Until(() => Game.Current.Clock.HasReached(start + time));
            Check(FullTubes(Guns[0]) == full, $"After {time} s, {full} tubes are full, not {FullTubes(Guns[0])}.");
        }
        yield return Wait.Seconds(4);
        Check(MathF.Abs(Crowds[0][0].Lost() - (4 * Guns[0].damage)) < 0.1f, "All four rockets hit.");

        var warheads = new HashSet<SceneObject>();
        for (int form = 0; form < 3; form++)
        {
            warheads.Clear();
            TurretRange.Cast(Guns[form], AimOf(form));
            for (start = Game.Current.Clock.Now; !Game.Current.Clock.HasReached(start + 4);)
            {
                yield return Wait.NextFrame;
                warheads.UnionWith(Game.Current.Scenes.Active.Roots.Where(root => root.Get<SmallMissile>() is not null || root.Get<Fireball>() is not null));
            }
            int expected = form switch { 0 => 6, 1 => 18, _ => 24 };
            Check(warheads.Count == expected, $"The skill of {Guns[form]} brings {expected} rockets down, not {warheads.Count}.");
            Check(warheads.All(rocket => Vector3.Distance(rocket.Transform.Position, AimOf(form)) < 12), "They land round the point.");
            Check(!Guns[form].disabled && FullTubes(Guns[form]) == Guns[form].firePoints.Length, "Afterwards it is loaded and free to fire.");
        }
    }

    private static int FullTubes(Gun gun) => gun.firePoints.Count(tube => tube.Parent!.Get<MeshModel>()!.IsEnabled);
}
