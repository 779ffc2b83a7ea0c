/// <summary>Picture and name of one form of a turret.</summary>
public sealed class TurretPicture : Component
{
    public required Image Picture { get; init; }
    public required Label NameText { get; init; }

    /// <summary>Adds the picture and the name to a button or a frame.</summary>
    public static TurretPicture Build(Component frame)
    {
        Label name = frame.Label("", Theme.Strong, Side.Middle).Wide(Side.Bottom, 14, 40, 12, 12);
        name.SmallestSize = 18;
        Image picture = frame.Group("Picture").Fill(12, 12, 12, 58).Add(new Image());
        return frame.Object.Add(new TurretPicture { Picture = picture, NameText = name });
    }

    public void Show(ShopWeapon form)
    {
        Picture.Picture = form.GunSprite;
        NameText.Text = form.ItemName;
    }
}
