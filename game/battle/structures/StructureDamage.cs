/// <summary>Shows more smoke and fire the less health a building has.</summary>
public sealed class StructureDamage : Component
{
    public required IReadOnlyList<SceneObject> damageEffects { get; init; }

    /// <summary>Health in percent below which each effect is shown.</summary>
    public required IReadOnlyList<float> thresholds { get; init; }

    public void UpdateDamage(float percent)
    {
        for (int i = 0; i < damageEffects.Count; i++)
            damageEffects[i].SetActive(percent <= thresholds[i]);
    }

    protected override void OnFirstFrame()
    {
        foreach (SceneObject effect in damageEffects)
            effect.SetActive(false);
    }
}
