/// <summary>A label that swells for a moment while it counts to its new value.</summary>
public sealed class BouncedNumberText : Component, IViewNumber
{
    private Tween _bounceTween;
    private string? _goal; // where the last count ends

    public required Text Text { get; init; }
    public SceneObject? BounceTarget { get; init; }
    public float ChangeTime { get; init; } = 0.5f;
    public float BounceScale { get; init; } = 1.15f;
    public float BounceTime { get; init; } = 0.15f;
    public string Format { get; init; } = "{0}";

    public void SetNumber(PlaceValueNumberInt start, PlaceValueNumberInt end)
    {
        // A count needs a working owner, so without one the end value is written at once.
        if (!IsWorking)
        {
            SetNumberInstant(end);
            return;
        }
        Bounce();
        // The same text the count writes last, kept so that OnDisabled can put it there if the
        // count is cut short.
        _goal = end.ToStringDisplay(",");
        NumberSequenceGenerator.StartNumberSequence(this, start, end, ChangeTime, SetText);
    }

    public void SetNumber(float start, float end, bool wholeNumbers)
    {
        if (!IsWorking)
        {
            SetNumberInstant(end, wholeNumbers);
            return;
        }
        Bounce();
        _goal = NumberSequenceGenerator.Write(end, wholeNumbers);
        NumberSequenceGenerator.StartNumberSequence(this, start, end, ChangeTime, SetText, wholeNumbers);
    }

    /// <summary>
    /// The goal is kept without Format, which SetText puts around it each time.
    /// </summary>
    public void SetNumberInstant(PlaceValueNumberInt value) => SetText(_goal = value.ToStringDisplay(","));

    public void SetNumberInstant(float value, bool wholeNumbers) => SetText(_goal = NumberSequenceGenerator.Write(value, wholeNumbers));

    public void Bounce()
    {
        // A stopped swell leaves the scale part way, hence the reset to one. Two yoyo loops then
        // go up to 1.15 and back, 0.3 seconds in all by default.
        _bounceTween.Stop();
        var target = BounceTarget ?? Object;
        target.LocalScale = Vector3.One;
        _bounceTween = target.ScaleTo(BounceScale, BounceTime).With(Ease.OutQuad).Loop(2, LoopType.Yoyo);
    }

    /// <summary>A count ends with its object's activity, wherever it is.</summary>
    protected override void OnDisabled()
    {
        // Before the first number there is no goal, and the label keeps the text it has.
        if (_goal != null) SetText(_goal);
    }

    private void SetText(string text) => Text.Value = string.Format(Format, text);
}
