/// <summary>Everything that the interface is made of, on one sheet.</summary>
public sealed class InterfaceScene : DeveloperScene
{
    private int _clicks;

    protected override void Build(Scene scene)
    {
        scene.Add("Interface", root =>
        {
            root.Add(new Canvas());
            Image sheet = root.Panel(new BoxStyle(Color.Rgb(0x17243A), Color.Rgb(0x0B1322), 0));
            Stack type = sheet.Column(22).At(Side.TopLeft, 40, 40, 900, 600);
            type.Cross = 0;
            foreach ((string name, TextStyle style) in new[] { ("Title", Theme.Title), ("Heading", Theme.Heading), ("Number", Theme.Number), ("Strong", Theme.Strong), ("Body", Theme.Body), ("Caption", Theme.Caption) })
                type.Label($"{name} {style.Size}: AVATAR Wave 12, 1.25k", style);
            type.Label("Gain <color=#FFEB04>12</color> for <sprite=0>1.5k\n<color=green>+6</color> damage, <color=red>not enough</color>", Theme.Strong);

            Stack buttons = sheet.Row(20).At(Side.TopRight, 40, 200, 860, 84);
            buttons.Button("Normal", () => _clicks++).Sized(grow: 1);
            buttons.Button("Second", look: ButtonLook.Second).Sized(grow: 1);
            buttons.Button("Disabled").Sized(grow: 1).IsInteractable = false;
        });
    }

    public override IEnumerator<Wait> Steps()
    {
        yield return Wait.NextFrame;
        Button button = Game.Current.Scenes.Active.Roots[0].GetInChildren<Button>()!;
        Pointers pointers = Game.Current.Pointers;
        pointers.Move(new Vector2(button.Transform.Position.X, button.Transform.Position.Y));
        pointers.Press();
        pointers.Release();
        yield return Wait.NextFrame;
        yield return Wait.NextFrame;
        Check(_clicks == 1, "A click reaches the button.");
    }
}
