using static Engine.Tree;

namespace Kestrum.DeveloperUtilities;

/// <summary>Asks for the access code. The right one shows the tools, closing it hides them again.</summary>
public sealed class AccessPanel : Component
{
    private const int Order = 1002;

    private readonly TextField _password = new() { Longest = 4 };
    private readonly SceneObject _content, _tools;
    private DevToolsConfig _config = null!;

    private AccessPanel(Action toggleConsole)
    {
        var written = Box().Full().With(new Text { Style = PlainLook.Text });
        var field = Box(written).Named("AccessCode").Size(200, PlainLook.RowHeight).On(PlainLook.Field).With(_password);
        _content = Row(14, field, PlainLook.Button("AccessLogin", "OK", LogIn), PlainLook.Button("AccessClose", "Close", Close))
            .Named("AccessPanel")
            .Size(560, Rectangle.Fit)
            .Pad(18)
            .On(PlainLook.Panel).With(new Shield()).Off();
        _tools = Column(10, PlainLook.Button("ToolConsole", "Console", toggleConsole)).Named("DeveloperTools").Size(200, Rectangle.Fit).At(1, 0.5f, -20).Off();
    }

    public static SceneObject Build(Action toggleConsole)
    {
        var panel = new AccessPanel(toggleConsole);
        return Box(panel._tools, panel._content).Named("Access").With(new Canvas { Order = Order }, panel);
    }

    public void Show() => _content.Active = true;

    [Inject]
    private void Construct(DevToolsConfig config) => _config = config;

    /// <summary>A wrong code changes nothing and says nothing.</summary>
    private void LogIn()
    {
        if (_password.Value == _config.AccessCode) (_content.Active, _tools.Active) = (false, true);
    }

    private void Close() => _content.Active = _tools.Active = false;
}
