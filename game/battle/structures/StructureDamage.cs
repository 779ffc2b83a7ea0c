/// <summary>Shows smoke and fire on a building, the more the less is left of it.</summary>
public sealed class StructureDamage : Component
{
    public required IReadOnlyList<SceneObject> damageEffects { get; init; }

    /// <summary>Percent of health, one for each effect.</summary>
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
