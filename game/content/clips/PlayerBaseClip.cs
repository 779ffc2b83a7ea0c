/// <summary>A base fights, with the item in it or with the item's effect on the turrets.</summary>
public static class PlayerBaseClip
{
    private const float EffectTime = 0.9f, EffectLength = 10;

    private static readonly Vector3
        s_building = ClipBattlefield.At(6, 10), s_extension = ClipBattlefield.At(2, -0.5f);

    private static readonly Vector3[] s_turrets = [ClipBattlefield.At(-5.5f, 4), ClipBattlefield.At(9.5f, 1), s_extension];

    public static IEnumerator<Wait> Play(ClipBattlefield field, ShopItem item)
    {
        if (item is ShopBaseExtension)
            field.Look(ClipBattlefield.At(0, 0, 2.5f), pitch: 22, yaw: -38, halfHeight: 7.5f);
        else
            field.Look(ClipBattlefield.At(0, 2, 3.5f), pitch: 22, yaw: -38, halfHeight: 10.5f);
        field.AddHorde(-12, 3, hits: item is ShopMainWeapon ? 1 : 6);
        SceneObject building = MainBuildings.Models[2].Instantiate(s_building, Rotations.FromAngles(0, -90, 0), field.Object);
        building.Add(new Structure { structureRadius = 7 }).GodMode(true);
        Template gun = (item as ShopMainWeapon ?? ProgressManager.MainWeapons[0]).ShopData.PrefabsReferences[0];
        var mainGun = (MainGun)field.AddTurret(gun, building.GetInChildren<Marker>()!.Transform.Position);
        field.StartRoutine(Fire(mainGun));
        int count = item switch { ShopMainWeapon => 0, ShopBaseExtension => 2, _ => 3 };
        IReadOnlyList<ShopWeapon> weapons = ProgressManager.Weapons;
        Gun[] turrets = [.. s_turrets.Take(count).Select((position, i) => field.AddTurret(weapons[(item.Id + (i * 5)) % weapons.Count].ShopData.PrefabsReferences[0], position))];
        if (item is ShopBaseExtension)
        {
            SceneObject module = ClipProps.Make(item.ShopData.PrefabsReferences[0], field, s_extension, yaw: -130);
            TownEffects.Boost.Instantiate(module);
        }
        yield return Wait.Seconds(EffectTime);
        if (item is ShopSkill skill)
            Cast(skill, turrets);
    }

    /// <summary>Fires the main gun as a player would: at the closest enemy.</summary>
    private static IEnumerator<Wait> Fire(MainGun gun)
    {
        while (true)
        {
            yield return Wait.NextFrame;
            if (EnemyManager.Instance!.ClosestEnemy(gun.Position, float.MaxValue) is { } enemy)
                gun.ShootManual(enemy.Position);
            else
                gun.ShootReleased();
        }
    }

    private static void Cast(ShopSkill item, Gun[] turrets)
    {
        Template template = item.ShopData.PrefabsReferences[0];
        switch (template.Sample.Get<Skill>())
        {
            case Skill_Rampage:
                AssetManager.Instance.RampageSFX().Play();
                Show(SlotEffects.Rampage, turret => turret.OnRampage(EffectLength));
                break;
            case Skill_DamageIncrease:
                AssetManager.Instance.DamageIncreaseSFX().Play();
                Show(SlotEffects.DamageIncrease, turret => turret.OnDamageIncrease(200, EffectLength));
                break;
            case Skill_Repair:
                AssetManager.Instance.RepairSFX().Play();
                Show(SlotEffects.Repair, _ => { });
                break;
            case Skill_FullBaseShield:
                Skill dome = template.Instantiate().Get<Skill>()!;
                dome.SetUpUpgrades(item.GetUpgradedProperties(Math.Max(1, item.CurrentLevel)));
                dome.Activate();
                dome.Transform.Position = s_building;       // it looks for the player's own base
                break;
        }

        void Show(Template effect, Action<Gun> apply)
        {
            foreach (Gun turret in turrets)
            {
                effect.Instantiate(turret.Object).Get<Particles>()!.Play();
                apply(turret);
            }
        }
    }
}
