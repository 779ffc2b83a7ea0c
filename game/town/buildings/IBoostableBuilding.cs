/// <summary>Building of the town with a boost that runs for a limited time.</summary>
public interface IBoostableBuilding
{
    /// <summary>Raised when a boost starts or has ended, and when a building without a boost appears.</summary>
    event Action<IBoostableBuilding>? BoostActivationChanged;

    bool IsBoostActive { get; }
}
