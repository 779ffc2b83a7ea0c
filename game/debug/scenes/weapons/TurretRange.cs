/// <summary>A battlefield to try turrets on: for scenes, tests and benchmarks.</summary>
public static class TurretRange
{
    private const float Endless = 1e5f, Apart = 4;

    /// <summary>Family by family.</summary>
    public static IEnumerable<ShopWeapon> AllForms => ProgressManager.Weapons.SelectMany(weapon => FormsOf(weapon.Id));

    /// <summary>All that is out in the scene; not what waits in a pool, nor the hosts that pools, blasts and timers make for themselves.</summary>
    public static IEnumerable<SceneObject> ActiveRoots => Game.Current.Scenes.Active.Roots.Where(root => root.IsActive && !root.IsBeingDestroyed
        && (root.GetInChildren<Visual>() is not null || root.GetInChildren<Graphic>() is not null || root.GetInChildren<Projectile>() is not null));

    public static ShopWeapon[] FormsOf(int family)
    {
        ShopWeapon weapon = ProgressManager.Instance.GetWeapon(family)!;
        return [weapon, .. weapon.Upgrades];
    }

    public static ShopWeapon Form(string name) => AllForms.Single(form => form.ItemName == name);

    /// <summary>The field with the player's input, and nobody on it.</summary>
    public static void Build(Scene scene)
    {
        Battlefield.Build(scene);
        scene.Add("Input", BattleControls.BuildInput);
        scene.Add("Controls", BattleControls.Build);
    }

    /// <summary>Buys it if need be, and stands it in a slot that answers taps. It looks along -x.</summary>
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

    /// <summary>An enemy that stands still and outlasts any fire.</summary>
    public static Enemy AddDummy(Vector3 position, Template? kind = null)
    {
        Enemy enemy = (kind ?? Zombies.Walker).Instantiate(position, Rotations.FromAngles(0, 90, 0)).Get<Enemy>()!;
        enemy.MoveSpeedScaler["dummy"] = 0;
        UnitStats stats = enemy.Object.Get<UnitStats>()!;
        stats.P_MaxHealth = stats.P_CurrentHealth = Endless;
        stats.minMoveSpeed = stats.maxMoveSpeed = 0;        // or arcs would be aimed ahead of him
        return enemy;
    }

    /// <summary>Dummies in rows, from there towards -x. The one in the middle of the first row is the first.</summary>
    public static Enemy[] AddCrowd(Vector3 front, int rows, int abreast) =>
    [
        .. from row in Enumerable.Range(0, rows)
           from file in Enumerable.Range(0, abreast)
           let side = (file + 1) / 2 * (file % 2 == 0 ? 1 : -1)
           select AddDummy(front + (new Vector3(-row - (Math.Abs(side) * 0.25f), 0, side) * Apart)),
    ];

    /// <summary>The health that it has lost so far.</summary>
    public static float Lost(this Enemy enemy) => enemy.Stats.MaxHealth - enemy.Stats.Health;

    /// <summary>By a shock or by frost.</summary>
    public static bool IsHeld(this Enemy enemy) => enemy.BehaviourDisabler.IsActive;

    /// <summary>Taps it, and if it wants an aim, points and lets go.</summary>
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
