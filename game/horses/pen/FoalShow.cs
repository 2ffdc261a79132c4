namespace GameCore.Gameplay.Breeding;

/// <summary>
/// What the records get through in one frame takes its time here. The parents meet and the foal finds its legs between them; it romps
/// beside them until the rider steps closer and strokes it, and then grows before her eyes. That changes nothing but views, so it may break off,
/// or be skipped, at any moment.
/// </summary>
public sealed class FoalShow : Component
{
    private const float Meeting = 1.5f, FirstSteps = 7, PopSeconds = 0.45f;
    private const float Nearer = 0.8f, Over = 1.1f, LeaningIn = 1.1f; // of the way to the camera, and metres above the newborn: its parents keep their heads
    private const float Stroking = 3.2f, EachStage = 2, Admiring = 2.4f;
    private const float ShortStroking = 1.4f, EachShortStage = 1, ShortAdmiring = 1.4f; // for who knows it by heart

    private static readonly GrownStage[] Stages = [GrownStage.Growing_0, GrownStage.Growing_1, GrownStage.Growing_2, GrownStage.Grown];

    private BreedingSpot _spot = null!;
    private BreedingSpotWUI _panels = null!;
    private ICameraController _camera = null!;
    private IPoolService _pools = null!;
    private IAudioService _audio = null!;
    private Routine _show, _romp;
    private Vector3 _middle; // of the picture, until the camera leans in to the newborn
    private Action? _end;

    /// <summary>What the camera looks at, while the foal is born and while it is stroked and grows.</summary>
    public required InSight Birth { get; init; }
    public required InSight Hello { get; init; }

    /// <summary>From there to the camera.</summary>
    public required Vector3 CameraAtBirth { get; init; }
    public required Vector3 CameraAtHello { get; init; }

    public required IFoalFriend Friend { get; init; }

    /// <summary>Where the foal hops about, as seen from where it was born.</summary>
    public required Vector3[] Playground { get; init; }

    /// <summary>A horse comes or goes.</summary>
    public required Template Poof { get; init; }

    public required Template Newborn { get; init; }

    /// <summary>For a foal that is rare, or better.</summary>
    public required Template Festival { get; init; }

    public bool IsPlaying => _show.IsRunning;

    private BreedingHorse Foal => _spot.Context.ChildHorse!;

    public void PlayBirth()
    {
        Friend.StepOut();
        Birth.Object.StopTweens();
        Birth.Object.LocalPosition = _middle;
        Play(BeBorn(), Birth, CameraAtBirth, ShowNewborn);
    }

    /// <summary>Goes on until the foal grows. The player does meanwhile what he likes.</summary>
    public void PlayRomp() => _romp = Run(Romp());

    public void PlayGrowing(Rarity rarity, bool isShort, Action onGrown)
    {
        _romp.Stop();
        Hello.Who = [Object, Friend.Body];
        Play(Grow(rarity, isShort), Hello, CameraAtHello, () =>
        {
            ShowGrown();
            onGrown();
        });
    }

    /// <summary>At once to what it leads to.</summary>
    public void Skip()
    {
        if (!IsPlaying) return;
        _show.Stop();
        End();
    }

    protected override void OnStarted() => _middle = Birth.Object.LocalPosition;

    [Inject]
    private void Construct(BreedingSpot spot, BreedingSpotWUI panels, ICameraController camera, IPoolService pools, IAudioService audio)
    {
        _spot = spot;
        _panels = panels;
        _camera = camera;
        _audio = audio;
        _pools = pools;
    }

    private void Play(IEnumerator<Wait> act, InSight moment, Vector3 cameraOffset, Action end)
    {
        _end = end;
        _show = Run(act);
        _camera.ShowCloseUp(moment.Object, cameraOffset, () => IsPlaying);
    }

    private void End()
    {
        _spot.HorseLovingVFX.Stop();
        _end?.Invoke();
        _end = null;
    }

    private IEnumerator<Wait> BeBorn()
    {
        foreach (var parent in _spot.Context.Parents)
        {
            if (!_spot.WayHome.HasWalkedIn(parent.HorseID)) Pop(parent, Poof);
            Move(parent, Cues.Greet);
        }
        ShowLove();
        yield return Wait.Seconds(Meeting);

        ShowNewborn();
        Foal.Object.Rotation = Angles.Turn(0, World.Views.TowardsUs, 0);
        Pop(Foal, Newborn);
        LeanIn(Foal.Object.Position + Vector3.UnitY * Over);
        Move(Foal, Cues.Wobble);
        foreach (var parent in _spot.Context.Parents) Move(parent, Cues.Nuzzle);
        yield return Wait.Seconds(FirstSteps);
        End();
    }

    /// <summary>The camera keeps its distance from what it looks at, so that moves on beyond the foal.</summary>
    private void LeanIn(Vector3 foal) => Birth.Object.MoveTo(foal - (1 - Nearer) * CameraAtBirth, LeaningIn).With(Ease.InOutCubic);

    private void ShowNewborn() => Foal.Object.Active = true;

    private void ShowLove()
    {
        _spot.HorseLovingVFX.Play();
        _audio.Play(_spot.HorseLovingSFX, Object.Position);
    }

    private IEnumerator<Wait> Romp()
    {
        var foal = Foal;
        var home = Foal.Object.LocalPosition;
        var pause = new Vector2(0.7f, 2.4f);
        for (; ; )
        {
            foreach (var spot in Playground)
            {
                yield return Wait.Seconds(pause.GetRandom(World.LookChance));
                foreach (var wait in LeapTo(foal, home + spot)) yield return wait;
            }
            foreach (var parent in _spot.Context.Parents) Move(parent, Cues.Nuzzle);
        }
    }

    private static IEnumerable<Wait> LeapTo(BreedingHorse foal, Vector3 spot)
    {
        const float Turning = 0.3f, Height = 0.35f, Flight = 0.9f;
        yield return foal.Object.TurnLocalTo(Angles.Look(spot - foal.Object.LocalPosition), Turning).UntilEnd();
        Move(foal, Cues.Jump);
        yield return foal.Object.JumpLocalTo(spot, Height, Flight).UntilEnd();
    }

    private IEnumerator<Wait> Grow(Rarity rarity, bool isShort)
    {
        const float Hop = 0.15f;
        var foal = Foal;
        foal.Object.StopTweens();
        foal.Object.JumpLocalTo(default, Hop, PopSeconds);
        yield return Wait.UntilEnd(Friend.Greet(foal.Object));

        foal.Object.TurnTo(Angles.Look((Friend.Body.Position - foal.Object.Position).WithY(0)), PopSeconds);
        Move(foal, Cues.Nuzzle);
        foreach (var parent in _spot.Context.Parents) Move(parent, Cues.Nuzzle);
        ShowLove();
        yield return Wait.Seconds(isShort ? ShortStroking : Stroking);

        _spot.HorseLovingVFX.Stop();
        Friend.StandBack();
        _panels.ShowStages(Stages[0]);
        if (!isShort) // it is small for a little longer
        {
            foreach (var spot in Playground)
                foreach (var wait in LeapTo(foal, spot)) yield return wait;
        }
        StepForward(foal);
        for (var i = 1; i < Stages.Length; i++)
        {
            Move(foal, Cues.Prance);
            yield return Wait.Seconds(isShort ? EachShortStage : EachStage);
            foal.SetGrowingStage(Stages[i]);
            _panels.UpdateGrowingUI(Stages[i - 1], Stages[i]);
            _audio.Play(_spot.HorseGrowSFX, foal.Object.Position);
        }

        _panels.BreedingStage.Complete();
        Move(foal, Cues.Nuzzle);
        Friend.Rejoice();
        if (rarity >= Rarity.Rare) Burst(Festival, foal);
        yield return Wait.Seconds(isShort ? ShortAdmiring : Admiring);
        End();
    }

    /// <summary>
    /// Where it was stroked it would grow into its parents. It looks at its friend and past the camera, from so far away that its head comes before
    /// no parent's face.
    /// </summary>
    private void StepForward(BreedingHorse foal)
    {
        const float Step = 0.7f, Back = 0.45f, PastUs = 0.5f;
        var place = foal.Object.Position;
        var toUs = Vector3.Normalize(CameraAtHello.WithY(0));
        var look = Vector3.Normalize(Vector3.Normalize((Friend.Body.Position - place).WithY(0)) + PastUs * toUs);
        foal.Object.TurnTo(Angles.Look(look), PopSeconds);
        foal.Object.MoveTo(place + Step * toUs - Back * look, PopSeconds).With(Ease.InOutQuad);
    }

    private void ShowGrown()
    {
        Friend.Leave();
        Foal.SetGrowingStageImmediately(GrownStage.Grown);
        _spot.Context.IsChildSmall = false;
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
