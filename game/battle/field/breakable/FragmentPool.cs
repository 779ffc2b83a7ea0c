/// <summary>Replaces objects by pooled fragments.</summary>
public sealed class FragmentPool : SceneSingleton<FragmentPool>
{
    private const int FragmentsPerObject = 8;

    /// <summary>Must have a <see cref="FragmentLogic"/>.</summary>
    public required Template Fragment { get; init; }

    /// <summary>Hides the object and fills the bounds of its collider with fragments.</summary>
    public void Crack(SceneObject thing)
    {
        Bounds bounds = thing.Get<Collider>()!.Bounds;
        thing.SetActive(false);
        for (int i = 0; i < FragmentsPerObject; i++)
        {
            var corner = new Vector3((i & 1) - 0.5f, (i >> 1 & 1) - 0.5f, (i >> 2) - 0.5f);
            ObjectPools.WithInit(Fragment).WithParent(Object).WithPosition(bounds.Center + (corner * bounds.Extents)).WithLocalScale(bounds.Extents).GetOrCreate();
        }
    }

    public void DeactivateFragments()
    {
        foreach (FragmentLogic fragment in Object.AllInChildren<FragmentLogic>())
            ObjectPools.Return(fragment);
    }
}
