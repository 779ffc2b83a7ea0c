using System.Diagnostics;
using Orvane.IngameDebug;

namespace Orvane.Duskmere.IngameDebug;

/// <summary>Line at the upper left with frames per second, and the longest frame, memory, garbage collections and living objects of the last second.</summary>
public sealed class PerformanceOverlay : Component
{
    private int _frames;
    private long _start = Stopwatch.GetTimestamp();
    private long _lastFrame = Stopwatch.GetTimestamp();
    private double _longest;            // in milliseconds

    public required Label Line { get; init; }

    internal static Template Template => Template.Of("debug-panel/performance", o =>
    {
        o.SurvivesSceneChanges = true;
        o.Add(new Canvas { SortingLayer = "UI", SortingOrder = 6999 });
        Image plate = o.Panel(new BoxStyle(Color.Black.Fade(0.7f), Color.Black.Fade(0.7f), 0)).At(Side.TopLeft, 0, 0, 432, 26);
        plate.Object.Add(new RuntimeDebugElement());
        o.Add(new PerformanceOverlay { Line = plate.Label("", Theme.Caption with { Size = 18, Color = Color.White }).Fill(8, 0, 8, 0) });
    });

    protected override void OnUpdate()
    {
        // The game's clock limits the length of frames, so real time is measured.
        long now = Stopwatch.GetTimestamp();
        _frames++;
        _longest = Math.Max(_longest, Stopwatch.GetElapsedTime(_lastFrame, now).TotalMilliseconds);
        _lastFrame = now;
        double seconds = Stopwatch.GetElapsedTime(_start, now).TotalSeconds;
        if (seconds < 1)
            return;
        int objects = Count(Game.Current.Scenes.Active.Roots) + Count(Game.Current.Scenes.Persistent.Roots);
        Line.Text = $"{_frames / seconds:0} fps  ·  {_longest:0.0} ms  ·  {GC.GetTotalMemory(false) >> 20} MB  ·  {GC.CollectionCount(0)} GC  ·  {objects} objects";
        _frames = 0;
        _start = now;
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
