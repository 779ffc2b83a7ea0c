/// <summary>A building lands in the town and is boosted.</summary>
public static class BuildingClip
{
    private const float TouchdownTime = 0.6f, BoostTime = 1.6f, MinHalfHeight = 8.2f;

    public static IEnumerator<Wait> Play(ClipBattlefield field, ShopBuilding item)
    {
        Vector3 position = ClipBattlefield.At(2, 1);
        SceneObject building = ClipProps.Make(item.ShopData.PrefabsReferences[^1], field, position, yaw: -45);
        float halfHeight = MathF.Max(MinHalfHeight, building.GetLossyBounds().Size.Y * 0.75f);
        field.Look(ClipBattlefield.At(-0.5f, 0, halfHeight / 2), pitch: 20, yaw: -16, halfHeight);
        building.GetInChildren<Animator>()!.Play(BuildingSpawnFx.Spawn);
        yield return Wait.Seconds(TouchdownTime);
        Landings.TownDust.Instantiate(position, Quaternion.Identity, field.Object).Get<Particles>()!.Play();
        BuildingSounds.Landed.Play();
        field.Camera.Object.Get<CameraShake>()!.Shake(0.35f, 0.2f);
        yield return Wait.Seconds(BoostTime);
        building.FindDepthFirst("Boost")?.SetActive(true);
        TownEffects.Boost.Instantiate(building);
    }
}
