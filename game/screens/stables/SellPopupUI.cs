namespace GameCore.UI;

/// <summary>Asks whether a horse is really to be sold. If so, coins fly to the purse, and the sale is made when the first one lands.</summary>
public sealed class SellPopupUI : StablesPopupUI
{
    private const int Coins = 10;
    private const float Scatter = 100;

    private Action? _confirmCallback;

    public required HorseStableCellUI Cell { get; init; }
    public required Text NameText { get; init; }
    public required Text PriceText { get; init; }

    /// <summary>Says what the player loses.</summary>
    public required Text WarningText { get; init; }

    /// <summary>The answer that lies at hand.</summary>
    public required SimpleButtonUI KeepButton { get; init; }

    /// <summary>Its holder is where the coins land.</summary>
    public required UIParticleAnimator ParticleAnimator { get; init; }

    public required Sprite MoneyIcon { get; init; }
    public required Rectangle MoneyStartPoint { get; init; }

    public void Show(HorseSaveData horse, string price, string warning, Action onConfirmed)
    {
        _confirmCallback = onConfirmed;
        Open();
        Cell.Bind(horse);
        NameText.Value = horse.Personal.Name;
        PriceText.Value = $"+ {price}";
        WarningText.Value = warning;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        KeepButton.OnClicked += Dismiss;
    }

    protected override void OnConfirmed()
    {
        var sale = _confirmCallback;
        var start = ParticleAnimator.Holder.Rectangle.FromWindow(MoneyStartPoint.OnWindow.Middle);
        for (var i = 0; i < Coins; i++) ParticleAnimator.PlayLocal(start + new Vector2(AnyOffset(), AnyOffset()), default, MoneyIcon, () => Land(sale));
    }

    protected override void Forget()
    {
        base.Forget();
        _confirmCallback = null;
    }

    private float AnyOffset() => float.Lerp(-Scatter, Scatter, World.LookChance.NextSingle());

    /// <summary>A late coin has nothing to do with the next horse that is asked about.</summary>
    private void Land(Action? sale)
    {
        if (sale != _confirmCallback) return;
        Hide();
        sale?.Invoke();
    }
}
