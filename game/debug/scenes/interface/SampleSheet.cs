/// <summary>Builds one instance of most widgets.</summary>
public static class SampleSheet
{
    private static readonly Icon[] s_icons =
    [
        Icons.Gold, Icons.Crystal, Icons.Mana, Icons.Energy, Icons.Health, Icons.Skull, Icons.Lock, Icons.Gear, Icons.Pause, Icons.Play,
        Icons.Back, Icons.Star, Icons.Up, Icons.Check, Icons.Cross, Icons.Plus, Icons.Left, Icons.Right, Icons.Restart,
        Icons.Sound, Icons.Music, Icons.Damage, Icons.Range, Icons.Clock, Icons.Armor, Icons.Info, Icons.Film,
        Icons.Flag, Icons.Screen, Icons.Sun, Icons.Tiles, Icons.Stick, Icons.Hash,
    ];

    /// <returns>Returns a button in front of an object of the scene.</returns>
    public static Button Build(EngineObject root, Action openWindow)
    {
        SceneObject sheet = root.Group("Sheet").Fill(40, 40, 40, 40);
        AddType(sheet.Column(22).At(Side.TopLeft, 0, 0, 900, 420));
        Grid icons = sheet.Grid(new Vector2(56), 12).At(Side.TopLeft, 0, 440, 900, 190);
        foreach (Icon icon in s_icons)
            icons.Picture(icon);

        SceneObject controls = sheet.Group("Controls").At(Side.TopRight, 0, 0, 880, 630);
        AddButtons(controls, openWindow);
        AddValues(controls);
        AddShelf(sheet.Panel(Theme.Panel).Wide(Side.Bottom, 0, 330));
        return controls.Button("In front", buttonStyle: ButtonStyle.Secondary).At(Side.BottomRight, 160, 10, 160, 64);
    }

    private static void AddType(Stack column)
    {
        column.Label("Title 52: AVATAR Wave 12, 1.25k", Theme.Title);
        column.Label("Heading 38: AVATAR Wave 12, 1.25k", Theme.Heading);
        column.Label("Number 30: AVATAR Wave 12, 1.25k", Theme.Number);
        column.Label("Strong 26: AVATAR Wave 12, 1.25k", Theme.Strong);
        column.Label("Body 24: AVATAR Wave 12, 1.25k", Theme.Body);
        column.Label("Caption 21: AVATAR Wave 12, 1.25k", Theme.Caption);
        column.Label("Gain <color=#FFEB04>12</color> for <sprite=0>1.5k or <sprite=1>25\n<color=green>+6</color> damage, <color=red>not enough</color>", Theme.Strong)
            .Pictures = [Icons.Gold, Icons.Crystal];
    }

    private static void AddButtons(SceneObject controls, Action openWindow)
    {
        Stack first = controls.Row(20).Wide(Side.Top, 0, 84);
        first.Button("Open window", openWindow).Sized(grow: 1.4f).WithKey(Key.O);
        first.Button("Second", buttonStyle: ButtonStyle.Secondary).Sized(grow: 1);
        first.Button("Disabled").Sized(grow: 1).IsInteractable = false;
        first.Button(Icons.Gear).Sized(84);

        Stack tabs = controls.Row(4).Wide(Side.Top, 112, 72);
        tabs.Pad = new Vector2(6);
        tabs.Object.Add(new Image { Box = Theme.Plate });
        tabs.Object.Add(new ToggleGroup());
        tabs.Tab("Turrets", isOn: true).Sized(grow: 1);
        tabs.Tab("Main Weapon").Sized(grow: 1);
        tabs.Tab("Extensions").Sized(grow: 1);
    }

    private static void AddValues(SceneObject controls)
    {
        controls.Toggle(true).At(Side.TopLeft, 0, 220, 84, 44);
        controls.Toggle(false).At(Side.TopLeft, 110, 220, 84, 44);
        controls.Slider(70, 0, 100, 1).At(Side.TopLeft, 240, 214, 400, 56);
        controls.Meter(ResourceColors.Mana).At(Side.TopLeft, 0, 300, 400, 36).Set(64, 120);
        controls.Meter(Theme.Danger).At(Side.TopLeft, 440, 300, 440, 36).Set(20, 25);
        controls.TextField("Your name").At(Side.TopLeft, 0, 366, 400, 64);
        controls.Label("A text too long for its place becomes smaller.", Theme.Strong).At(Side.TopLeft, 440, 366, 440, 64).SmallestSize = 10;
        controls.Label("A text with a width of its own breaks its lines where they reach the end of their room, and says how high it has become.", Theme.Body)
            .At(Side.TopLeft, 0, 450, 880, 70).Wraps = true;
        Image sweep = controls.Panel(Theme.Primary with { Radius = 99 }).At(Side.TopLeft, 0, 540, 80, 80);
        (sweep.Fill, sweep.FillFrom) = (0.7f, FillFrom.Top);
        Image star = controls.Picture(Icons.Star, ResourceColors.Gold).At(Side.TopLeft, 110, 540, 80, 80);
        (star.Fill, star.FillFrom) = (0.7f, FillFrom.Top);
        controls.Picture(Icons.Gear).At(Side.TopLeft, 220, 540, 80, 80).Transform.LocalRotation = Quaternion.CreateFromYawPitchRoll(0, 0, 0.3f);
        controls.Picture(Icons.Gold).At(Side.TopLeft, 330, 540, 80, 80).Style = new PictureStyle { Grey = 1 };
    }

    private static void AddShelf(Image shelf)
    {
        Stack content = shelf.Scroll(gap: 14).Fill(6, 24, 6, 24).Content.Object.Get<Stack>()!;
        content.Pad = new Vector2(18, 0);
        content.Object.Add(new ToggleGroup());
        (string Name, IReadOnlyList<GunModel> Models)[] turrets =
        [
            ("Crossbow", Turrets.Crossbows), ("Shotgun", Turrets.Shotguns), ("Tesla Coil", Turrets.TeslaCoils), ("Cannon", Turrets.Cannons),
            ("Ice Cannon", Turrets.IceCannons), ("Machine Gun", Turrets.MachineGuns), ("Mortar", Turrets.Mortars), ("Rocket Launcher", Turrets.RocketLaunchers),
            ("Flame Thrower", Turrets.FlameThrowers), ("Magma Cannon", Turrets.MagmaCannons), ("Poison Gun", Turrets.PoisonGuns), ("Plasma Gun", Turrets.PlasmaGuns),
        ];
        foreach ((string name, IReadOnlyList<GunModel> models) in turrets)
        {
            Toggle card = content.Toggle(models == Turrets.Cannons).Sized(206);
            card.Style = ToggleStyle.Card;
            card.Picture(new ModelPicture(name, Template.Of($"sample/{name}", o => models[0].AddTo(o)))).Fill(10, 10, 10, 60);
            card.Label(name, Theme.Strong with { Size = 24 }, Side.Middle).Wide(Side.Bottom, 16, 30);
        }
    }
}
