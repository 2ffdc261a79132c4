namespace GameCore.Gameplay;

/// <summary>Builds a place at its moment in a scripted scene.</summary>
internal sealed class CurvePlaceBuilderTween : CurveTweenBase
{
    private Tween _pending;

    public required PlaceBuilder PlaceBuilder { get; init; }

    /// <summary>Seconds of real time.</summary>
    public float Delay { get; init; }

    protected override void OnPlay(Action? onComplete)
    {
        _pending.Stop();
        if (Delay > 0) _pending = World.Tweens.Call(Delay, Build).InRealTime().TiedTo(Object);
        else Build();

        void Build()
        {
            PlaceBuilder.Build();
            onComplete?.Invoke();
        }
    }

    protected override void OnStop() => _pending.Stop();
}
