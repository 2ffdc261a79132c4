using Content.Templates;

namespace Content.Garden;

/// <summary>Paper lanterns that rise around the square, one after the other, and drift off with the wind. Before the rider they fade.</summary>
internal sealed class SkyLanterns(Mesh lantern) : Component, IFrameStep
{
    private const int Count = 18;
    private const float Flight = 20, Unfolding = 1.2f; // seconds
    private const float Inner = 5, Outer = 10, FromHand = 1.6f, Sway = 0.2f; // metres
    private const float Folded = 0.01f;
    private const float Radius = 0.3f, Fading = 0.4f; // metres and seconds
    private const float GoldenAngle = 2.4f; // radians from one to the next, so that no two stand in a line
    private const int Shuffle = 7; // shares no divisor with the count, so that each gets a distance of its own

    private static readonly Vector3 Drift = new(0.08f, 0.3f, 0.04f);

    private View[] _lanterns = [];
    private float _time;

    protected override void OnCreated() =>
        _lanterns = [.. Enumerable.Range(0, Count).Select(_ => Object.AddChild("Sky lantern").Add(new View(lantern) { CastsShadow = false }))];

    void IFrameStep.FrameStep(float seconds)
    {
        _time = (_time + seconds) % Flight;
        for (var i = 0; i < Count; i++)
        {
            var age = (_time + Flight * i / Count) % Flight;
            var one = _lanterns[i].Object;
            one.LocalPosition = StartOf(i) + Drift * age + Vector3.UnitX * Sway * MathF.Sin(age + i);
            one.LocalScale = new(Math.Clamp(MathF.Min(age, Flight - age) / Unfolding, Folded, 1));
            _lanterns[i].Opacity = _lanterns[i].Opacity.Toward(BeforeRider.Is(World, one.Position, Radius) ? 0 : 1, seconds / Fading);
        }
    }

    private static Vector3 StartOf(int number)
    {
        var (sin, cos) = MathF.SinCos(number * GoldenAngle);
        var distance = float.Lerp(Inner, Outer, number * Shuffle % Count / (float)Count);
        return new(sin * distance, FromHand, cos * distance);
    }
}
