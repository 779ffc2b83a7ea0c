public sealed class VictorySign : Component
{
    public required Label waveText { get; init; }
    public required Label waveCompleteText { get; init; }

    public void Init(int wave, LevelData? levelData)
    {
        waveText.Set(wave);
        waveCompleteText.Text = levelData is null ? $"Wave {wave} completed!" : "Level completed!";
    }
}
