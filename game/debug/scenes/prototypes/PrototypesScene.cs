using Orvane.IngameDebug;

/// <summary>Small prototypes side by side. Space fires, and the joystick aims the main gun.</summary>
public sealed class PrototypesScene : DeveloperScene
{
    private static readonly Mesh s_ball = new Shape(Paint.Hex(0xFFB060, gloss: 0.6f), 60, solid => solid.Ball(Vector3.Zero, new(1), 12, 8)).Alone(strength: 0);
    private static readonly Mesh s_post = new Shape(Paint.Hex(0x8FA4C4), 60, solid => solid.Ball(new(0, 2, 0), new(0.6f, 4, 0.6f), 8, 6)).Alone(strength: 0);

    private static readonly Template s_shot = Engine.Objects.Template.Of("prototype/shot", AddBall);
    private static readonly Template s_thrown = Engine.Objects.Template.Of("prototype/thrown", o =>
    {
        AddBall(o);
        o.Add(new Body2D { Mass = 5 });
    });

    public override IEnumerable<View> Views => [new View("", 1.4f, () =>
    {
        Game.Current.Scenes.Active.AllInChildren<Button>().ForEach(button => button.Click());
        Game.Current.Keyboard.Press(Key.Space);
    })];

    public override IEnumerator<Wait> Steps()
    {
        yield return Wait.NextFrame;
        SceneObject[] roots = [.. Game.Current.Scenes.Active.Roots];
        Check(!roots.Any(root => root.GetInChildren<DebugFPSCounter>() is not null || root.GetInChildren<DebugEnemiesCounter>() is not null), "Both counters destroy themselves.");

        NewBehaviourScript bouncing = roots.Select(root => root.GetInChildren<NewBehaviourScript>()).OfType<NewBehaviourScript>().Single();
        float highest = float.MinValue;
        for (double end = Game.Current.Clock.Now + 6; Game.Current.Clock.Now < end;)
        {
            highest = MathF.Max(highest, bouncing.bullet.Transform.LocalPosition.Y);
            yield return Wait.NextFrame;
        }
        Check(highest > 5 && bouncing.bullet.Transform.LocalPosition.Y > -6, "The ball keeps bouncing.");

        Transform target = roots.Select(root => root.Get<ProjectileTest>()).First(test => test is not null)!.Target;
        Game.Current.Keyboard.Tap(Key.Space);
        float nearest = float.MaxValue;
        for (double end = Game.Current.Clock.Now + 3; Game.Current.Clock.Now < end;)
        {
            yield return Wait.NextFrame;
            nearest = Game.Current.Scenes.Active.Roots.Where(root => root.Get<Body2D>() is not null)
                .Select(shot => Vector3.Distance(shot.Transform.Position, target.Position)).Prepend(nearest).Min();
        }
        Check(nearest < 1, $"The shot in an arc misses its target by {nearest:0.0}.");
    }

    protected override void Build(Scene scene)
    {
        Battlefield.Build(scene);
        DebugUtils.IsOn = true;
        SceneObject panel = scene.Add("Interface", o => o.Add(new Canvas()));
        Stack buttons = panel.Column(8).Tall(Side.Left, Theme.Edge, 260, top: 40, bottom: 400);
        AddGuns(scene, buttons);
        AddLightning(scene, buttons);
        AddBlast(scene, buttons);
        AddShots(scene);
        AddBouncingBall(scene);
        scene.Add("Joystick", o => o.Add(new JoystickTest
        {
            joystick = panel.Group("Stick").At(Side.BottomLeft, 60, 40, 320, 320).Add(new Joystick { IsFloating = false }),
        }));
        AddHidden(panel);
    }

    /// <summary>The main gun on its building, and a machine gun of each form.</summary>
    private static void AddGuns(Scene scene, Stack buttons)
    {
        MainBuilding building = scene.Add("Command centre", o =>
        {
            o.Transform.Position = Battlefield.At(36, 14);
            o.Transform.Rotation = Rotations.FromAngles(0, PlayerBase.Yaw, 0);
            MainBuildings.Build(o);
        }).Get<MainBuilding>()!;
        building.SetBuilding(MainBuildings.Models[0]);
        building.SetGun(PlayerGuns.Gatling);
        foreach ((int i, Template gun) in new[] { MachineGunTurrets.Base, MachineGunTurrets.Left, MachineGunTurrets.Right }.Index())
            gun.Instantiate(Battlefield.At(16 + (i * 12), -10), Rotations.FromAngles(0, -90, 0));
        AddSoundButton(buttons, (button, label) => new DebugChooseMachineGunSFXButton { btn = button, text = label });
        AddSoundButton(buttons, (button, label) => new DebugChooseMainGunSFXButton { btn = button, text = label });
    }

    private static void AddSoundButton(Stack buttons, Func<Button, Label, DebugChooseSFXButton> make)
    {
        Button button = buttons.Button("").Sized(height: 84);
        button.Object.Add(make(button, button.Object.GetInChildren<Label>(withInactive: true)!));
    }

    private static void AddLightning(Scene scene, Stack buttons)
    {
        LightningBoltTest test = scene.Add("Lightning", o => o.Add(new LightningBoltTest
        {
            lightningBolt = TeslaProjectiles.Lightning, startObject = AddPost(-40), endObject = AddPost(-10), duration = 2, boltY = GroundPlane.Height + 6,
        })).Get<LightningBoltTest>()!;
        buttons.Button("Lightning", test.Generate).Sized(height: 56);

        SceneObject AddPost(float x) => scene.Add("Post", o =>
        {
            o.Transform.Position = Battlefield.At(x, 26);
            o.Add(new MeshModel { Mesh = s_post });
        });
    }

    private static void AddBlast(Scene scene, Stack buttons)
    {
        scene.Add("Marker of blasts", o => DebugManager.Instance = o.Add(new DebugManager { explosionGizmo = Marks.Explosion }));
        scene.Add("Setting", o => o.Add(new FirstFrameCall(() => SettingsManager.Instance.SetGizmos(true))));
        buttons.Button("Blast", () => EnemyManager.Instance!.Explosion(power: 1, Battlefield.At(-5, 5), radius: 8, damage: 1)).Sized(height: 56);
    }

    private static void AddShots(Scene scene)
    {
        scene.Add("Muzzle", o =>
        {
            o.Transform.Position = Battlefield.At(-20, -20) + Vector3.UnitY;
            o.Transform.Rotation = Rotations.FromAngles(0, 90, 0);
            o.Add(new ShootTest { shootPoint = o, projectile = s_shot });
        });
        SceneObject start = scene.Add("Start", o => o.Transform.Position = Battlefield.At(-34, 8));
        SceneObject target = scene.Add("Target", o => o.Transform.Position = Battlefield.At(-14, 8));
        foreach (bool isFixed in new[] { false, true })
        {
            scene.Add("Thrower", o => o.Add(new ProjectileTest
            {
                Projectile = s_thrown, Start = start.Transform, Target = target.Transform, PlayerLikeForce = isFixed,
                ProjectileArc = new Vector2(10, 30), RandomAngle = new Vector2(20, 60),
            }));
        }
    }

    private static void AddBouncingBall(Scene scene) => scene.Add("Bouncing ball", o =>
    {
        o.Transform.Position = Battlefield.At(10, 24) + new Vector3(0, 5.5f, 0);
        SceneObject ball = o.AddChild("Ball", AddBall);
        o.Add(new NewBehaviourScript
        {
            bullet = ball.Add(new Body2D { Mass = 40 }),
            gameObjects = [.. new[] { Fires.Smoke, Fires.Burning, Fires.Blaze }.Select((effect, i) =>
            {
                SceneObject flame = effect.Instantiate(o);
                flame.Transform.LocalPosition = new Vector3((i - 1) * 6, -5, -6);
                return flame;
            })],
        });
    });

    /// <summary>Adds objects that are invisible, or visible only with the debug tools.</summary>
    private static void AddHidden(SceneObject panel)
    {
        panel.Label("", Theme.Caption).Object.Add(new DebugFPSCounter());
        panel.Label("", Theme.Caption).Object.Add(new DebugEnemiesCounter());
        panel.Label("Hidden", Theme.Caption).Object.Add(new DebugElement());
        panel.Label("With the debug manager", Theme.Caption, Side.Top).Wide(Side.Top, 20, 30).Object.Add(new DebugScript());
        panel.Group("Replay").Add(new ReplayTutorialButton());
    }

    private static void AddBall(SceneObject o) => o.Add(new MeshModel { Mesh = s_ball });
}
