/// <summary>A blast hurts only a few in each frame, so that no frame takes long.</summary>
internal interface IBlast
{
    /// <summary>Hurts the next ones.</summary>
    /// <returns>False once nobody is left.</returns>
    bool Continue();
}
