/// <summary>Fragments of broken objects, each with a size of about one unit.</summary>
public static class Fragments
{
    private static readonly Shape s_lump = ArmourKit.Hard(Paint.Hex(0x8A7886, 0.1f), b => b.Ball(default, new Vector3(0.55f), 5, 3, rough: 0.25f));

    public static Template Stone => Template.Of("fragment/stone", o =>
    {
        o.AddLoosePart(s_lump);
        o.Add(new FragmentLogic());
    });
}
