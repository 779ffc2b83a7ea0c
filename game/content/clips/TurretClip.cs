/// <summary>A turret fires at a horde.</summary>
public static class TurretClip
{
    private const float RapidDelay = 0.3f;
    private const float MaxDelay = 1.2f;        // slow turrets would only fire three times

    public static IEnumerator<Wait> Play(ClipBattlefield field, ShopWeapon item)
    {
        field.Look(ClipBattlefield.At(0.5f, 1, 2.4f), pitch: 19, yaw: -46, halfHeight: 8.6f);
        Gun gun = field.AddTurret(item.ShopData.PrefabsReferences[0], ClipBattlefield.At(9.5f, 1), MaxDelay);
        field.AddHorde(-8, 0, hits: gun.baseShootDelay < RapidDelay ? 3 : 1);
        yield break;
    }
}
