/*
 * Shows a small panel with a code field, a login and a close button, and the version. The
 * constructor builds the content switched off, and the template hangs it under a canvas beside
 * this component. Show and Hide switch only that content, and the two events tell DeveloperPanel
 * to show or hide the tools.
 */
using static Engine.Tree;

namespace Kestrum.DeveloperUtilities;

/// <summary>Asks for the access code.</summary>
internal sealed class AccessPanel : Component
{
    private const int Order = 1002;

    private readonly TextField _password = new();
    private readonly SceneObject _content;
    private DevToolsConfig _config = null!;

    private AccessPanel()
    {
        var field = PlainLook.Input("AccessCode", _password).Size(200, PlainLook.RowHeight);
        var login = PlainLook.Button("AccessLogin", "OK", OnLoginButtonClicked);
        var buttons = Row(14, field, login, PlainLook.Button("AccessClose", "Close", OnCloseButtonClicked));
        var version = Label("", PlainLook.Text).Named("AccessVersion").With(new VersionDisplay());
        _content = Column(10, buttons.Wide(), version).Named("AccessPanel").Size(560, Rectangle.Fit).Pad(18).On(PlainLook.Panel).With(new Shield()).Off();
    }

    public static Template Template { get; } = new("Access", one =>
    {
        var panel = new AccessPanel();
        one.With(new Rectangle(), new Canvas { Order = Order }, panel).Add(panel._content);
    });

    public event Action? OnAccessGranted, OnExit;

    public void Show() => _content.Active = true;

    public void Hide() => _content.Active = false;

    [Inject]
    private void Construct(DevToolsConfig config) => _config = config;

    /// <summary>A wrong code changes nothing and says nothing.</summary>
    private void OnLoginButtonClicked()
    {
        // An empty configured code is refused before the comparison, so that an empty field cannot
        // match it.
        if (_config.AccessCode == "" || _password.Value != _config.AccessCode) return;
        Hide();
        OnAccessGranted?.Invoke();
    }

    private void OnCloseButtonClicked()
    {
        // Hides before raising the event, as the login does, so listeners find the panel already
        // closed.
        Hide();
        OnExit?.Invoke();
    }
}
