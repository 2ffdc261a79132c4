/*
 * Builds a tween sequence from the entries at each start and completes when it ends. Insert places
 * movements as tweens at the entry's time, and a zero-length call for everything else, which leads
 * to Cue. Cue then shows the effect, switches the loop and plays the sound. The cue delegates are
 * made once and reused, while the movements are created anew for each run.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>Plays a timeline of movements, effects and sounds, and goes on at its end. Broken off, it leaves everything where it is.</summary>
public sealed class PlaySimpleTransformAnimationInteractionBehavior : InteractionBehaviorBase
{
    private IPoolService _poolService = null!;
    private IAudioService _audioService = null!;
    private Tween _animationSequence;
    private Action? _complete;
    private Action[]? _cues; // what each entry does at its time, other than moving

    public SimpleTransformAnimation[] Animations { get; init; } = [];

    public override void StartInteraction()
    {
        // A run that is still going would move the same targets and complete the step as well.
        _animationSequence.Stop();
        var sequence = World.Tweens.Sequence();
        // Index i here belongs to Animations[i]; the array is not rebuilt, so entries replaced
        // later would keep their old cues.
        _cues ??= Array.ConvertAll(Animations, entry => (Action)(() => Cue(entry)));
        for (var i = 0; i < Animations.Length; i++) Insert(sequence, Animations[i], _cues[i]);
        _animationSequence = sequence.Tween.TiedTo(Object).OnComplete(_complete ??= CompleteInteraction);
    }

    public override void InterruptInteraction() => _animationSequence.Stop();

    private void Insert(Sequence sequence, SimpleTransformAnimation entry, Action cue)
    {
        var at = entry.InsertAtSeconds;
        // CanPlay is asked now, at the start, not when the entry's time comes; a target switched
        // on in between is still left out.
        if (entry.Position is { CanPlay: true } position) sequence.Insert(at, position.Move());
        if (entry.Rotation is { CanPlay: true } rotation) sequence.Insert(at, rotation.Turn());
        if (entry.Scale is { CanPlay: true } scale) sequence.Insert(at, scale.Scale());
        // A call is inserted only if Cue would have something to do. A new kind of part needs a
        // condition here as well as a branch there.
        if (entry is { VFX: not null } or { TweenComponent: not null } or { Audio.Audio.IsEmpty: false }) sequence.Insert(at, World.Tweens.Call(0, cue));
    }

    private void Cue(SimpleTransformAnimation entry)
    {
        if (entry.VFX is { } effect) Show(effect);
        if (entry.TweenComponent is { } loop) Switch(loop);
        if (entry.Audio is { Audio.IsEmpty: false } sound) Sound(sound);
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
        // Stopping first makes a loop that is already running begin anew.
        loop.Animation.StopAnimation();
        loop.Animation.PlayAnimation();
    }

    /// <summary>
    /// Cue has ruled out an empty list, on which the null-forgiving mark relies. Without a spawn
    /// point the sound comes from this object.
    /// </summary>
    private void Sound(AudioAnimationNode sound) => _audioService.Play(sound.Audio.GetRandom(World.LookChance)!, (sound.SpawnPoint ?? Object).Position);

    [Inject]
    private void Construct(IPoolService poolService, IAudioService audioService)
    {
        _poolService = poolService;
        _audioService = audioService;
    }
}
