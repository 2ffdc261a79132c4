/// <summary>Some words to read, and to close again.</summary>
public sealed class PrivacyCard : BaseUI
{
    public required BaseButtonUI CloseButton { get; init; }
    public required Text Words { get; init; }

    /// <summary>What there is to say depends on whom the game may talk to.</summary>
    public required Func<Addresses, string> WordsFor { get; init; }

    public override void Initialize()
    {
        Words.Value = WordsFor(World.Container.Find<Addresses>() ?? new());
        CloseButton.OnClicked += () => Hide();
        base.Initialize();
    }
}
