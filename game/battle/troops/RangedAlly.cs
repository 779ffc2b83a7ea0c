/// <summary>Troop with a gun, which it drops at death.</summary>
public sealed class RangedAlly : Ally
{
    public SceneObject? weapon { get; set; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Health.Killed += _ => weapon?.SetActive(false);
    }
}
