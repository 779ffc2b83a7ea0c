public enum LevelResult
{
    Win = 0,
    Lost = 1,
    Interrupted = 2,
}
