namespace Content.Garden;

/// <summary>Paper lanterns that rise around the square, one after the other, and drift off with the wind.</summary>
internal sealed class SkyLanterns(Mesh lantern) : Component, IFrameStep
{
    private const int Count = 18;
    private const float Flight = 20, Unfolding = 1.2f; // seconds
    private const float Inner = 5, Outer = 10, FromHand = 1.6f;

    private static readonly Vector3 Drift = new(0.08f, 0.3f, 0.04f);

    private SceneObject[] _lanterns = [];
    private float _time;

    protected override void OnCreated() =>
        _lanterns = [.. Enumerable.Range(0, Count).Select(_ => Object.AddChild("Sky lantern").With(new View(lantern) { CastsShadow = false }))];

    void IFrameStep.FrameStep(float seconds)
    {
        _time = (_time + seconds) % Flight;
        for (var i = 0; i < Count; i++)
        {
            var age = (_time + Flight * i / Count) % Flight;
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var start = new Vector3(sin, 0, cos) * float.Lerp(Inner, Outer, i * 7 % Count / (float)Count) + Vector3.UnitY * FromHand;
            _lanterns[i].LocalPosition = start + Drift * age + Vector3.UnitX * 0.2f * MathF.Sin(age + i);
            _lanterns[i].LocalScale = new(Math.Clamp(MathF.Min(age, Flight - age) / Unfolding, 0.01f, 1));
        }
    }
}
