public sealed class DefeatSign : Component
{
    /// <summary>Text above the number.</summary>
    public required Label Caption { get; init; }

    public required Label waveText { get; init; }

    public void Init(int wave, LevelData? levelData)
    {
        waveText.Set(wave);
        Caption.Text = levelData is null ? "WAVE" : "LEVEL";
    }
}
