/// <summary>A strike from the air hits a horde.</summary>
public static class StrikeClip
{
    private const float Entry = 0.3f, Damage = 10 * ClipBattlefield.Hit;

    /// <summary>Start of a falling object, relative to its target.</summary>
    private static readonly Vector3 s_sky = new(-45, 70, 40);

    private static readonly Vector3 s_middle = ClipBattlefield.At(-2, 0);
    private static readonly Vector3[] s_scattered = [.. Enumerable.Range(0, 16).Select(i => ClipBattlefield.At(6 - (i * 5 % 17), (i * 4 % 9) - 4))];

    public static IEnumerator<Wait> Play(ClipBattlefield field, ShopSkill item)
    {
        Skill skill = item.ShopData.PrefabsReferences[0].Sample.Get<Skill>()!;
        field.Look(ClipBattlefield.At(-1, 0, 5), pitch: 20, yaw: -22, halfHeight: 11.5f);
        field.AddHorde(5, 0, rows: 9);
        yield return Wait.Seconds(Entry);
        IEnumerable<Wait> strike = skill switch
        {
            PlaneSkill plane => Fly(field, plane.PlanePrefab).Concat(Fly(field, plane.PlanePrefab)),
            Skill_MassiveRocketStrike storm => Fall(storm.MeteorPrefab, s_scattered, delay: 0.3f, isMarked: false),
            Skill_Meteor meteor => Fall(meteor.MeteorPrefab, [s_middle, s_middle], delay: 2.8f),
            Skill_ProjectileStrike rocket => Fall(rocket.ProjectilePrefab, s_scattered[..3], delay: 1.4f),
            _ => throw new ArgumentException($"{item.ItemName} is no strike."),
        };
        foreach (Wait wait in strike)
            yield return wait;
    }

    /// <summary>A plane crosses the picture above the horde and drops its load.</summary>
    private static IEnumerable<Wait> Fly(ClipBattlefield field, Template template)
    {
        const float Height = 13, Speed = 42, From = 42, To = -60, FirstDrop = 14, LastDrop = -10, Distance = 6;
        StrikePlane plane = template.Instantiate(ClipBattlefield.At(From, 0, Height), Rotations.FromAngles(0, -90, 0), field.Object).Get<StrikePlane>()!;
        plane.damage = Damage;
        (plane as Napalm)?.duration = 5;
        plane.flyingSFX?.Play();
        float next = FirstDrop;
        for (float x = From; x > To; x -= Speed * Game.Current.Clock.Delta)
        {
            plane.Transform.Position = ClipBattlefield.At(x, 0, Height);
            if (x < next && x > LastDrop)
            {
                plane.Drop();
                next = plane is BigBomb ? To : next - Distance;
            }
            yield return Wait.NextFrame;
        }
    }

    /// <summary>Meteors or rockets hit the horde one after another.</summary>
    private static IEnumerable<Wait> Fall(Template template, Vector3[] targets, float delay, bool isMarked = true)
    {
        foreach (Vector3 target in targets)
        {
            SceneObject shot = template.Instantiate(target + s_sky, Quaternion.Identity);
            if (shot.Get<Meteor>() is { } meteor)
            {
                meteor.SpawnPointer = isMarked;
                meteor.Init(target, Damage);
            }
            else
            {
                Projectile rocket = shot.Get<Projectile>()!;
                rocket.Damage = Damage;
                rocket.Shoot(-s_sky.Normalized() * rocket.MoveSpeed);
            }
            yield return Wait.Seconds(delay);
        }
    }
}
