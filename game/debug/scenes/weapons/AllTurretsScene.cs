/// <summary>All turrets, one column for each family, with the size and rotation that they have in a battle.</summary>
public sealed class AllTurretsScene : DeveloperScene
{
    private const float Width = 117.6f, Deep = 17;

    private Gun[] _guns = [];

    public override IEnumerable<View> Views => [new View(), new View("wrecks", 1.2f, DestroyAll)];

    public override IEnumerator<Wait> Steps()
    {
        yield return Wait.NextFrame;
        DestroyAll();
        yield return Wait.Seconds(1.9f);            // Afterwards the pieces fade out.
        List<Body> pieces = Game.Current.Scenes.Active.AllInChildren<Body>();
        Check(pieces.Count > _guns.Length, $"All turrets fall to pieces, not only to {pieces.Count}.");
        foreach (Body piece in pieces)
            Check(piece.Collider.Bounds.Center.Y - GroundPlane.Height is > 0 and < 5, $"{piece} lies on the ground or on other pieces, and not at {piece.Collider.Bounds.Center}.");
    }

    protected override void Build(Scene scene)
    {
        Battlefield.Build(scene);
        scene.Add("Names", o =>
        {
            o.Add(new Canvas());
            o.Add(new FirstFrameCall(() => _guns = [.. TurretRange.AllForms.Select((form, i) => Stand(form, i / 3, i % 3, o))]));
        });
    }

    private void DestroyAll() => _guns.ForEach(gun => gun.Kill());

    private static Gun Stand(ShopWeapon form, int column, int row, SceneObject names)
    {
        Vector3 position = Battlefield.At((((column + 0.5f) / ProgressManager.Weapons.Count) - 0.5f) * Width, (1 - row) * Deep);
        Gun gun = TurretRange.AddTurret(form, position);
        gun.turret.Transform.LocalRotation = Quaternion.Identity;
        const float UnitsToInterface = 1080f / 68, PitchSine = 0.819f;
        names.Label(form.ItemName, Theme.Strong with { Size = 18 }, Side.Middle).At(Side.Middle, position.X * UnitsToInterface, ((position.Z * PitchSine) - 5) * UnitsToInterface, 170, 30);
        return gun;
    }
}
