using System.Globalization;

/// <summary>A label that swells for a moment while it counts to its new value.</summary>
public sealed class BouncedNumberText : Component, IViewNumber
{
    private Tween _bounceTween;

    public required Text Text { get; init; }
    public SceneObject? BounceTarget { get; init; }
    public float ChangeTime { get; init; } = 0.5f;
    public float BounceScale { get; init; } = 1.15f;
    public float BounceTime { get; init; } = 0.15f;
    public string Format { get; init; } = "{0}";

    public void SetNumber(PlaceValueNumberInt start, PlaceValueNumberInt end)
    {
        if (!IsWorking)
        {
            SetNumberInstant(end);
            return;
        }
        Bounce();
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
        NumberSequenceGenerator.StartNumberSequence(this, start, end, ChangeTime, SetText, wholeNumbers);
    }

    public void SetNumberInstant(PlaceValueNumberInt value) => SetText(value.ToStringDisplay(","));

    public void SetNumberInstant(float value, bool wholeNumbers) => SetText(NumberSequenceGenerator.Write(value, wholeNumbers));

    private void SetText(string text) => Text.Value = string.Format(CultureInfo.InvariantCulture, Format, text);

    private void Bounce()
    {
        _bounceTween.Stop();
        var target = BounceTarget ?? Object;
        target.LocalScale = Vector3.One;
        _bounceTween = target.ScaleTo(BounceScale, BounceTime).With(Ease.OutQuad).Loop(2, LoopType.Yoyo);
    }
}
