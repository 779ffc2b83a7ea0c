partial class SettingsManager
{
    public readonly record struct Resolution(int Width, int Height);
}
