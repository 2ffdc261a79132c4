namespace Content.Templates;

/// <summary>Steam and smoke thin out while they would hide the rider, or what he is to clear away.</summary>
internal sealed class ShySteam : Component, ILateStep
{
    private const float Thin = 0.15f; // how much is left of it then
    private const float Seconds = 0.4f;
    private const float Wide = 1.5f, High = 3; // metres
    private const float Drift = 5; // also in metres

    private ParticleEmitter _steam = null!;
    private List<BreakableItem>? _things; // that it may hide
    private IPlayer? _player;

    void ILateStep.LateStep(float seconds) => _steam.Opacity = _steam.Opacity.Toward(IsInTheWay() ? Thin : 1, seconds / Seconds);

    protected override void OnStarted() => _steam = Object.Get<ParticleEmitter>();

    [Inject]
    private void Construct(IPlayer? player = null) => _player = player;

    private bool IsInTheWay()
    {
        if (World.Views.Camera?.Object.Position is not { } eye) return false;
        if (_player?.CurrentMoveController is { } rider && IsBefore(rider.Transform.Position, eye)) return true;
        _things ??= World.All<BreakableItem>().FindAll(thing => Vector3.Distance(thing.Object.Position, Object.Position) < Drift);
        foreach (var thing in _things)
            if (thing is { IsAskedFor: true, IsDestroyed: false } && thing.IsAlive() && IsBefore(thing.Object.Position, eye)) return true;
        return false;
    }

    private bool IsBefore(Vector3 spot, Vector3 eye)
    {
        var seen = spot + Vector3.UnitY * Views.Breast;
        var (way, spring) = (eye - seen, Object.Position - seen);
        var nearest = way * Segments.Share(Vector3.Zero, way with { Y = 0 }, spring with { Y = 0 });
        var isBeside = Vector3.Distance(nearest with { Y = 0 }, spring with { Y = 0 }) < Wide + _steam.Look.Spread.X / 2;
        return isBeside && nearest.Y > spring.Y - Views.Breast && nearest.Y < spring.Y + High;
    }
}
