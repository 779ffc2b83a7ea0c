/// <summary>Breaks things of the scene into fragments, which fall, lie for a moment and are used again.</summary>
public sealed class FragmentPool : SceneSingleton<FragmentPool>
{
    private const int FragmentsOfOne = 8;

    /// <summary>Carries a <see cref="FragmentLogic"/>.</summary>
    public required Template Fragment { get; init; }

    /// <summary>It is gone, and the fragments fill the room that its collider took.</summary>
    public void Crack(SceneObject thing)
    {
        Bounds room = thing.Get<Collider>()!.Bounds;
        thing.SetActive(false);
        for (int i = 0; i < FragmentsOfOne; i++)
        {
            var corner = new Vector3((i & 1) - 0.5f, (i >> 1 & 1) - 0.5f, (i >> 2) - 0.5f);
            ObjectPools.WithInit(Fragment).WithParent(Object).WithPosition(room.Center + (corner * room.Extents)).WithLocalScale(room.Extents).GetOrCreate();
        }
    }

    public void DeactivateFragments()
    {
        foreach (FragmentLogic fragment in Object.AllInChildren<FragmentLogic>())
            ObjectPools.Return(fragment);
    }
}
