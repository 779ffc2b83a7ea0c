/// <summary>Shows messages about the save above every scene, and asks before unsaved progress is lost.</summary>
public sealed class SavePanel : Component
{
    /// <summary>Seconds until a positive message disappears.</summary>
    private const float PositiveMessageTime = 5;

    private SaveGuard _guard = null!;
    private SceneObject _news = null!;
    private Label _newsText = null!;
    private SceneObject _question = null!;
    private Label _questionText = null!;

    [Inject] private void Construct(SaveGuard guard) => _guard = guard;

    protected override void OnCreated()
    {
        Object.Add(new Canvas { SortingLayer = "UI", SortingOrder = 11_000 });        // also above the loading screen
        BuildNews();
        BuildQuestion();

        if (SaveMessages.Latest is { } latest)
            Show(latest);
        SaveMessages.Shown += Show;
        _guard.Asked += Ask;
        UntilRemoved(() =>
        {
            SaveMessages.Shown -= Show;
            _guard.Asked -= Ask;
        });
    }

    protected override void OnUpdate()
    {
        if (_question.IsActive && LocalStorage.UnsavedSince is null)
            _question.SetActive(false);         // it has been saved meanwhile
    }

    private void BuildNews()
    {
        Stack plate = Object.Row(28).Fitted().At(Side.Top, 0, 24, 1080, 0);
        plate.Pad = new Vector2(28, 24);
        plate.Object.Add(new Image { Box = Theme.Panel, CatchesPointer = true });
        _newsText = plate.Label("", Theme.Body with { Color = Theme.Text }).Sized(grow: 1);
        _newsText.Wraps = true;
        plate.Button("OK", () => _news.SetActive(false), ButtonStyle.Secondary).Sized(130, 72);
        _news = plate.Object;
        _news.SetActive(false);
    }

    private void BuildQuestion()
    {
        Image veil = Object.Panel(Theme.Veil);
        veil.CatchesPointer = true;
        Image window = veil.Panel(Theme.Panel).At(Side.Middle, 0, 0, 760, 260);
        _questionText = window.Label("", Theme.Strong, Side.Middle).Wide(Side.Top, 40, 70, 28, 28);
        Stack answers = window.Row(20).Wide(Side.Bottom, 32, 84, 32, 32);
        answers.Button("Try again", _guard.TryAgain).Sized(grow: 1);
        answers.Button("Close anyway", _guard.CloseAnyway, ButtonStyle.Secondary).Sized(grow: 1);
        _question = veil.Object;
        _question.SetActive(false);
    }

    private void Show(string sentence)
    {
        StopRoutines();
        _newsText.Text = sentence;
        _news.SetActive(true);
        if (sentence == SaveMessages.SavedAgain)
            StartRoutine(HideLater());
    }

    private void Ask(SaveGuard guard)
    {
        _questionText.Text = guard.Question;
        _question.SetActive(true);
    }

    private IEnumerator<Wait> HideLater()
    {
        yield return Wait.RealSeconds(PositiveMessageTime);
        _news.SetActive(false);
    }
}
