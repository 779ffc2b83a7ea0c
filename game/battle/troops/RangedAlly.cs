/// <summary>A troop that carries a gun, and loses it when it dies.</summary>
public sealed class RangedAlly : Ally
{
    public SceneObject? weapon { get; set; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Health.Killed += _ => weapon?.SetActive(false);
    }
}
