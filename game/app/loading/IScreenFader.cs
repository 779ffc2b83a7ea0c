namespace Orvane.Core;

/// <summary>Fades a screen in and out.</summary>
public interface IScreenFader
{
    void Initialize();

    Tween Show();

    Tween Hide();
}
