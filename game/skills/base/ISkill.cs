public interface ISkill
{
    bool IsActive { get; }

    /// <summary>Raises the damage of this one cast.</summary>
    ExtraValuesCollection DamageScaler { get; }
}
