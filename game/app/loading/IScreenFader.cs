namespace Orvane.Core;

/// <summary>How a covering screen comes and goes.</summary>
public interface IScreenFader
{
    void Initialize();

    Tween Show();

    Tween Hide();
}
