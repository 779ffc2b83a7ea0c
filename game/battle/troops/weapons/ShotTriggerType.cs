/// <summary>When a troop's weapon plays its attack animation.</summary>
public enum ShotTriggerType
{
    PerBurst,
    PerShot,
}
