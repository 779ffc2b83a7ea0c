/// <summary>Creates random input: presses, drags, wheel and keys, mostly on controls.</summary>
/// <param name="latest">Receives the latest inputs, with the last one at the end.</param>
public sealed class RandomInput(HeadlessGame game, RandomNumbers chance, Queue<string> latest)
{
    private const int Remembered = 20, ActionsBetweenFights = 10;

    private static readonly Key[] s_keys = [.. Enum.GetValues<Key>().Where(key => key != Key.None)];

    private static readonly (int Width, int Height)[] s_sizes = [(1920, 1080), (1280, 720), (2560, 1080), (1024, 768), (640, 480)];

    /// <summary>Performs one input, and runs some frames.</summary>
    public void Act()
    {
        if (EnemySpawner.Instance.Exists() && chance.Range(0, ActionsBetweenFights) == 0)
            Fight();
        switch (chance.Range(0, 100))
        {
            case < 50:
                PressThing();
                break;
            case < 70:
                Drag();
                break;
            case < 90:
                Key key = s_keys[chance.Range(0, s_keys.Length)];
                Note($"key {key}");
                game.Keyboard.Tap(key);
                break;
            case < 94:
                Note("wheel");
                game.Pointers.Turn(chance.Range(-3, 4));
                break;
            case < 96:
                Note("focus");
                game.Window.SetFocus(!game.Window.IsFocused);
                break;
            case < 97:
                (int width, int height) = s_sizes[chance.Range(0, s_sizes.Length)];
                Note($"size {width} x {height}");
                game.Window.Resize(width, height);
                break;
            default:
                Wait(8);
                break;
        }
        Wait(chance.Range(0, 3) == 0 ? 1.5f : 0.1f);
    }

    /// <summary>Clicks on a control or an object of the scene, sometimes several times in a row.</summary>
    private void PressThing()
    {
        Component[] things = [.. game.Scenes.Active.AllInChildren<IPointerHandler>().Concat(game.Scenes.Persistent.AllInChildren<IPointerHandler>())
            .Where(thing => thing.IsEnabled).OfType<Component>()];
        if (things.Length == 0 || things[chance.Range(0, things.Length)] is not { } thing || !IsInView(thing))
            return;
        int times = chance.Range(0, 5) == 0 ? chance.Range(2, 6) : 1;
        Note($"{times} x {thing.Path}");
        for (int i = 0; i < times && thing.Exists() && thing.Object.IsActive; i++)
        {
            FakeMouse.Click(thing);
            game.RunFrames(chance.Range(0, 3));
        }
    }

    private void Drag()
    {
        Vector2 from = Anywhere(), to = chance.Range(0, 2) == 0 ? from : Anywhere();
        Note($"drag {from} to {to}");
        game.Pointers.Move(from);
        game.Pointers.Press();
        for (int step = chance.Range(1, 40); step > 0; step--)
        {
            game.RunFrames();
            game.Pointers.Move(to + ((from - to) * (step / 40f)));
        }
        game.Pointers.Release();
    }

    /// <summary>Plays the battle well for a while, because random input would hardly ever win.</summary>
    private void Fight()
    {
        Note("fight");
        if (PauseStack.IsGamePaused)
            game.Keyboard.Tap(Key.Escape);
        var fighter = new BattleFighter(game, chance);
        for (double end = game.Clock.RealNow + chance.Range(0, 240f); game.Clock.RealNow < end && EnemySpawner.Instance.Exists() && !Battles.IsOver && !game.Window.IsClosed;)
            fighter.Play();
        fighter.LetGo();
    }

    private bool IsInView(Component thing)
    {
        Vector2 place = thing.Object.Get<Area>()?.ScreenRect.Center ?? Camera.Main!.ToScreen(thing.Transform.Position);
        return new Rect(0, 0, game.Window.Width, game.Window.Height).Contains(place);
    }

    private Vector2 Anywhere() => new(chance.Range(0, (float)game.Window.Width), chance.Range(0, (float)game.Window.Height));

    private void Wait(float longest) => game.Run(chance.Range(0, longest));

    private void Note(string action)
    {
        latest.Enqueue($"{game.Clock.RealNow:0.0} {action}");
        if (latest.Count > Remembered)
            latest.Dequeue();
    }
}
