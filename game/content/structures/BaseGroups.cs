/// <summary>The player's base in battle and town: main building, turret slots and extension slots. Its back faces the corner of the screen.</summary>
public static class BaseGroups
{
    /// <summary>Position relative to the upper right corner of the visible ground.</summary>
    public static readonly Vector3 OffsetFromCorner = new(-20, 0, -22);

    /// <summary>Height of the clickable area, low enough for clicks on the extension behind the building.</summary>
    private const float MainBuildingHeight = 14;

    private static readonly Vector3[] s_slots = [new(-14.5f, 0, -3.9f), new(-9, 0, -12), new(0, 0, -15), new(9, 0, -12), new(14.5f, 0, -3.9f)];
    private static readonly Vector3[] s_extensions = [new(-12.2f, 0, 4.4f), new(0, 0, 12.8f), new(12.2f, 0, 4.4f)];

    /// <summary>Base for battles, with a main building that has no model and no gun yet.</summary>
    public static Template Battle => Template.Of("base/battle", o => Build(o, MainBuildings.Build, BuildSlot));

    /// <summary>Base for the very first battle, where the main building lands with the first gun.</summary>
    public static Template Landing => Template.Of("base/landing", o => Build(o, MainBuildings.BuildLanding, BuildSlot));

    /// <summary>Base for the town, where the player buys and previews turrets.</summary>
    public static Template Town => Template.Of("base/town", o =>
    {
        Build(o, MainBuildings.Build, BuildTownSlot);
        o.GetInChildren<MainBuilding>()!.Object.Get<CapsuleCollider>()!.Height = MainBuildingHeight;
        foreach (BaseExtensionSlot slot in o.AllInChildren<BaseExtensionSlot>())
            SlotBadges.Extension.Instantiate(slot.Object);
        BaseCamp.Camp.Instantiate(o).Transform.LocalRotation = Rotations.FromAngles(0, -PlayerBase.Yaw, 0);
    });

    public static Template Slot => Template.Of("base/turret-slot", BuildSlot);

    private static void Build(SceneObject o, Action<SceneObject> mainBuilding, Action<SceneObject> slot)
    {
        o.AddChild("Main building", mainBuilding);
        for (int i = 0; i < s_slots.Length; i++)
            o.AddChild($"Turret slot {i}", slot).Transform.LocalPosition = s_slots[i];
        for (int i = 0; i < s_extensions.Length; i++)
        {
            Vector3 position = s_extensions[i];
            float cableYaw = float.RadiansToDegrees(MathF.Atan2(-position.X, -position.Z));
            o.AddChild($"Extension {i}", child => ExtensionSlots.Build(child, cableYaw)).Transform.LocalPosition = position;
        }
        o.Add(new StaticMeshes { Things = new Landscape(1).Ring(BaseModels.Conduit, 0, [.. s_slots.Select(slot => float.RadiansToDegrees(MathF.Atan2(slot.X, slot.Z)))]).Things });
        o.Add(new Pavement { Radius = 11, Places = [.. s_slots.Select(slot => (slot, 4.3f)), .. s_extensions.Select(position => (position, 4f))] });
        BattleScenery.Base.Instantiate(o).Transform.LocalRotation = Rotations.FromAngles(0, -PlayerBase.Yaw, 0);
    }

    private static void BuildSlot(SceneObject o)
    {
        BuildPad(o);
        TurretSlot slot = o.Add(new TurretSlot
        {
            selectedParticle = SlotEffects.Selected.Instantiate(o).Get<SlotRing>()!,
            repairParticle = o.Attach(SlotEffects.Repair),
            rampageParticle = o.Attach(SlotEffects.Rampage),
            damageIncreaseParticle = o.Attach(SlotEffects.DamageIncrease),
            cdEffect = SlotEffects.Cooldown.Instantiate(o).Get<CooldownEffect>()!,
            turretDestroyed = BattleSounds.TurretDestroyed,
        });
        o.Add(new SlotHighlight { Slot = slot });
    }

    private static void BuildTownSlot(SceneObject o)
    {
        BuildPad(o);
        o.Add(new TutorialTarget("Tutorial-WeaponMenuSlot"));
        o.Add(new MenuTurretSlot
        {
            selectedParticle = SlotEffects.Selected.Instantiate(o).Get<SlotRing>()!,
            repairParticle = o.Attach(SlotEffects.Repair),
            rampageParticle = o.Attach(SlotEffects.Rampage),
            damageIncreaseParticle = o.Attach(SlotEffects.DamageIncrease),
            cdEffect = SlotEffects.Cooldown.Instantiate(o).Get<CooldownEffect>()!,
            turretDestroyed = BattleSounds.TurretDestroyed,
            emptySlotSelected = SelectionSounds.EmptySlot,
            occupiedSlotSelected = SelectionSounds.Turret,
            levelParticle = o.Attach(LevelUps.TurretLeveled),
            upgradeParticle = o.Attach(LevelUps.TurretUpgraded),
            purchaseParticle = o.Attach(SlotEffects.Purchased),
            equipParticle = o.Attach(SlotEffects.Equipped),
            resetParticle = o.Attach(SlotEffects.Repair),
        });
        SlotBadges.Turret.Instantiate(o);
    }

    private static void BuildPad(SceneObject o)
    {
        o.Add(new MeshModel { Mesh = BaseModels.Pad });
        o.Add(new BoxCollider { Size = new Vector3(6), Center = new Vector3(0, 3, 0), IsTrigger = true });
    }
}
