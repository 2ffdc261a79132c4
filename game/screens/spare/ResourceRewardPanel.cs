/*
 * Shows one won resource as an icon and a plain count; Initialize overwrites both.
 */
namespace NewUI;

public sealed class ResourceRewardPanel : Component
{
    public required Text AmountText { get; init; }
    public required Image Image { get; init; }

    public void Initialize(CurrencyData currency, int count)
    {
        Image.Sprite = currency.Icon;
        AmountText.Value = $"{count}";
    }
}
