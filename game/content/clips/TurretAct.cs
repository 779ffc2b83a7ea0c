/// <summary>A turret fires at a horde.</summary>
public static class TurretAct
{
    private const float RapidDelay = 0.3f;
    private const float MaxDelay = 1.2f;        // slow turrets would only fire three times

    public static IEnumerator<Wait> Play(ClipStage stage, ShopWeapon item)
    {
        stage.Look(ClipStage.At(0.5f, 1, 2.4f), pitch: 19, yaw: -46, halfHeight: 8.6f);
        Gun gun = stage.AddTurret(item.ShopData.PrefabsReferences[0], ClipStage.At(9.5f, 1), MaxDelay);
        stage.AddHorde(-8, 0, hits: gun.baseShootDelay < RapidDelay ? 3 : 1);
        yield break;
    }
}
