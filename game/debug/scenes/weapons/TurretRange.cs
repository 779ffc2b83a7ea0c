/// <summary>Battlefield for testing turrets in scenes, tests and benchmarks.</summary>
public static class TurretRange
{
    private const float Endless = 1e5f, Apart = 4;

    /// <summary>All turrets, grouped by family.</summary>
    public static IEnumerable<ShopWeapon> AllForms => ProgressManager.Weapons.SelectMany(weapon => FormsOf(weapon.Id));

    /// <summary>Returns all active objects of the scene, without pooled objects and the parents of pools, explosions and timers.</summary>
    public static IEnumerable<SceneObject> ActiveRoots => Game.Current.Scenes.Active.Roots.Where(root => root.IsActive && !root.IsBeingDestroyed
        && (root.GetInChildren<Visual>() is not null || root.GetInChildren<Graphic>() is not null || root.GetInChildren<Projectile>() is not null));

    public static ShopWeapon[] FormsOf(int family)
    {
        ShopWeapon weapon = ProgressManager.Instance.GetWeapon(family)!;
        return [weapon, .. weapon.Upgrades];
    }

    public static ShopWeapon Form(string name) => AllForms.Single(form => form.ItemName == name);

    /// <summary>Creates an empty battlefield with the player's input.</summary>
    public static void Build(Scene scene)
    {
        Battlefield.Build(scene);
        scene.Add("Input", BattleControls.BuildInput);
        scene.Add("Controls", BattleControls.Build);
    }

    /// <summary>Buys the turret if necessary, and creates it in a slot that can be clicked. It faces -x.</summary>
    public static Gun AddTurret(ShopWeapon form, Vector3 position)
    {
        ProgressManager.Instance.UnlockWeapon(form.Id);
        TurretSlot slot = BaseGroups.Slot.Instantiate(position, Quaternion.Identity).Get<TurretSlot>()!;
        slot.SetUpSelectionOnClick();
        slot.SetTurret(form.ShopData.PrefabsReferences[0]);
        Gun gun = slot.GunInSlot()!;
        gun.turret.Transform.LookAlong(-Vector3.UnitX);
        return gun;
    }

    /// <summary>Creates an enemy that stands still and cannot die.</summary>
    public static Enemy AddDummy(Vector3 position, Template? kind = null)
    {
        Enemy enemy = (kind ?? Zombies.Walker).Instantiate(position, Rotations.FromAngles(0, 90, 0)).Get<Enemy>()!;
        enemy.MoveSpeedScaler["dummy"] = 0;
        UnitStats stats = enemy.Object.Get<UnitStats>()!;
        stats.P_MaxHealth = stats.P_CurrentHealth = Endless;
        stats.minMoveSpeed = stats.maxMoveSpeed = 0;        // Otherwise shots in an arc would lead the target.
        return enemy;
    }

    /// <summary>Creates dummies in rows towards -x. The first one is in the middle of the first row.</summary>
    public static Enemy[] AddCrowd(Vector3 front, int rows, int abreast) =>
    [
        .. from row in Enumerable.Range(0, rows)
           from file in Enumerable.Range(0, abreast)
           let side = (file + 1) / 2 * (file % 2 == 0 ? 1 : -1)
           select AddDummy(front + (new Vector3(-row - (Math.Abs(side) * 0.25f), 0, side) * Apart)),
    ];

    /// <summary>Returns the health that an enemy has lost.</summary>
    public static float Lost(this Enemy enemy) => enemy.Stats.MaxHealth - enemy.Stats.Health;

    /// <summary>Returns whether an enemy is stunned or frozen.</summary>
    public static bool IsHeld(this Enemy enemy) => enemy.BehaviourDisabler.IsActive;

    /// <summary>Clicks a turret, and if its skill needs a target, aims and releases.</summary>
    public static void Cast(Gun gun, Vector3 point)
    {
        gun.mySlot!.Press();
        AbilityManager abilities = AbilityManager.Instance!;
        if (abilities.skillGun != gun)
            return;
        gun.TargetChanged(point);
        abilities.GunSkillDone();
        abilities.CurrentHandler = null;
    }
}
