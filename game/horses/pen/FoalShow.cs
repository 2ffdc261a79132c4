namespace GameCore.Gameplay.Breeding;

/// <summary>
/// What the records get through in one frame, told in a few seconds and from close by: the parents meet, the foal finds its
/// legs between them and grows, and they leave. It changes nothing but views, so it may break off at any moment.
/// </summary>
public sealed class FoalShow : Component
{
    private const float Meeting = 1.5f, FirstSteps = 2.9f, EachStage = 0.6f, Admiring = 1.1f, PopSeconds = 0.45f;

    private static readonly GrownStage[] Stages = [GrownStage.Growing_0, GrownStage.Growing_1, GrownStage.Growing_2, GrownStage.Grown];

    private BreedingSpot _spot = null!;
    private BreedingSpotWUI _panels = null!;
    private ICameraController _camera = null!;
    private IPoolService _pools = null!;
    private IAudioService _audio = null!;
    private Routine _show;

    /// <summary>What the camera looks at.</summary>
    public required SceneObject Middle { get; init; }

    /// <summary>From there to the camera.</summary>
    public required Vector3 CameraOffset { get; init; }

    /// <summary>A horse comes or goes.</summary>
    public required Template Poof { get; init; }

    public required Template Birth { get; init; }

    /// <summary>For a foal that is rare, or better.</summary>
    public required Template Festival { get; init; }

    public bool IsPlaying => _show.IsRunning;

    /// <summary>With the views of the pen's context.</summary>
    public void Play(Rarity rarity)
    {
        _show = Run(Tell(rarity));
        _camera.ShowCloseUp(Middle, CameraOffset, () => IsPlaying);
    }

    [Inject]
    private void Construct(BreedingSpot spot, BreedingSpotWUI panels, ICameraController camera, IPoolService pools, IAudioService audio)
    {
        _spot = spot;
        _panels = panels;
        _camera = camera;
        _pools = pools;
        _audio = audio;
    }

    private IEnumerator<Wait> Tell(Rarity rarity)
    {
        var foal = _spot.Context.ChildHorse!;
        BreedingHorse[] parents = [.. new[] { _spot.Context.FirstParentHorse, _spot.Context.SecondParentHorse }.OfType<BreedingHorse>()];
        foal.Object.Active = false;
        Meet(parents);
        yield return Wait.Seconds(Meeting);

        Welcome(foal, parents);
        yield return Wait.Seconds(FirstSteps);

        _spot.HorseLovingVFX.Stop();
        _panels.ShowStages(Stages[0]);
        for (var i = 1; i < Stages.Length; i++)
        {
            foal.SetGrowingStage(Stages[i]);
            _panels.UpdateGrowingUI(Stages[i - 1], Stages[i]);
            _audio.Play(_spot.HorseGrowSFX, foal.Object.Position);
            yield return Wait.Seconds(EachStage);
        }

        Move(foal, Cues.Greet);
        if (rarity >= Rarity.Rare) Burst(Festival, foal);
        yield return Wait.Seconds(Admiring);

        foreach (var parent in parents) Burst(Poof, parent);
        _spot.DespawnParents();
    }

    private void Meet(BreedingHorse[] parents)
    {
        foreach (var parent in parents)
        {
            Pop(parent, Poof);
            Move(parent, Cues.Greet);
        }
        _spot.HorseLovingVFX.Play();
        _audio.Play(_spot.HorseLovingSFX, Middle.Position);
    }

    private void Welcome(BreedingHorse foal, BreedingHorse[] parents)
    {
        foal.Object.Active = true;
        Pop(foal, Birth);
        Move(foal, Cues.Wobble);
        foreach (var parent in parents) Move(parent, Cues.Nuzzle);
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
