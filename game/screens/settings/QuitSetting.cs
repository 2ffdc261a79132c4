namespace Kestrum.UI.SettingsUI;

/// <summary>Closes the game. Whatever was done is stored by then.</summary>
public sealed class QuitSetting : Component
{
    private Host _host = null!;

    public required BaseButtonUI Button { get; init; }

    [Inject]
    private void Construct(Host host) => _host = host;

    protected override void OnCreated() => Button.OnClicked += _host.Quit;

    protected override void OnDestroyed() => Button.OnClicked -= _host.Quit;
}
