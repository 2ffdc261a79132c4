using static Engine.Tree;

namespace Kestrum.DeveloperUtilities;

/// <summary>Shows the rows of the console over everything else. F12 and ten clicks into the top left corner open and close it.</summary>
public sealed class ConsolePanel : Component, IFrameStep
{
    private const int Order = 1000, RowHeight = 52;

    private static readonly TextStyle Plain = new(30, Color.White), Head = new(36, Color.Hex(0xFFD56B));

    private readonly List<(DebugOption Option, Text Text, TextField? Field)> _values = [];
    private DebugConsole _console = null!;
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
        if (World.Input.WasPressed(Key.F12)) Toggle();
        if (_console.IsOpen && _panel == null) Object.Add(_panel = BuildPanel());
        if (_panel == null) return;
        _panel.Active = _console.IsOpen;
        if (!_console.IsOpen) return;
        foreach (var (option, text, field) in _values)
            if (field is not { IsActive: true }) text.Value = option.Text;
    }

    [Inject]
    private void Construct(DebugConsole console) => _console = console;

    private SceneObject BuildPanel()
    {
        var rows = Column(6).Wide().Pad(18);
        rows.Get<Column>().Align = 0;
        var category = "";
        foreach (var option in _console.Options)
        {
            if (option.Category != category) rows.Add(Label(category = option.Category, Head));
            rows.Add(option.IsAction ? ActionRow(option) : ValueRow(option));
        }
        return Box(rows).Named("ConsolePanel").Size(760, Rectangle.Fill).At(0, 0)
            .On(static (brush, box) => brush.Panel(box, 0, Color.Hex(0x1C2430, 0.94f))).With(new Crop(), new Shield(), new Scroll());
    }

    private static SceneObject ActionRow(DebugOption option)
    {
        var button = new Button();
        button.Clicked += option.Press;
        return Box(Label(option.Name, Plain, align: 0.5f)).Named(option.Name).Size(Rectangle.Fill, RowHeight)
            .On(static (brush, box) => brush.Panel(box, 10, Color.Hex(0x3F6E9E))).With(button);
    }

    private SceneObject ValueRow(DebugOption option)
    {
        var text = new Text { Style = Plain, Align = 0 };
        var value = Box().Full().With(text);
        var room = Box(value).Size(340, RowHeight).Pad(14, 0, 14, 0);
        TextField? field = null;
        if (option.CanWrite)
        {
            field = new TextField { Longest = 40 };
            field.Entered += written => _console.TryWrite(option, written);
            room.On(static (brush, box) => brush.Panel(box, 10, Color.Hex(0x0E131B))).With(field);
        }
        _values.Add((option, text, field));
        return Row(12, Box(Label(option.Name, Plain).At(0, 0.5f)).Size(Rectangle.Fill, RowHeight), room).Named(option.Name).Wide();
    }
}
