using System.Diagnostics;

namespace Orvane.IngameDebug;

/// <summary>Latest messages of the log. A click on a message shows its origin.</summary>
/// <remarks>Must not write to the log, because each message would cause another one.</remarks>
public sealed class PrintConsoleToTmp : Component, IDebugPanelInitializable
{
    /// <param name="Time">Local time.</param>
    /// <param name="Trace">See <see cref="LogPresenter.Trace"/>.</param>
    private readonly record struct Entry(DateTime Time, LogLevel Level, string Text, object Trace);

    private readonly Queue<Entry> _unshown = [];
    private readonly LinkedList<LogPresenter> _logs = [];
    private int _mainThread;
    private bool _follows;

    /// <summary>Max number of messages.</summary>
    public int _maxLogs { get; init; } = 100;

    /// <summary>Parent of the messages, with the oldest first.</summary>
    public required SceneObject _parent { get; init; }

    /// <summary>Shows the stack trace of the selected message.</summary>
    public required LogPresenter _sackTrace { get; init; }

    public required SceneObject _sackTracePanel { get; init; }
    public required ScrollView _scroll { get; init; }
    public required Button _clear { get; init; }

    /// <summary>Keeps the latest message in view.</summary>
    public required Toggle _autoScroll { get; init; }

    internal static void Build(SceneObject pages)
    {
        SceneObject page = pages.Group("Console");
        ScrollView scroll = page.Scroll(isVertical: true, gap: 12).Fill(bottom: 76);
        Stack foot = page.Row().Wide(Side.Bottom, 0, 60);
        Button clear = foot.Button("Clear", buttonStyle: ButtonStyle.Secondary).Sized(200);
        Toggle autoScroll = foot.Toggle(isOn: true).Sized(92, 48);
        foot.Label("Follow the latest message", Theme.Body);

        Image panel = page.Panel(Theme.Panel with { Top = Color.Rgb(0x101C30), Bottom = Color.Rgb(0x101C30) });
        ScrollView traceScroll = panel.Scroll(isVertical: true).Fill(24, 24, 24, 24);
        LogPresenter trace = LogPresenter.Template.Instantiate(traceScroll.Content.Object).Get<LogPresenter>()!;
        trace.MinHeight = 760;          // Height of the visible part.
        page.Add(new PrintConsoleToTmp
        {
            _parent = scroll.Content.Object, _scroll = scroll, _clear = clear, _autoScroll = autoScroll, _sackTrace = trace, _sackTracePanel = panel.Object,
        });
    }

    public void Initialize()
    {
        _mainThread = Environment.CurrentManagedThreadId;
        Game.Current.Log.Written += Keep;
        _parent.RemoveAllChildren();
        _sackTrace.Clicked += _ => _sackTracePanel.SetActive(false);
        _sackTracePanel.SetActive(false);
        _clear.Clicked += Clear;
        _autoScroll.Changed += isOn => _follows = isOn;
    }

    /// <summary>Shows all messages since the last frame, or since the page was hidden.</summary>
    protected override void OnUpdate()
    {
        while (_unshown.TryDequeue(out Entry entry))
        {
            LogPresenter row = TakeRow();
            row.Message = $"[{entry.Time:HH:mm:ss}] {entry.Text}";
            row.LogType = entry.Level;
            row.Trace = entry.Trace;
            _follows = _autoScroll.IsOn;
        }
        if (_follows)
            _scroll.NormalizedPosition = 0;
        _follows = false;
    }

    protected override void OnRemoved() => Game.Current.Log.Written -= Keep;

    private void Keep(LogLevel level, string text)
    {
        if (Environment.CurrentManagedThreadId != _mainThread)
            return;
        if (!this.Exists())
        {
            Game.Current.Log.Written -= Keep;       // OnRemoved is not called for an object that was never shown.
            return;
        }
        // An exception contains its own stack trace. For information none is created, because there are too many messages.
        int end = text.IndexOf('\n');
        object trace = end >= 0 ? text[(end + 1)..] : level == LogLevel.Info ? "" : new StackTrace(skipFrames: 2);
        _unshown.Enqueue(new Entry(Clock.LocalDate, level, end >= 0 ? text[..end].TrimEnd() : text, trace));
        if (_unshown.Count > _maxLogs)
            _unshown.Dequeue();
    }

    private void Clear()
    {
        _unshown.Clear();
        _logs.Clear();
        _parent.RemoveAllChildren();
    }

    /// <summary>Returns a new row, or the oldest one if there are enough, as the last row of the list.</summary>
    private LogPresenter TakeRow()
    {
        LogPresenter row;
        if (_logs.Count < _maxLogs)
        {
            row = LogPresenter.Template.Instantiate(_parent).Get<LogPresenter>()!;
            row.Clicked += ShowStackTrace;
        }
        else
        {
            row = _logs.First!.Value;
            row.Object.SetSiblingIndex(int.MaxValue);
            _logs.RemoveFirst();
        }
        _logs.AddLast(row);
        return row;
    }

    private void ShowStackTrace(LogPresenter row)
    {
        _sackTracePanel.SetActive(true);
        _sackTrace.LogType = row.LogType;
        _sackTrace.Message = row.StackTrace;
    }
}
