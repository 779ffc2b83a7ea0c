using Orvane.IngameDebug;

namespace Orvane.Duskmere.IngameDebug;

/// <summary>One line at the upper left, written once a second.</summary>
public sealed class PerformanceOverlay : Component
{
    private int _frames;
    private float _seconds;
    private float _longest;

    public required Label Line { get; init; }

    internal static Template Template => Template.Of("debug-panel/performance", o =>
    {
        o.SurvivesSceneChanges = true;
        o.Add(new Canvas { SortingLayer = "UI", SortingOrder = 1999 });
        Image plate = o.Panel(new BoxStyle(Color.Black.Fade(0.7f), Color.Black.Fade(0.7f), 0)).At(Side.TopLeft, 0, 0, 820, 28);
        plate.Object.Add(new RuntimeDebugElement());
        o.Add(new PerformanceOverlay { Line = plate.Label("", Theme.Caption with { Size = 19, Color = Color.White }).Fill(8, 0, 8, 0) });
    });

    protected override void OnUpdate()
    {
        _frames++;
        _seconds += Clock.RealDelta;
        _longest = MathF.Max(_longest, Clock.RealDelta);
        if (_seconds < 1)
            return;
        int objects = Count(Game.Current.Scenes.Active.Roots) + Count(Game.Current.Scenes.Persistent.Roots);
        Line.Text = $"{_frames / _seconds:0} frames/s  ·  longest {_longest * 1000:0.0} ms  ·  {GC.GetTotalMemory(false) >> 20} MB  ·  {GC.CollectionCount(0)} collections  ·  {objects} objects";
        _frames = 0;
        _seconds = 0;
        _longest = 0;
    }

    private static int Count(ReadOnlyItems<SceneObject> objects)
    {
        int count = 0;
        foreach (SceneObject one in objects)
            count += one.IsActive ? 1 + Count(one.Children) : 0;
        return count;
    }
}
