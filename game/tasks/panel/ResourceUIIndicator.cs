namespace GameCore.Gameplay.Tasks;

/// <summary>One currency that a mission costs: what is lacking, or a tick.</summary>
public sealed class ResourceUIIndicator : Component
{
    private const int Exactly = 10_000;

    private TweenPV? _counter;
    private PlaceValueNumberInt? _currentValue;
    private Tween _change;
    private bool _isPaid;

    public required SceneObject CheckIcon { get; init; }
    public required Image Icon { get; init; }
    public required Text ResourceTMP { get; init; }

    /// <summary>Says that the rest only has to be fetched from the saw.</summary>
    public SceneObject? SawNotice { get; init; }
    public float CheckIconShowDuration { get; init; } = 0.3f;
    public Easing CheckIconShowEase { get; init; } = Ease.OutBack;
    public float CheckIconHideDuration { get; init; } = 0.2f;
    public Easing CheckIconHideEase { get; init; } = Ease.InBack;
    public float CounterTextChangeDuration { get; init; } = 0.5f;
    public float TextShowDuration { get; init; } = 0.2f;
    public float TextHideDuration { get; init; } = 0.2f;

    public void SetCheckMark(bool isPaid)
    {
        if (_isPaid == isPaid) return;
        _isPaid = isPaid;
        if (isPaid) ShowCheckMark();
        else HideCheckMark();
    }

    public void SetIcon(Sprite? icon) => Icon.Sprite = icon;

    /// <summary>Counts from what it shows to this; the first amount stands there at once.</summary>
    public void SetResource(PlaceValueNumberInt amount)
    {
        if (_currentValue is { } shown) (_counter ??= new(World, Write)).PlaceValue(shown, amount, CounterTextChangeDuration);
        else Write(amount);
    }

    /// <summary>It may have served for another price, and still wear its tick.</summary>
    public void Begin()
    {
        _change.Stop();
        _counter?.Stop();
        _currentValue = null;
        _isPaid = false;
        CheckIcon.Active = false;
        ResourceTMP.Opacity = 1;
    }

    private void ShowCheckMark()
    {
        _change.Stop();
        _change = World.Tweens.Sequence()
            .Append(ResourceTMP.FadeTo(0, TextHideDuration)).Call(() => CheckIcon.Active = true)
            .Append(CheckIcon.ScaleTo(1, CheckIconShowDuration).From(Vector3.Zero).With(CheckIconShowEase));
    }

    private void HideCheckMark()
    {
        _change.Stop();
        _change = World.Tweens.Sequence()
            .Append(CheckIcon.ScaleTo(0, CheckIconHideDuration).With(CheckIconHideEase)).Call(() => CheckIcon.Active = false)
            .Append(ResourceTMP.FadeTo(1, TextShowDuration));
    }

    private void Write(PlaceValueNumberInt amount)
    {
        _currentValue = amount;
        if (amount < Exactly) ResourceTMP.Write($"{amount:grouped}"); // a rounded rest looks as if the purse did not count
        else ResourceTMP.Write($"{amount:price}");
    }
}
