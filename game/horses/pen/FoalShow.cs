namespace GameCore.Gameplay.Breeding;

/// <summary>
/// What the records get through in one frame takes its time here. The parents meet and the foal finds its legs between them; it romps
/// beside them until the rider steps closer, and then grows before her eyes. That changes nothing but views, so it may break off at any moment.
/// </summary>
public sealed class FoalShow : Component
{
    private const float Meeting = 1.5f, FirstSteps = 2.9f, EachStage = 1, Admiring = 1.2f, PopSeconds = 0.45f;

    private static readonly GrownStage[] Stages = [GrownStage.Growing_0, GrownStage.Growing_1, GrownStage.Growing_2, GrownStage.Grown];

    private BreedingSpot _spot = null!;
    private BreedingSpotWUI _panels = null!;
    private ICameraController _camera = null!;
    private IPoolService _pools = null!;
    private IAudioService _audio = null!;
    private Routine _show, _romp;

    /// <summary>What the camera looks at.</summary>
    public required SceneObject Middle { get; init; }

    /// <summary>From there to the camera.</summary>
    public required Vector3 CameraOffset { get; init; }

    /// <summary>Where the foal hops about, as seen from where it was born.</summary>
    public required Vector3[] Playground { get; init; }

    /// <summary>A horse comes or goes.</summary>
    public required Template Poof { get; init; }

    public required Template Birth { get; init; }

    /// <summary>For a foal that is rare, or better.</summary>
    public required Template Festival { get; init; }

    public event Action? OnGrown;

    public bool IsPlaying => _show.IsRunning;

    private BreedingHorse Foal => _spot.Context.ChildHorse!;

    public void PlayBirth() => Play(BeBorn());

    /// <summary>Goes on until the foal grows. The player does meanwhile what he likes.</summary>
    public void PlayRomp() => _romp = Run(Romp());

    public void PlayGrowing(Rarity rarity, Action onGrown) => Play(Grow(rarity, onGrown));

    [Inject]
    private void Construct(BreedingSpot spot, BreedingSpotWUI panels, ICameraController camera, IPoolService pools, IAudioService audio)
    {
        _spot = spot;
        _panels = panels;
        _camera = camera;
        _audio = audio;
        _pools = pools;
    }

    private void Play(IEnumerator<Wait> act)
    {
        _show = Run(act);
        _camera.ShowCloseUp(Middle, CameraOffset, () => IsPlaying);
    }

    private IEnumerator<Wait> BeBorn()
    {
        var foal = Foal;
        foal.Object.Active = false;
        foreach (var parent in _spot.Context.Parents)
        {
            Pop(parent, Poof);
            Move(parent, Cues.Greet);
        }
        _spot.HorseLovingVFX.Play();
        _audio.Play(_spot.HorseLovingSFX, Middle.Position);
        yield return Wait.Seconds(Meeting);

        foal.Object.Active = true;
        Pop(foal, Birth);
        Move(foal, Cues.Wobble);
        foreach (var parent in _spot.Context.Parents) Move(parent, Cues.Nuzzle);
        yield return Wait.Seconds(FirstSteps);
        _spot.HorseLovingVFX.Stop();
    }

    private IEnumerator<Wait> Romp()
    {
        const float Turning = 0.3f, Height = 0.35f, Flight = 0.9f;
        var foal = Foal;
        var home = Foal.Object.LocalPosition;
        var pause = new Vector2(0.7f, 2.4f);
        for (; ; )
        {
            foreach (var spot in Playground)
            {
                yield return Wait.Seconds(pause.GetRandom(World.LookChance));
                var way = home + spot - foal.Object.LocalPosition;
                yield return foal.Object.TurnLocalTo(Angles.Look(way), Turning).UntilEnd();
                Move(foal, Cues.Jump);
                yield return foal.Object.JumpLocalTo(home + spot, Height, Flight).UntilEnd();
            }
            foreach (var parent in _spot.Context.Parents) Move(parent, Cues.Nuzzle);
        }
    }

    private IEnumerator<Wait> Grow(Rarity rarity, Action onGrown)
    {
        _romp.Stop();
        var foal = Foal;
        foal.Object.TurnLocalTo(Angles.Look((_spot.BesideFoal - foal.Object.Parent!.LocalPosition).WithY(0)), PopSeconds); // to whoever has come
        Move(foal, Cues.Nuzzle);
        yield return Wait.Seconds(Meeting);

        _panels.ShowStages(Stages[0]);
        for (var i = 1; i < Stages.Length; i++)
        {
            foal.SetGrowingStage(Stages[i]);
            _panels.UpdateGrowingUI(Stages[i - 1], Stages[i]);
            _audio.Play(_spot.HorseGrowSFX, foal.Object.Position);
            yield return Wait.Seconds(EachStage);
        }

        Move(foal, Cues.Greet);
        OnGrown?.Invoke();
        if (rarity >= Rarity.Rare) Burst(Festival, foal);
        yield return Wait.Seconds(Admiring);
        _spot.Context.IsChildSmall = false;
        onGrown();
    }

    private void Pop(BreedingHorse horse, Template effect)
    {
        horse.Object.ScaleTo(1, PopSeconds).From(new Vector3(0.4f)).With(Ease.OutBack);
        Burst(effect, horse);
    }

    private void Burst(Template effect, BreedingHorse at)
    {
        const float Lasts = 4;
        _pools.SpawnAndDespawnInTime(effect, Lasts, at.Object.Position, Quaternion.Identity);
    }

    private static void Move(BreedingHorse horse, Cue movement) => horse.VisualController.Root.SetTrigger(movement);
}
