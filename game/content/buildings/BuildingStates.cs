/// <summary>Animation states of a building in its slot: standing, landing, and sinking into the ground.</summary>
public static class BuildingStates
{
    private const int Body = 0;
    private const float SpawnTime = 0.8f, DespawnTime = 0.6f, FallHeight = 55;

    /// <summary>Time of the touchdown, as a share of the landing.</summary>
    private const float TouchdownTime = 0.6f / SpawnTime;

    public static StateMachine Of(BuildingModel model) => new(
        new AnimationState(new AnimationClip("Boosted", 1, (pose, time, _) => model.MoveBoosted(pose, time))) { IsLoop = true, Fade = 0.5f, When = [Condition.Is(BoostMotion.Parameter)] },
        new AnimationState(new AnimationClip("Standing", 1, (pose, time, _) => model.Move(pose, time))) { IsLoop = true, When = [] },
        new AnimationState(new AnimationClip(BuildingSpawnFx.Spawn, SpawnTime, (pose, time, _) => Fall(model, pose, time), (TouchdownTime, BuildingSpawnFx.ParticlesOn), (TouchdownTime, BuildingSpawnFx.Landed))) { Fade = 0 },
        new AnimationState(new AnimationClip(BuildingSpawnFx.Despawn, DespawnTime, (pose, time, _) => Sink(model, pose, time), (0.1f / DespawnTime, BuildingSpawnFx.ParticlesOn), (1, BuildingSpawnFx.Raised))));

    /// <summary>Accelerates to the ground, and dips slightly after the touchdown.</summary>
    private static void Fall(BuildingModel model, Pose pose, float time)
    {
        model.Move(pose, 0);
        float fallen = MathF.Min(time / TouchdownTime, 1), settled = MathF.Max(0, (time - TouchdownTime) / (1 - TouchdownTime));
        pose.Shift[Body] = new Vector3(0, (FallHeight * (1 - (fallen * fallen))) - (0.35f * MathF.Sin(settled * MathF.PI)), 0);
        pose.Set(Body, 5 * (1 - fallen), 0, -4 * (1 - fallen));
    }

    private static void Sink(BuildingModel model, Pose pose, float time)
    {
        model.Move(pose, 0);
        pose.Shift[Body] = new Vector3(0, -(model.Rig.Height + 2) * time * time, 0);
        pose.Set(Body, 1.5f * MathF.Sin(time * 40), 0, 1.5f * MathF.Cos(time * 33));
    }
}
