/// <summary>Some words to read, and to close again.</summary>
public sealed class PrivacyCard : BaseUI
{
    public required BaseButtonUI CloseButton { get; init; }

    public override void Initialize()
    {
        CloseButton.OnClicked += () => Hide();
        base.Initialize();
    }
}
