using Orvane.Core;

/// <summary>What a battle brought, and the way home.</summary>
public sealed class EndGamePanel : Component
{
    public required Label Sign { get; init; }
    public required Label Gold { get; init; }

    private ISceneLoader _sceneLoader = null!;
    private int _goldReward;

    public static void Build(SceneObject o)
    {
        o.Panel(Theme.Veil).Fill().CatchesPointer = true;
        Image panel = o.Panel(Theme.Panel).At(Side.Middle, 0, 0, 760, 460);
        Label sign = panel.Label("", Theme.Title, Side.Middle).At(Side.Top, 0, 50, 700, 80);
        Label gold = panel.Label("", Theme.Heading, Side.Middle).At(Side.Middle, 0, 10, 700, 60);
        var end = new EndGamePanel { Sign = sign, Gold = gold };
        o.Add(end);
        panel.Button("Continue", end.Leave).At(Side.Bottom, 0, 44, 340, 96).WithKey(Key.Enter);
    }

    [Inject] private void Construct(ISceneLoader sceneLoader) => _sceneLoader = sceneLoader;

    public void Init(int wave, bool won, int gold, int crystals)
    {
        _goldReward = gold;
        Sign.Text = won ? "Victory" : "Defeat";
        Gold.Text = $"Wave {wave}:  +{gold}";
    }

    private void Leave()
    {
        ProgressManager.Instance.SetPlayerCoins(ProgressManager.Instance.GetPlayerCoins() + _goldReward);
        _goldReward = 0;
        _sceneLoader.LoadSceneAsync("MainScene").Forget();
    }
}
