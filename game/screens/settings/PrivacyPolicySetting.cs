/*
 * Opens the privacy menu at a click. The handler is a named method so that OnDestroyed can take
 * off the same one that OnCreated put on.
 */
namespace GameCore;

/// <summary>Leads to what the player may know about his privacy.</summary>
public sealed class PrivacyPolicySetting : Component
{
    private IPrivacy _privacy = null!;

    public required BaseButtonUI Button { get; init; }

    public void OpenPrivacyPolicy() => _privacy.OpenPrivacyMenu();

    [Inject]
    private void Construct(IPrivacy privacy) => _privacy = privacy;

    protected override void OnCreated() => Button.OnClicked += OpenPrivacyPolicy;

    protected override void OnDestroyed() => Button.OnClicked -= OpenPrivacyPolicy;
}
