public interface IProjectileMoveValidator
{
    /// <summary>False: the projectile neither moves nor hits anything in this step.</summary>
    bool CanMove { get; }
}
