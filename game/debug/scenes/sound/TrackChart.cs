/// <summary>Chart of a whole track: loudness at the top, frequencies below.</summary>
/// <remarks>Starts some seconds before the end, so that the seam of the loop is visible.</remarks>
public sealed class TrackChart : Graphic
{
    private const int SecondsBefore = 16;
    private const int Columns = 480;
    private const int Rows = 44;
    private const int Window = 4096;
    private const float LowestHz = 40;
    private const float HighestHz = 14_000;
    private const float LoudnessHeight = 0.26f;
    private const float Overlap = 0.5f;             // Hides gaps that rounded widths would cause.
    private const float Quietest = -36;
    private const float Loudest = -12;

    private static readonly Color[] s_heat =
        [Color.Rgb(0x0A0D18), Color.Rgb(0x2E1454), Color.Rgb(0x841E6E), Color.Rgb(0xD63E4A), Color.Rgb(0xFA8E32), Color.Rgb(0xFCECAA)];

    private readonly Color[] _map = new Color[Columns * (Rows + 1)];
    private readonly float[] _loudness = new float[Columns];
    private readonly int _sections;
    private readonly float _joint;

    public TrackChart(Samples samples, SoundFigures figures, int sections)
    {
        _sections = sections;
        _joint = SecondsBefore * (float)Samples.Rate / samples.Count;
        float[] track = samples.Channel(0);
        Parallel.For(0, Columns, column =>
        {
            float time = ((float)column / Columns) - _joint;
            time -= MathF.Floor(time);
            _loudness[column] = (float)figures.LoudnessOverTime[(int)(time * figures.LoudnessOverTime.Length)];
            double[] power = Spectrum.Of(track, (int)(time * track.Length) - (Window / 2), Window);
            for (int row = 0; row <= Rows; row++)
                _map[(column * (Rows + 1)) + row] = HeatOf(power, HzOf(row), HzOf(row + 1));
        });
    }

    protected override void Draw(Painter painter, Rect area)
    {
        float width = area.Width / Columns, top = area.Height * LoudnessHeight, height = (area.Height - top) / Rows;
        for (int column = 0; column < Columns; column++)
        {
            float x = column * width, loud = Math.Clamp((_loudness[column] - Quietest) / (Loudest - Quietest), 0, 1) * (top - 12);
            painter.Box(new Rect(x, top - 8 - loud, width + Overlap, loud), new BoxStyle(Theme.Shine, Theme.Accent, 0));
            for (int row = 0; row < Rows; row++)
            {
                int at = (column * (Rows + 1)) + row;
                painter.Box(new Rect(x, area.Height - ((row + 1) * height), width + Overlap, height + Overlap), new BoxStyle(_map[at + 1], _map[at], 0));
            }
        }
        for (int section = 0; section < _sections; section++)
        {
            float x = (((float)section / _sections) + _joint) * area.Width;
            Color line = section == 0 ? Theme.Growth : Theme.Text.Fade(0.5f);
            painter.Box(new Rect(x, 0, 2, area.Height), new BoxStyle(line, line, 0));
        }
    }

    private static float HzOf(int row) => LowestHz * MathF.Pow(HighestHz / LowestHz, (float)row / Rows);

    private static Color HeatOf(double[] power, float fromHz, float toHz)
    {
        int first = Math.Max(1, (int)(fromHz * Window / Samples.Rate)), last = Math.Max(first, (int)(toHz * Window / Samples.Rate));
        double max = 0;
        for (int i = first; i <= last; i++)
            max = Math.Max(max, power[i]);
        double tilt = 3 * Math.Log2(fromHz / 1000);                 // Raises high frequencies by 3 dB per octave, to match human hearing.
        float heat = Math.Clamp((float)(SoundFigures.Decibels(max) + tilt + 92) / 62, 0, 0.999f) * (s_heat.Length - 1);
        return Color.Mix(s_heat[(int)heat], s_heat[(int)heat + 1], heat - (int)heat);
    }
}
