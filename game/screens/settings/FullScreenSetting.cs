namespace Kestrum.UI.SettingsUI;

/// <summary>Fills the screen with the game, or gives the window back its frame.</summary>
public sealed class FullScreenSetting : Component
{
    private Host _host = null!;

    public required BaseButtonUI Button { get; init; }

    [Inject]
    private void Construct(Host host) => _host = host;

    protected override void OnCreated() => Button.OnClicked += _host.TurnFullScreen;

    protected override void OnDestroyed() => Button.OnClicked -= _host.TurnFullScreen;
}
