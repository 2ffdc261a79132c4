namespace Content.Riders;

/// <summary>Grows from nothing whenever its object appears.</summary>
internal sealed class SpringsUp : Component
{
    private const float Seconds = 0.45f, Seed = 0.05f;

    protected override void OnEnabled() => Object.ScaleTo(1, Seconds).From(new Vector3(Seed)).With(Ease.OutBack);
}
