/// <summary>A building lands in the town and is boosted.</summary>
public static class BuildingAct
{
    private const float TouchdownTime = 0.6f, BoostTime = 1.6f;

    public static IEnumerator<Wait> Play(ClipStage stage, ShopBuilding item)
    {
        stage.Look(ClipStage.At(-0.5f, 0, 4.2f), pitch: 20, yaw: -16, halfHeight: 8.2f);
        Vector3 position = ClipStage.At(2, 1);
        SceneObject building = ClipProps.Make(item.ShopData.PrefabsReferences[^1], stage, position, yaw: -45);
        building.GetInChildren<Animator>()!.Play(BuildingSpawnFx.Spawn);
        yield return Wait.Seconds(TouchdownTime);
        Landings.TownDust.Instantiate(position, Quaternion.Identity, stage.Object).Get<Particles>()!.Play();
        BuildingSounds.Landed.Play();
        stage.Camera.Object.Get<CameraShake>()!.Shake(0.35f, 0.2f);
        yield return Wait.Seconds(BoostTime);
        building.FindDepthFirst("Boost")?.SetActive(true);
        TownEffects.Boost.Instantiate(building);
    }
}
