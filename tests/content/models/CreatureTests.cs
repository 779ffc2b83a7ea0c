using System.Reflection;

namespace Tests.Content.Models;

public sealed class CreatureTests
{
    public static TheoryData<string> Names => [.. Entries.Select(entry => entry.Name)];

    public static TheoryData<string> NamesWithFeet => [.. Entries.Select(entry => entry.Name).Where(name => Find(name).Body is not (BodyPlan.Worm or BodyPlan.Squid))];

    private static IEnumerable<PropertyInfo> Entries =>
        typeof(Creatures).GetProperties(BindingFlags.Public | BindingFlags.Static).Where(entry => entry.PropertyType == typeof(Creature));

    [Theory]
    [MemberData(nameof(Names))]
    public void Creature_can_be_drawn(string name)
    {
        foreach (Rig rig in Find(name).Variants)
        {
            foreach (Part part in rig.Parts.ToArray())
            {
                MeshSet mesh = part.Shape.Mesh.Data;
                Assert.InRange(mesh.Far.Indices.Length, 3, mesh.Near.Indices.Length);
                Assert.DoesNotContain(mesh.Near.Vertices, vertex => !float.IsFinite(vertex.Position.LengthSquared()));
            }
        }
    }

    [Theory]
    [MemberData(nameof(NamesWithFeet))]
    public void Feet_do_not_slide(string name)
    {
        Creature creature = Find(name);
        foreach (Gait gait in creature.Walks)
            Assert.InRange(gait.Stride / Measure(creature.Variants[0], gait), 0.9f, 1.1f);
    }

    /// <summary>Animation parameters as the battle sets them.</summary>
    [Theory]
    [InlineData("Walker", "walk=1", "walk")]
    [InlineData("Walker", "run=1", "run")]
    [InlineData("Runner", "run=1 run_variant=1", "Run 1")]
    [InlineData("Runner", "run=1 run_variant=3", "Run 3")]
    [InlineData("Claw", "run=1 run_variant=2", "Run2")]
    [InlineData("Claw", "walk=1 walk_variant=1", "Walk1")]
    [InlineData("Long", "run=1 run_variant=4", "Run4")]
    [InlineData("Raptor", "walk=1 run_variant=2", "walk2")]
    [InlineData("Stabber", "run=1", "run")]
    [InlineData("Spitter", "run=1 run_variant=1", "Run1")]
    [InlineData("WormM", "walk=1 isRanged=0", "walk_M")]
    [InlineData("WormR", "walk=1 isRanged=1", "walk_R")]
    [InlineData("BugTurret", "run=1 run_variant=2", "Run2")]
    [InlineData("BugTurret", "shoot=1", "shoot")]
    [InlineData("BombBug", "walk=1 walk_variant=1", "walk")]
    [InlineData("BombBug", "explode=1 explode_variant=1", "swell and shiver")]
    [InlineData("GreenCrab", "shoot=1", "shoot")]
    [InlineData("ShieldGiant", "walk=1 shield_on=1", "walk_shield")]
    [InlineData("ShieldGiant", "walk=1 shield_on=0", "walk")]
    [InlineData("ShieldGiant", "attack=1 attack_variant=0 shield_on=1", "shield bash")]
    [InlineData("ShieldGiant", "attack=1 attack_variant=1 shield_on=0", "sweep")]
    [InlineData("BossSpitter", "Run=1 run_variant=1", "Run2")]
    [InlineData("BossBrute", "attack=1 attack_variant=1", "sweep")]
    [InlineData("BossBrute", "shoot=1", "shoot")]
    [InlineData("BossSquid", "shoot=1 attack_variant=1", "shoot and slam")]
    [InlineData("Squidling", "attack=1 attack_variant=1", "squirt twist")]
    public void Creature_plays_the_requested_animation(string name, string parameters, string state)
    {
        using var game = new HeadlessGame();
        var animator = new Animator { Machine = Find(name).Machine };
        game.Scenes.Active.Add(name, o => o.Add(animator));
        foreach (string parameter in parameters.Split(' '))
            animator.SetInt(parameter[..^2], parameter[^1] - '0');
        game.RunFrames();
        Assert.Equal(state, animator.State.Name);
    }

    [Fact]
    public void Squidling_reports_when_it_is_in_the_air()
    {
        using var game = new HeadlessGame();
        var animator = new Animator { Machine = Creatures.Squidling.Machine };
        game.Scenes.Active.Add("squidling", o => o.Add(animator));
        animator.EventFired += word => animator.SetBool("isMoving", word == "Moving");
        animator.SetFloat("speed", 1);
        animator.SetBool("walk", true);

        int moving = 0;
        for (int frame = 0; frame < 500; frame++)
        {
            game.RunFrames();
            moving += animator.GetBool("isMoving") ? 1 : 0;
        }
        Assert.Equal(350, moving, 5f);
    }

    /// <summary>Returns the distance that the body moves in one cycle if the lowest foot does not slide.</summary>
    private static float Measure(Rig rig, Gait gait)
    {
        const int Steps = 96;
        var pose = new Pose();
        Matrix4x4[] now = new Matrix4x4[rig.Parts.Length], next = new Matrix4x4[rig.Parts.Length];
        float way = 0;
        for (int step = 0; step < Steps; step++)
        {
            Place(step + 1, next);
            Place(step, now);
            (float lowest, float back) = (float.MaxValue, 0);
            for (int part = 0; part < now.Length; part++)
            {
                foreach (Vector3 corner in rig.Parts[part].Shape.Hull)
                {
                    Vector3 from = Vector3.Transform(corner, now[part]), to = Vector3.Transform(corner, next[part]);
                    if (from.Y < lowest && to.Z < from.Z && pose.Size[part] > 0)
                        (lowest, back) = (from.Y, from.Z - to.Z);
                }
            }
            way += back;
        }
        return way;

        void Place(int step, Matrix4x4[] matrices)
        {
            pose.Reset();
            gait.Move(pose, step * MathF.Tau / Steps, 0.5f);
            rig.Place(pose, Matrix4x4.Identity, matrices);
        }
    }

    private static Creature Find(string name) => (Creature)Entries.Single(entry => entry.Name == name).GetValue(null)!;
}
