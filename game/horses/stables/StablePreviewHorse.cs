namespace GameCore.Gameplay.Breeding;

/// <summary>The horse on the stables screen. It stands on a turntable, and each kind of care is a small scene with a prop of its own.</summary>
public sealed class StablePreviewHorse : PreviewHorse
{
    private const float PropSeconds = 0.25f, TurnSeconds = 0.4f;
    private const float MealSeconds = 4.2f, SquashSeconds = 0.45f;
    private const float HeadComesUp = 0.25f; // how far into the movement of eating
    private const float StrokeSeconds = 0.55f, Outward = 0.6f; // the share of a stroke that touches the coat; the way back is through the air

    private static readonly Vector3 Squash = new(1.2f, 0.75f, 1.2f);
    private static readonly Curve SquashAndBack = new((0, 0), (0.3f, 1), (0.65f, -0.4f), (1, 0));

    private IAudioService _audioService = null!;
    private Routine _scene;
    private SceneObject? _prop;
    private Tween _squash;

    /// <summary>The horse itself, alone in an object on what is turned.</summary>
    public required SceneObject Figure { get; init; }

    public required Animator Animator { get; init; }
    public required SceneObject Feeder { get; init; }

    /// <summary>Each begins where it stands, and strokes along its forward direction.</summary>
    public required SceneObject Hand { get; init; }
    public required SceneObject Brush { get; init; }

    public required ParticleEmitter FeedVFX { get; init; }
    public required ParticleEmitter PetVFX { get; init; }
    public required ParticleEmitter WashVFX { get; init; }
    public required ParticleEmitter CheerVFX { get; init; }

    public AudioData? ChewSFX { get; init; }
    public AudioData? BrushSFX { get; init; }
    public AudioData? GreetSFX { get; init; }
    public AudioData? CheerSFX { get; init; }

    public override SceneObject Transform => Figure;

    /// <summary>Another horse knows nothing of what was done for the last one.</summary>
    public override void ApplyVisual(GrownStage stage, HorseVisualStyle style)
    {
        Interrupt();
        Horse.StopTweens();
        Animator.Play("Going", fade: 0);
        base.ApplyVisual(stage, style);
        Figure.Parent!.LocalScale = new(Enlarged(stage));
    }

    public void InteractFeeder()
    {
        Begin(Feeder, Eat());
        _squash.Finish();
        _squash = Feeder.Children[0].ScaleTo(Squash, SquashSeconds).With(SquashAndBack);
        FeedVFX.Play();
    }

    public void InteractPet() => Begin(Hand, Stroke(Hand, times: 3, reach: 0.22f, PetVFX, null));

    public void InteractWash() => Begin(Brush, Stroke(Brush, times: 4, reach: 0.55f, WashVFX, BrushSFX));

    public void Greet()
    {
        Interrupt();
        Animator.SetTrigger(Cues.Greet);
        Play(GreetSFX);
    }

    /// <summary>For a new level.</summary>
    public void Cheer()
    {
        CheerVFX.Play();
        Play(CheerSFX);
    }

    protected override void OnDisabled() => Interrupt();

    [Inject]
    private void Construct(IAudioService audioService) => _audioService = audioService;

    /// <summary>The horse turns to where its scene is seen best. A prop that is there already stays.</summary>
    private void Begin(SceneObject prop, IEnumerator<Wait> steps)
    {
        if (prop != _prop)
        {
            Interrupt();
            _prop = prop;
            prop.Active = true;
            prop.LocalScale = Vector3.Zero;
        }
        prop.StopTweens();
        prop.ScaleTo(1, PropSeconds).With(Ease.OutBack);
        Horse.StopTweens();
        Horse.TurnTo(OriginalRotation, TurnSeconds).With(Ease.InOutSine);
        _scene.Stop();
        _scene = Run(steps);
    }

    private void Interrupt()
    {
        _scene.Stop();
        _prop?.Active = false;
        _prop = null;
    }

    private IEnumerator<Wait> Eat()
    {
        var isHeadDown = Animator.State == "Eat" && Animator.Progress < HeadComesUp;
        if (!isHeadDown) Animator.Play("Eat", fade: 0.35f);
        yield return Wait.Seconds(MealSeconds / 3);
        Play(ChewSFX);
        yield return Wait.Seconds(MealSeconds * 2 / 3);
        yield return PutAway(Feeder);
    }

    private IEnumerator<Wait> Stroke(SceneObject prop, int times, float reach, ParticleEmitter effect, AudioData? sound)
    {
        var held = prop.Children[0];
        held.StopTweens();
        Animator.SetTrigger(Cues.Pet);
        effect.Play();
        for (var i = 0; i < times; i++)
        {
            Play(sound);
            yield return held.MoveLocalTo(new(0, 0, reach), StrokeSeconds * Outward).With(Ease.InOutSine).UntilEnd();
            yield return held.JumpLocalTo(default, height: 0.07f, StrokeSeconds * (1 - Outward)).UntilEnd();
        }
        Play(GreetSFX);
        yield return PutAway(prop);
    }

    /// <summary>True to scale, a foal would be lost on the turntable.</summary>
    private static float Enlarged(GrownStage stage) => stage switch
    {
        GrownStage.Child or GrownStage.Growing_0 => 1.45f,
        GrownStage.Growing_1 => 1.3f,
        GrownStage.Growing_2 => 1.12f,
        _ => 1,
    };

    private static Wait PutAway(SceneObject prop) => prop.ScaleTo(0, PropSeconds).With(Ease.InBack).UntilEnd();

    private void Play(AudioData? sound)
    {
        if (sound != null) _audioService.Play(sound);
    }
}
