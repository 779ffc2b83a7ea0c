/// <summary>Animates dots after the text of its label.</summary>
public sealed class LoadingAnimation : Component
{
    private const string TextContent = "Loading...";

    /// <summary>Real seconds between two steps.</summary>
    public float AnimationDelay { get; init; } = 1;

    private readonly string[] _loadingArr = ["", ".", "..", "..."];

    /// <summary>
    /// The loop in Animate never ends by itself, so the routine that starts here runs until
    /// OnHidden stops it.
    /// </summary>
    protected override void OnShown() => StartRoutine(Animate());

    protected override void OnHidden() => StopRoutines();

    private IEnumerator<Wait> Animate()
    {
        Label label = Object.Get<Label>()!;
        // The remainder wraps the index: with four entries it runs 0, 1, 2, 3, then (3 + 1) % 4 =
        // 0.
        for (int index = 0; ; index = (index + 1) % _loadingArr.Length)
        {
            label.Text = TextContent + _loadingArr[index];
            yield return Wait.RealSeconds(AnimationDelay);
        }
    }
}
