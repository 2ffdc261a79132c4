/*
 * Draws the rows of DebugConsole and passes on what is typed or pressed. Build makes the clickable
 * corner and this component; the panel itself is made in the first frame that finds the console
 * open, and is then only switched on and off. Corner, key and close button all just flip
 * DebugConsole.IsOpen, and FrameStep brings the panel and the hold on steering in line with it.
 * The option list is read once, so the pages must be added before the first opening.
 */
using static Engine.Tree;

namespace Kestrum.DeveloperUtilities;

/// <summary>
/// Shows the rows of the console over everything else. Ten clicks into the top left corner open and close it, and so does F12 for
/// who has asked for it; Escape closes it.
/// </summary>
internal sealed class ConsolePanel : Component, IFrameStep
{
    private const int Order = 1000;
    private const float Width = 760, Margin = 18;

    /// <summary>
    /// The rows that show a value, to be refreshed each frame. The field is null where nothing can
    /// be typed, and buttons are left out.
    /// </summary>
    private readonly List<(DebugOption Option, Text Text, TextField? Field)> _values = [];
    private DebugConsole _console = null!;
    private SteeringHolds _steering = null!;
    private Host? _host;
    private SceneObject? _panel;

    public static SceneObject Build()
    {
        var panel = new ConsolePanel();
        return Box(CornerClicks.Build("ConsoleCorner", 0, panel.Toggle)).Named("Console").With(new Canvas { Order = Order }, panel);
    }

    public void Toggle() => _console.IsOpen = !_console.IsOpen;

    /// <summary>Its rows may change at any time, so what can only be read is read again.</summary>
    void IFrameStep.FrameStep(float seconds)
    {
        // Without a host, or with one that has no console key, F12 does nothing.
        if (_host is { HasConsoleKey: true } && World.Input.WasPressed(Key.F12)) Toggle();
        if (_console.IsOpen && _panel == null) Object.Add(_panel = BuildPanel());
        if (_panel == null) return;
        _panel.Active = _console.IsOpen;
        // Stands before the return below because it must also run when the console is closed, or
        // steering would stay held.
        _steering.Set(this, _console.IsOpen);
        if (!_console.IsOpen) return;
        // A field that is being typed into is skipped, or its text would be overwritten in the
        // same frame.
        foreach (var (option, text, field) in _values)
            if (field is not { IsActive: true }) text.Value = option.Text;
    }

    [Inject]
    private void Construct(DebugConsole console, SteeringHolds steering, Host? host = null)
    {
        _host = host;
        _console = console;
        _steering = steering;
    }

    private SceneObject BuildPanel()
    {
        var close = PlainLook.Button("ConsoleClose", "Close", Toggle).Size(Width - 2 * Margin, PlainLook.RowHeight).At(0, 0, Margin, Margin);
        var rows = Column(6).Wide().Pad(Margin);
        rows.Get<Column>().Align = 0;
        // A heading is added whenever the category differs from that of the row before, so rows of
        // one category must follow each other to share a heading.
        var category = "";
        foreach (var option in _console.Options)
        {
            if (option.Category != category) rows.Add(Label(category = option.Category, PlainLook.Head));
            rows.Add(option.IsAction ? PlainLook.Button(option.Name, option.Name, option.Press) : option.Lines > 1 ? TallRow(option) : ValueRow(option));
        }
        // The list starts 70 from the top, just where the close button ends: a margin of 18 and a
        // height of 52.
        var list = Box(Box(rows).Full().With(new Crop(), new Scroll())).Full().Pad(0, PlainLook.RowHeight + Margin, 0, 0);
        close.Add(new Shortcut(Key.Escape)); // it does not roll away with the rows, or the key would be dead
        return Box(list, close).Named("ConsolePanel").Size(Width, Rectangle.Fill).At(0, 0).On(PlainLook.Panel).With(new Shield());
    }

    private SceneObject TallRow(DebugOption option)
    {
        var value = Label("", PlainLook.Text, option.Lines).Wide();
        // No field is kept, so a tall row is always refreshed and never written.
        _values.Add((option, value.Get<Text>(), null));
        return Column(6, Label(option.Name, PlainLook.Text), Box(value).Wide().Pad(14).On(PlainLook.Field)).Aligned(0).Named(option.Name.Trim()).Wide();
    }

    private SceneObject ValueRow(DebugOption option)
    {
        var text = new Text { Style = PlainLook.Text, Align = 0 };
        var value = Box().Full().With(text);
        var room = Box(value).Size(340, PlainLook.RowHeight).Pad(14, 0, 14, 0);
        TextField? field = null;
        if (option.CanWrite)
        {
            field = new TextField { Longest = 40 };
            // The result is not looked at. Once the field is no longer active, FrameStep shows the
            // option's own text again, whether or not the value was taken.
            field.Entered += written => option.TryWrite(written);
            room.On(PlainLook.Field).With(field);
        }
        _values.Add((option, text, field));
        return Row(12, Box(Label(option.Name, PlainLook.Text).At(0, 0.5f)).Size(Rectangle.Fill, PlainLook.RowHeight), room).Named(option.Name).Wide();
    }
}
