/// <summary>Card of one turret in the weapon list.</summary>
public sealed class CannonBrowserElement : Component
{
    public required ItemCard Card { get; init; }

    public static Template Template => Template.Of("town/weapon-card", o => o.Add(new CannonBrowserElement { Card = o.BuildCard(() => { }) }));

    public int weaponID { get; private set; } = -1;

    public void Init(int id)
    {
        weaponID = id;
        Card.nameText.Text = ProgressManager.Instance.GetWeaponCurrentUpgrade(id).ItemName;
    }
}
