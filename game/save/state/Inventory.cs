/*
 * Builds a branch for each kind of item that the player can own and fetches it again by key.
 * Weapons, Skills and Troops bring their own slots, while the slot for a main gun belongs to
 * MainBase and refers to the items in MainGuns. The letters are save keys, so a changed letter no
 * longer matches stored data.
 */
namespace Orvane.Duskmere.Storages;

/// <summary>Everything that the player owns except money. Each array of keys holds the ids of one kind of item.</summary>
public sealed class Inventory : PropertiesContainer
{
    /// <summary>
    /// The arrays share one type, so two swapped arguments would compile and create items with the
    /// wrong ids. Mind that mainGunKeys comes second here but is used later than the skills and
    /// buildings.
    /// </summary>
    public Inventory(string key, string debugKey, string[] weaponKeys, string[] mainGunKeys, string[] skillsKeys, string[] buildingsKeys,
        string[] baseExtensionsKeys, string[] passiveSkillsKeys, string[] troopsKeys) : base(key, debugKey)
    {
        Add(new Mines("M", nameof(Mines)));
        Add(new WeaponContainer("W", nameof(Weapons), weaponKeys));
        Add(new SkillContainer("S", nameof(Skills), skillsKeys));
        Add(new BuildingContainer("B", nameof(Buildings), buildingsKeys));
        // Must come before MainBase, whose slot looks up its gun in this same instance.
        MainGunContainer mainGuns = Add(new MainGunContainer("G", nameof(MainGuns), mainGunKeys));
        Add(new MainBase("C", nameof(MainBase), mainGuns));
        Add(new BaseExtensionContainer("E", nameof(BaseExtensions), baseExtensionsKeys));
        Add(new PassiveSkillContainer("P", nameof(PassiveSkills), passiveSkillsKeys));
        Add(new TroopsContainer("T", nameof(Troops), troopsKeys));
    }

    public Mines Mines => GetProperty<Mines>("M");
    public WeaponContainer Weapons => GetProperty<WeaponContainer>("W");
    public SkillContainer Skills => GetProperty<SkillContainer>("S");
    public BuildingContainer Buildings => GetProperty<BuildingContainer>("B");
    public MainGunContainer MainGuns => GetProperty<MainGunContainer>("G");
    public MainBase MainBase => GetProperty<MainBase>("C");
    public BaseExtensionContainer BaseExtensions => GetProperty<BaseExtensionContainer>("E");
    public PassiveSkillContainer PassiveSkills => GetProperty<PassiveSkillContainer>("P");
    public TroopsContainer Troops => GetProperty<TroopsContainer>("T");
}
