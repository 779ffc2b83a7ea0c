public interface ISkill
{
    bool IsActive { get; }

    /// <summary>Multiplies the damage of this cast.</summary>
    ExtraValuesCollection DamageScaler { get; }
}
