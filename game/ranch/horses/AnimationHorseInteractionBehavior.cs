namespace GameCore.Gameplay.Interactable;

/// <summary>Lets the horse do something, and gives it time for it.</summary>
public sealed class AnimationHorseInteractionBehavior : HorseInteractionBehavior
{
    private Routine _playing;
    private IEnumerable<Wait>? _play;

    /// <summary>The name of the parameter.</summary>
    public required string Hash { get; init; }

    /// <summary>A trigger, or a flag that takes <see cref="BoolValue"/>.</summary>
    public AnimatorParameterType ParameterType { get; init; } = AnimatorParameterType.Trigger;

    public bool BoolValue { get; init; } = true;

    /// <summary>Seconds of real time.</summary>
    public float AnimationDuration { get; init; } = 0.1f;

    public override void InterruptInteraction() => _playing.Stop();

    protected override void Start(IServedHorse horse)
    {
        if (ParameterType == AnimatorParameterType.Bool) horse.SetBool(new(Hash), BoolValue);
        else horse.SetTrigger(new(Hash));
        World.Routines.Replace(ref _playing, _play ??= Play());
    }

    private IEnumerable<Wait> Play()
    {
        yield return Wait.RealSeconds(AnimationDuration);
        CompleteInteraction();
    }
}
