/// <summary>A zone of a planet. It holds an enemy base, which becomes the player's outpost, or a boss.</summary>
/// <remarks>What changes lives in the save; everything here is read from it anew at each call.</remarks>
public sealed class MapZoneData
{
    private readonly EnemyBaseData? _base;
    private readonly EnemyData? _boss;

    public enum Types
    {
        Base = 0,
        Boss = 1,
    }

    /// <summary>Where a boss may appear: flags of the three spawn boxes.</summary>
    [Flags]
    public enum AllowedSpawnLocations
    {
        Top = 2,
        Mid = 4,
        Bot = 8,
    }

    /// <summary>Key in the save.</summary>
    public required string Guid { get; init; }

    public Types Type { get; init; }

    /// <summary>The wave at which a battle here is played.</summary>
    public int RequiredWave { get; init; }

    /// <summary>All of these must be completed before this one opens.</summary>
    public IReadOnlyList<MapZoneData> LockedBy { get; init; } = [];

    /// <summary>Inverse of <see cref="LockedBy"/>, set by the planet.</summary>
    public IReadOnlyList<MapZoneData> LockedZones { get; internal set; } = [];

    /// <summary>Null in a boss zone.</summary>
    public EnemyBaseData? Base
    {
        get => Type == Types.Base ? _base : null;
        init => _base = value;
    }

    /// <summary>Maximum health of the enemy base.</summary>
    public float BaseHp { get; init; } = 1000;

    /// <summary>Seconds between two enemies that the enemy base sends.</summary>
    public RangedFloat SpawnRate { get; init; } = (10, 25);

    /// <summary>Kinds of enemies that the enemy base sends.</summary>
    public IReadOnlyList<EnemyData> Enemies { get; init; } = [];

    /// <summary>Null in a base zone.</summary>
    public EnemyData? Boss
    {
        get => Type == Types.Boss ? _boss : null;
        init => _boss = value;
    }

    public AllowedSpawnLocations BossSpawnLocations { get; init; } = AllowedSpawnLocations.Mid;

    /// <summary>Set by the planet.</summary>
    public PlanetData? Planet { get; internal set; }

    /// <summary>Gold per hour of an outpost at wave 0.</summary>
    public int EarnGPHBase { get; init; } = 100;

    /// <summary>Gold per hour that each required wave adds.</summary>
    public int EarnGPHGrowth { get; init; } = 10;

    /// <summary>Hours of production that an outpost can store.</summary>
    public int GoldCapacityHours { get; init; } = 3;

    public string DescriptionForBase { get; init; } = "Destroy the enemy base and build an outpost that generates gold.";

    public string DescriptionForCapturedBase { get; init; } = "Produces gold every hour. Can be collected once the storage is full";

    public string BossDescription { get; init; } = "Boss protect nearby enemy bases.";

    public string Description => Type == Types.Boss ? BossDescription : IsCompleted ? DescriptionForCapturedBase : DescriptionForBase;

    /// <summary>State in the save.</summary>
    public Zone InvZone => ProgressManager.Instance.StorageContainer.GameProgress.Planets[Planet!.Guid][Guid];

    public bool IsCompleted => InvZone.IsCompleted.Value;

    public bool IsUnlocked => LockedBy.All(zone => zone.IsCompleted);

    public float EarnGoldPerHour => Type == Types.Boss ? 0 : EarnGPHBase + (RequiredWave * EarnGPHGrowth);

    public int GoldCapacity => (int)MathF.Round(GoldCapacityHours * EarnGoldPerHour);

    /// <summary>Gold waiting in the outpost, by the device's clock.</summary>
    public int GoldInBase
    {
        get
        {
            if (Type == Types.Boss || !IsCompleted)
                return 0;
            float goldPerSecond = EarnGoldPerHour / 60 / 60;
            double seconds = (Game.Current.Clock.LocalDate - InvZone.LastSeen.Value).TotalSeconds;
            return (int)Math.Clamp(Math.Floor((decimal)seconds * (decimal)goldPerSecond), 0, GoldCapacity);
        }
    }

    public bool IsGoldStorageFull => GoldCapacity >= 1 && GoldInBase == GoldCapacity;

    /// <summary>False if the boss zone names an ordinary enemy.</summary>
    public bool IsBossEnemy => Boss is not { IsBoss: false };

    /// <param name="scaler">2 pays twice the gold.</param>
    public int CalculateGoldToCollect(float scaler) => (int)MathF.Round(GoldInBase * scaler);

    /// <summary>Empties a full storage into the wallet. Does nothing while it is not full.</summary>
    /// <inheritdoc cref="CalculateGoldToCollect"/>
    public void Collect(float scaler)
    {
        int amount = IsGoldStorageFull ? CalculateGoldToCollect(scaler) : 0;
        if (amount < 1)
            return;
        InvZone.LastSeen.Value = Game.Current.Clock.LocalDate;
        ProgressManager.Instance.StorageContainer.Wallet[CurrencyType.Gold].Amount.Value += amount;
    }
}
