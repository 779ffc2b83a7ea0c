/// <summary>Explosion that damages only a few targets per physics step, so that no frame takes long.</summary>
internal interface IBlast
{
    /// <summary>Damages the next targets.</summary>
    /// <returns>False when no targets are left.</returns>
    bool Continue();
}
