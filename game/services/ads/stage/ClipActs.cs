using Orvane.Duskmere.Skills.Base;
using ShotFactory = Orvane.Duskmere.Gameplay.ProjectileFactory;

/// <summary>What happens on the stage of a clip, for each kind of item.</summary>
public static class ClipActs
{
    private const float Entry = 0.4f;           // seconds before the first shot
    private const float MaxDelay = 1.2f;        // seconds between two shots of a slow turret, or it would only fire three times
    private const float PreviewLength = 1.5f, FlightTime = 0.35f, TouchdownTime = 0.6f;

    /// <summary>Returns whether there is a scene for an item. The others, such as passive skills, have nothing to show.</summary>
    public static bool IsFor(ShopItem item) => item is ShopWeapon or ShopTroops or ShopBuilding
        || (item is ShopSkill && item.ShopData.PrefabsReferences[0].Sample.Get<Skill>() is StrikeSkill);

    public static IEnumerator<Wait> Of(ShopItem item, ClipStage stage) => item switch
    {
        ShopWeapon => Turret(stage, item.ShopData.PrefabsReferences[0]),
        ShopTroops squad => Squad(stage, item.ShopData.PrefabsReferences[0], ShopTroops.GetSquadSize(squad.ComputeUpgrades(Math.Max(1, squad.CurrentLevel)))),
        ShopBuilding => Building(stage, item.ShopData.PrefabsReferences[^1]),
        _ => Strike(stage, (StrikeSkill)item.ShopData.PrefabsReferences[0].Sample.Get<Skill>()!),
    };

    /// <summary>A turret fires its real shots, as in the town.</summary>
    private static IEnumerator<Wait> Turret(ClipStage stage, Template template)
    {
        stage.Look(ClipStage.At(0.5f, 1, 2.4f), pitch: 19, yaw: -46, halfHeight: 8.6f);
        stage.AddHorde(-10, 0, 18);
        Gun gun = template.Instantiate(ClipStage.At(9.5f, 1), Quaternion.Identity, stage.Object).Get<Gun>()!;
        gun.SetShopWeapon();
        gun.turret.Transform.LookAlong(-Vector3.UnitX);
        float delay = MathF.Min(gun.baseShootDelay, MaxDelay);
        stage.Horde.ForEach(monster => monster.HitsLeft = delay < 0.3f ? 3 : 1);
        yield return Wait.Seconds(Entry);
        StructureManager.Instance?.RemoveStructure(gun);        // or the enemies of a battle would find it
        while (stage.FirstStanding is { } target)
        {
            while (!gun.IsLookingAtPos(target.Position))
            {
                gun.LookAtPos(target.Position);
                yield return Wait.NextFrame;
            }
            gun.PreviewShot(target);                            // for 1.5 s, in which it also fires
            for (float time = 0; time < PreviewLength; time += delay)
            {
                if (time > 0)
                    gun.Fire(target.Position.WithY(gun.firePoints[0].Transform.Position.Y));
                stage.StartRoutine(Suffer(stage, gun, target));
                yield return Wait.Seconds(delay);
            }
        }
    }

    /// <summary>Hurts the target of a weapon that only finds the enemies of a battle.</summary>
    private static IEnumerator<Wait> Suffer(ClipStage stage, Gun gun, ClipMonster target)
    {
        yield return Wait.Seconds(gun is Mortar1 ? 1.3f : FlightTime);
        if (target.HasFallen || !target.Exists())
            yield break;
        if (gun is FlameThrower1 or PoisonGun)
        {
            foreach (ClipMonster near in stage.Horde.Where(near => Vector3.Distance(near.Position, target.Position) < 6))
                (gun is PoisonGun ? near.Poison : (Action<float, float>)near.Burn)(2, 1);
        }
        else
        {
            stage.Blast(target.Position, gun.baseShootDelay < 1 ? 1 : 5);
        }
    }

    private static IEnumerator<Wait> Strike(ClipStage stage, StrikeSkill skill)
    {
        stage.Look(ClipStage.At(-1, 0, 5), pitch: 20, yaw: -22, halfHeight: 11.5f);
        stage.AddHorde(5, 0, skill is Skill_NapalmDrop ? 27 : 21);      // the last ones walk into the fire
        yield return Wait.Seconds(Entry);
        switch (skill)
        {
            case PlaneSkill plane:
                foreach (Wait wait in Fly(stage, plane.PlanePrefab))
                    yield return wait;
                break;
            case Skill_Meteor meteors:
                int count = skill is Skill_MassiveRocketStrike ? 9 : 1;
                for (int i = 0; i < count; i++)
                {
                    Vector3 target = count == 1 ? ClipStage.At(-2, 0) : ClipStage.At(6 - (i * 5 % 17), (i * 4 % 9) - 4);
                    Meteor meteor = meteors.MeteorPrefab.Instantiate(target + new Vector3(-45, 70, 40), Quaternion.Identity).Get<Meteor>()!;
                    meteor.SpawnPointer = count == 1;
                    meteor.Init(target, 0);
                    stage.StartRoutine(Impact(stage, meteor, target, meteor.radius * 0.7f));
                    yield return Wait.Seconds(0.3f);
                }
                break;
            case Skill_ProjectileStrike rocket:
                for (int i = 0; i < 3; i++)
                {
                    Vector3 target = ClipStage.At(2 - (i * 6), (i % 2 * 5) - 2);
                    Projectile shot = rocket.ProjectilePrefab.Instantiate(target + new Vector3(-45, 70, 40), Quaternion.Identity).Get<Projectile>()!;
                    shot.Shoot((target - shot.Transform.Position).Normalized() * shot.MoveSpeed);
                    stage.StartRoutine(Impact(stage, shot, target, shot.explosionRadius * 0.7f));
                    yield return Wait.Seconds(1.4f);
                }
                break;
        }
    }

    /// <summary>A plane crosses the picture above the horde and drops its load.</summary>
    private static IEnumerable<Wait> Fly(ClipStage stage, Template template)
    {
        const float Height = 13, Speed = 42, Ahead = 6, From = 42, To = -60;
        SceneObject plane = template.Instantiate(ClipStage.At(From, 0, Height), Rotations.FromAngles(0, -90, 0), stage.Object);
        StrikePlane load = plane.Get<StrikePlane>()!;
        load.flyingSFX?.Play();
        float next = 10;
        for (float x = From; x > To; x -= Speed * Game.Current.Clock.Delta)
        {
            plane.Transform.Position = ClipStage.At(x, 0, Height);
            if (x < next && x > -14)
            {
                next = x - (load is BigBomb ? 100 : 6);
                Drop(stage, load, plane.Transform, Ahead);
            }
            yield return Wait.NextFrame;
        }
    }

    private static void Drop(ClipStage stage, StrikePlane plane, Transform from, float ahead)
    {
        Template load = plane switch
        {
            Bombardment bomber => bomber.BombPrefab,
            Napalm bomber => bomber.BombPrefab,
            BigBomb bomber => bomber.BombPrefab,
            Minebardment bomber => bomber.MinePrefab,
            _ => throw new ArgumentException($"Unknown plane: {plane}."),
        };
        SceneObject bomb = load.Instantiate(from.Position - new Vector3(0, 1.5f, 0), from.Rotation);
        bomb.Get<Mine>()?.SetStats(0, 0.5f);
        bomb.Get<NapalmBomb>()?.SetStats(1, 4, ahead);
        bomb.Get<Bomb>()?.SetStats(0, ahead);
        if (bomb.Get<NapalmBomb>() is null)
            stage.StartRoutine(Impact(stage, bomb, from.Position.WithY(GroundPlane.Height) + (from.Forward * ahead), 7));
    }

    /// <summary>Lets the monsters fall when a shot has ended.</summary>
    private static IEnumerator<Wait> Impact(ClipStage stage, EngineObject shot, Vector3 point, float radius)
    {
        while (shot.Exists())
            yield return Wait.NextFrame;
        stage.Blast(point, radius);
    }

    private static IEnumerator<Wait> Squad(ClipStage stage, Template template, int size)
    {
        stage.Look(ClipStage.At(-1, 1, 3), pitch: 18, yaw: -50, halfHeight: 7.8f);
        stage.AddHorde(-13, 0, 21, hits: 3);
        SceneObject[] props = [.. Enumerable.Range(0, size).Select(_ => ClipProps.Make(template))];
        yield return Wait.NextFrame;
        for (int i = 0; i < props.Length; i++)
        {
            Vector3 place = ClipStage.At(13.5f + (i % 2 * 2.5f), (i - ((size - 1) / 2f)) * 3.4f);
            ClipProps.Place(props[i], stage, place, Rotations.FromAngles(0, -90, 0));
            stage.StartRoutine(Advance(stage, props[i], i * 0.13f));
        }
    }

    private static IEnumerator<Wait> Advance(ClipStage stage, SceneObject soldier, float delay)
    {
        const float Run = 1.1f, Speed = 8;
        Animator animator = soldier.Get<Animator>()!;
        animator.SetBool("running", true);
        for (float time = 0; time < Run + delay; time += Game.Current.Clock.Delta)
        {
            soldier.Transform.Position += soldier.Transform.Forward * (Speed * Game.Current.Clock.Delta);
            yield return Wait.NextFrame;
        }
        animator.SetBool("running", false);
        animator.SetBool("aim_mode", true);
        yield return Wait.Seconds(0.3f);
        foreach (Wait wait in ClipProps.WeaponOf(soldier) is MachineGunWeapon gun ? Shoot(stage, soldier, gun) : Burn(stage, soldier, (DamageZoneWeapon)ClipProps.WeaponOf(soldier)!))
            yield return wait;
    }

    private static IEnumerable<Wait> Shoot(ClipStage stage, SceneObject soldier, MachineGunWeapon weapon)
    {
        (SceneObject Muzzle, Particles? Flash)[] barrels = weapon is MultiBarrelMachineGunWeapon several ? [.. several.ShootPoints.Zip(several.ShotVfxes)] : [(weapon.ShootPoint, weapon.ShotVfx)];
        while (stage.FirstStanding is { } target)
        {
            soldier.Transform.LookAlong((target.Position - soldier.Transform.Position).WithY(0));
            for (int shot = 0; shot < weapon.ShotsCountInBurst.Random; shot++)
            {
                int barrel = shot % barrels.Length;
                Transform muzzle = barrels[barrel].Muzzle.Transform;
                soldier.Get<Animator>()!.CrossFade($"attack-{barrel + 1}", 0.05f);
                barrels[barrel].Flash?.Play();
                weapon.ShotSfx?.Play();
                Projectile bullet = ShotFactory.Instance.GetProjectile(weapon.Projectile, muzzle.Position, muzzle.Rotation);
                bullet.Damage = 1;
                bullet.Shoot(muzzle.Forward * bullet.MoveSpeed);
                yield return Wait.Seconds(weapon.BurstRate);
            }
            yield return Wait.Seconds(0.5f);
        }
    }

    private static IEnumerable<Wait> Burn(ClipStage stage, SceneObject soldier, DamageZoneWeapon weapon)
    {
        weapon.Vfx?.Play();
        while (stage.FirstStanding is { } target)
        {
            soldier.Transform.LookAlong((target.Position - soldier.Transform.Position).WithY(0));
            if (Vector3.Distance(target.Position, soldier.Transform.Position) < weapon.AttackRange + 2)
                target.Burn(2, 1);
            yield return Wait.Seconds(0.25f);
        }
        weapon.Vfx?.Stop();
    }

    private static IEnumerator<Wait> Building(ClipStage stage, Template template)
    {
        stage.Look(ClipStage.At(-0.5f, 0, 4.2f), pitch: 20, yaw: -16, halfHeight: 8.2f);
        Vector3 place = ClipStage.At(2, 1);
        SceneObject building = ClipProps.Make(template);
        yield return Wait.NextFrame;
        ClipProps.Place(building, stage, place, Rotations.FromAngles(0, -45, 0));
        building.GetInChildren<Animator>()!.Play(BuildingSpawnFx.Spawn);
        yield return Wait.Seconds(TouchdownTime);
        Landings.TownDust.Instantiate(place, Quaternion.Identity, stage.Object).Get<Particles>()!.Play();
        BuildingSounds.Landed.Play();
        stage.Camera.Object.Get<CameraShake>()!.Shake(0.35f, 0.2f);
        yield return Wait.Seconds(1.6f);
        building.FindDepthFirst("Boost")?.SetActive(true);
        TownEffects.Boost.Instantiate(building);
    }
}
