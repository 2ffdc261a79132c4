namespace Content.Places;

/// <summary>How much lies on a pile just now, so that whoever serves sees what it is for.</summary>
internal sealed class Gathered(IncomeHolder pile, BouncedNumberText amount) : Component
{
    private PlaceValueNumberInt _shown;

    protected override void OnCreated() => pile.OnIncomeChanged += Show;

    protected override void OnStarted() => Show();

    protected override void OnDestroyed() => pile.OnIncomeChanged -= Show;

    private void Show()
    {
        var now = pile.GetCurrentIncome();
        amount.Object.Active = now > 0;
        if (now > _shown) amount.SetNumber(_shown, now);
        else amount.SetNumberInstant(now);
        _shown = now;
    }
}
