/*
 * Shows one line per currency under a holder and lifts the whole label while it is active.
 * Initialize has to come first: it remembers the resting place and size that Activate and
 * Deactivate aim at, and makes the lines that UpdateLabel looks up.
 */
namespace GameModules.ResourceSpending;

/// <summary>The price that floats over a spend area. It rises and grows while somebody pays.</summary>
public sealed class MoveableLabelWUI : Component
{
    private readonly Dictionary<CurrencyType, ResourceLabel> _labels = [];
    private Vector3 _rest, _restScale;

    /// <summary>Folds a line away once it is paid.</summary>
    public bool UseSmartLabel { get; init; } = true;

    public required SceneObject LabelsHolder { get; init; }
    public required Template ResourceLabelTemplate { get; init; }
    public float WorldMoveVertical { get; init; } = 0.5f;
    public float MoveDuration { get; init; } = 0.25f;
    public Easing MoveEase { get; init; } = Ease.OutBack;
    public float Scale { get; init; } = 1.2f;
    public float ScaleDuration { get; init; } = 0.25f;
    public Easing ScaleEase { get; init; } = Ease.OutBack;

    public void Initialize(IReadOnlyList<SpendAreaData.CostResource> resources)
    {
        _rest = Object.LocalPosition;
        _restScale = Object.LocalScale;
        foreach (var (currency, cost) in resources)
        {
            var label = ResourceLabelTemplate.Copy(Object.Container, LabelsHolder).Get<ResourceLabel>();
            label.LabelIMG.Sprite = currency.Icon;
            label.SetValue(cost);
            // Throws if a currency is listed twice.
            _labels.Add(currency.CurrencyType, label);
        }
    }

    /// <summary>
    /// Reckoned from the resting place, not the present one, so repeated calls do not climb higher.
    /// </summary>
    public void Activate() => MoveTo(_rest + Vector3.UnitY * WorldMoveVertical, _restScale * Scale);

    public void Deactivate() => MoveTo(_rest, _restScale);

    public void UpdateLabel(CurrencyType currency, PlaceValueNumberInt value)
    {
        // Throws for a currency that Initialize was not given.
        var label = _labels[currency];
        if (!label.IsExpanded) return;
        label.UpdateValue(value);
        if (UseSmartLabel && value <= 0) label.Fold();
    }

    private void MoveTo(Vector3 position, Vector3 scale)
    {
        // Ends the movement under way, so that rising and sinking do not pull at the label
        // together.
        Object.StopTweens();
        Object.MoveLocalTo(position, MoveDuration).With(MoveEase);
        Object.ScaleTo(scale, ScaleDuration).With(ScaleEase);
    }
}
