namespace GameCore.Gameplay.Currency;

/// <summary>What goes in slides up to the blade and what comes out slides away from it, once for each unit, while dust flies.</summary>
public sealed class SawConverterTool : Component, IResourceConverterTool
{
    private const float HalfWay = 0.5f;

    private Tween _cycle;
    private float _speed = 1, _share;

    public required SceneObject Input { get; init; }
    public required SceneObject Output { get; init; }
    public ParticleEmitter? ProcessVFX { get; init; }

    /// <summary>From the middle to either end, in metres.</summary>
    public float Reach { get; init; } = 1.5f;

    /// <summary>Seconds for one unit at speed 1.</summary>
    public float Duration { get; init; } = 2;

    public void StartWork()
    {
        if (_cycle.IsRunning) return;
        ProcessVFX?.Play();
        _cycle = World.Tweens.Number(0, 1, Duration / _speed, Move).With(Ease.Linear).Loop(Tween.Endless).TiedTo(Object);
    }

    public void StopWork()
    {
        _cycle.Stop();
        ProcessVFX?.Stop();
        Input.Active = false;
        Output.Active = false;
    }

    public void SetSpeed(float speed) => _speed = speed;

    public float GetNormalizedProgress() => _cycle.IsRunning ? _share % 1 : 0;

    protected override void OnDisabled() => StopWork();

    private void Move(float share)
    {
        _share = share;
        Input.Active = share < HalfWay;
        Output.Active = share >= HalfWay;
        if (share < HalfWay) Input.LocalPosition = Input.LocalPosition with { X = -Reach * (1 - share / HalfWay) };
        else Output.LocalPosition = Output.LocalPosition with { X = Reach * (share - HalfWay) / HalfWay };
    }
}
