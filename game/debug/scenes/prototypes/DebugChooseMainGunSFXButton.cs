/// <summary>Changes the sound of the main gun.</summary>
public sealed class DebugChooseMainGunSFXButton : DebugChooseSFXButton
{
    protected override int Choice
    {
        get => Settings.GetChosenMainGunSFXID();
        set => Settings.SetChosenMainGunSFX(value);
    }

    protected override int Count => Settings.GetMainGunSFXCount();
    protected override string Caption => "Minigun";

    protected override void SetSFX() => MainGun.Instance!.shootSFX = Settings.GetChosenMainGunSFX();
}
