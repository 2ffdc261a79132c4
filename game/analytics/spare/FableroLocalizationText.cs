namespace FableroSpace;

/// <summary>Puts a text of the configuration in place of the one that was authored, if there is one.</summary>
internal sealed class FableroLocalizationText : Component
{
    private FableroLocalization _localization = null!;

    public required string Key { get; init; }
    public required Text Label { get; init; }
    public TextTransformation TextTransformation { get; init; }

    protected override void OnStarted()
    {
        var text = _localization.Has(Key) ? _localization.GetLocalizedText(Key) : Label.Value;
        Label.Value = TextTransformation switch
        {
            TextTransformation.ToLower => text.ToLowerInvariant(),
            TextTransformation.ToUpper => text.ToUpperInvariant(),
            _ => text,
        };
    }

    [Inject]
    private void Construct(FableroLocalization localization) => _localization = localization;
}
