/// <summary>Building of the town with a boost that runs for a limited time.</summary>
public interface IBoostableBuilding
{
    /// <summary>Raised when a boost starts or has ended.</summary>
    event Action<IBoostableBuilding>? BoostActivationChanged;

    bool IsBoostActive { get; }
}
