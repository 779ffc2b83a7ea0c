/// <summary>Button that scrolls the crystal shop to a section, highlighted while that section is visible.</summary>
public sealed class ScrollButtonParameters : Component
{
    public required Button btn { get; init; }

    /// <summary>Section in the shop's scrolled content.</summary>
    public required Area Section { get; init; }

    private CrystalShopPanel crystalShop = null!;

    /// <summary>First scroll position, from 0 to 1, at which the section counts as visible.</summary>
    public float startX => Left / Scroll.Content.Size.X;

    /// <summary>Last scroll position, from 0 to 1, at which the section counts as visible.</summary>
    public float endX => (Left + Section.Size.X) / Scroll.Content.Size.X;

    /// <summary>Position of the scrolled content at which the section is visible.</summary>
    public float centerX => -Math.Clamp(Left, 0, Scroll.Furthest);

    private ScrollView Scroll => crystalShop.scrollRect;

    private float Left => Section.Transform.LocalPosition.X + Section.Rect.X;

    protected override void OnCreated() => btn.Clicked += () => crystalShop.ScrollTo(new Vector2(centerX, 0));

    protected override void OnShown() => crystalShop = Object.GetInParents<CrystalShopPanel>()!;
}
