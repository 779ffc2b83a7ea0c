public sealed class DefeatSign : Component
{
    public required Label waveText { get; init; }

    public void Init(int wave) => waveText.Set(wave);
}
