/// <summary>Marks the light that defines the direction of the cheap shadows.</summary>
public sealed class MainLight : Component
{
    private static MainLight? s_instance;

    static MainLight() => Statics.ResetWith(() => s_instance = null);

    public static Light? Instance => s_instance?.Object.Get<Light>();

    protected override void OnShown() => s_instance = this;

    protected override void OnHidden()
    {
        if (s_instance == this)
            s_instance = null;
    }
}
