namespace Content.Places;

/// <summary>How much lies on a pile just now, so that whoever serves sees what it is for.</summary>
/// <param name="pile">Of coins.</param>
/// <param name="label">Where that is written.</param>
/// <param name="otherwise">What stands there while nothing lies there, if anything.</param>
internal sealed class Gathered(IncomeHolder pile, BouncedNumberText label, string otherwise) : Component
{
    private const float CountTime = 0.5f; // seconds

    private TweenPV? _count;
    private PlaceValueNumberInt _shown;

    protected override void OnCreated() => pile.OnIncomeChanged += Show;

    protected override void OnStarted() => Show();

    protected override void OnDestroyed()
    {
        pile.OnIncomeChanged -= Show;
        _count?.Stop();
    }

    private void Show()
    {
        var now = pile.GetCurrentIncome();
        label.Object.Active = now > 0 || otherwise.Length > 0;
        if (now > _shown) label.Bounce();
        _count ??= new TweenPV(World, Write);
        _count.PlaceValue(_shown, now, now > _shown ? CountTime : 0);
        _shown = now;
    }

    private void Write(PlaceValueNumberInt amount)
    {
        if (amount > 0) label.Text.Write($"{amount:grouped} to pick up");
        else label.Text.Value = otherwise;
    }
}
