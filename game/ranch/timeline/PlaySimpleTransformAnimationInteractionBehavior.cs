namespace GameCore.Gameplay.Interactable;

/// <summary>Plays a timeline of movements, effects and sounds, and goes on at its end. Broken off, it leaves everything where it is.</summary>
public sealed class PlaySimpleTransformAnimationInteractionBehavior : InteractionBehaviorBase
{
    private IPoolService _poolService = null!;
    private IAudioService _audioService = null!;
    private Tween _animationSequence;

    public IReadOnlyList<SimpleTransformAnimation> Animations { get; init; } = [];

    public override void StartInteraction()
    {
        _animationSequence.Stop();
        var sequence = World.Tweens.Sequence();
        foreach (var entry in Animations) Insert(sequence, entry);
        _animationSequence = sequence.Tween.TiedTo(Object).OnComplete(CompleteInteraction);
    }

    public override void InterruptInteraction() => _animationSequence.Stop();

    private void Insert(Sequence sequence, SimpleTransformAnimation entry)
    {
        var at = entry.InsertAtSeconds;
        if (entry.Position is { CanPlay: true } position) sequence.Insert(at, position.Move());
        if (entry.Rotation is { CanPlay: true } rotation) sequence.Insert(at, rotation.Turn());
        if (entry.Scale is { CanPlay: true } scale) sequence.Insert(at, scale.Scale());
        if (entry.VFX is { } effect) sequence.Insert(at, World.Tweens.Call(0, () => Show(effect)));
        if (entry.TweenComponent is { } loop) sequence.Insert(at, World.Tweens.Call(0, () => Switch(loop)));
        if (entry.Audio is { Audio.IsEmpty: false } sound) sequence.Insert(at, World.Tweens.Call(0, () => Sound(sound)));
    }

    private void Show(VFXAnimationNode effect) =>
        _poolService.SpawnAndDespawnInTime<ParticleEmitter>(effect.VFX, effect.Lifetime, effect.SpawnPoint.Position, effect.SpawnPoint.Rotation).Play();

    private static void Switch(TweenComponentNode loop)
    {
        if (loop.PlayMode == InteractablePlayMode.Stop)
        {
            loop.Animation.PauseAnimation();
            return;
        }
        loop.Animation.StopAnimation();
        loop.Animation.PlayAnimation();
    }

    private void Sound(AudioAnimationNode sound) => _audioService.Play(sound.Audio.GetRandom(World.Chance)!, (sound.SpawnPoint ?? Object).Position);

    [Inject]
    private void Construct(IPoolService poolService, IAudioService audioService) => (_poolService, _audioService) = (poolService, audioService);
}
