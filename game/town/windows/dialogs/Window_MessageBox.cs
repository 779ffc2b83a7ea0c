/// <summary>Window with a single message.</summary>
public sealed class Window_MessageBox : DuskmereWindowBase
{
    public required Button _ok { get; init; }
    public required Label _message { get; init; }

    public static Template Template => Template.Of("Windows/Window-MessageBox.prefab", o =>
    {
        Image panel = o.Window("", 800, 400);
        Label message = panel.Label("", Theme.Strong with { Size = 30 }, Side.Middle).Fill(56, 96, 56, 148);
        message.Wraps = true;
        o.Add(new Window_MessageBox
        {
            _message = message,
            _ok = panel.Button("OK").At(Side.Bottom, 0, 40, 280, 84).WithKey(Key.Enter),
            CloseButton = panel.CloseCross(),
        });
        o.AddClickSounds();
    });

    public void Initialize(string message) => _message.Text = message;

    protected override void OnCreated()
    {
        base.OnCreated();
        _ok.Clicked += Close;
    }
}
