namespace GameCore.UI;

/// <summary>Tells what the pony has collected so far, whenever it is switched on.</summary>
public sealed class PonyCollectedMoneyText : Component
{
    private ISaveService _saveService = null!;

    public required Text Text { get; init; }
    public string Format { get; init; } = "{0}";
    public string SaveKey { get; init; } = PonyCollectManagerOffer.PonyCollectSaveKey;

    /// <summary>Otherwise it hides while that is nothing.</summary>
    public bool ShowInZero { get; init; }

    [Inject]
    private void Construct(ISaveService saveService) => _saveService = saveService;

    public void Refresh()
    {
        var sum = _saveService.Load<PonyCollectManagerOffer.SaveCollectedData>(SaveKey).AssistantMoneyCollected;
        Object.LocalScale = sum > 0 || ShowInZero ? Vector3.One : Vector3.Zero;
        Text.Value = string.Format(Format, $"{sum:short}");
    }

    protected override void OnEnabled() => Refresh();
}
