/*
 * Moves a set of scene objects from a start state to an end state and remembers that it happened.
 * Initialize loads the record and puts each target straight into the state that fits it, without
 * animation. Clean plays all changes in one sequence and saves at once. The save service has to be
 * injected before either is called.
 */
namespace GameModules.BreakableSystem;

/// <summary>Scenery that is cleaned up once, for good: debris shrinks away, a mended wall pops up, a fallen board stands again.</summary>
public sealed class CleanableObject : Component, IBreakableSystemComponent, IKeepsRecord
{
    private ISaveService _saveService = null!;
    private SaveData _saveData = new();
    private Tween _cleaning;

    public required string UniqueID { get; init; }
    public required IReadOnlyList<CleanableObjectSettings> Settings { get; init; }

    public bool IsCleaned => _saveData.IsCleaned;

    public void Initialize()
    {
        Load();
        foreach (var one in Settings) Pose(one, _saveData.IsCleaned);
    }

    /// <summary>
    /// Does not ask whether it was cleaned before: a second call plays the change again, so callers
    /// that don't want that check IsCleaned.
    /// </summary>
    public void Clean()
    {
        // Otherwise an earlier sequence would go on moving the same targets.
        _cleaning.Stop();
        var sequence = World.Tweens.Sequence();
        foreach (var one in Settings) Add(sequence, one);
        _cleaning = sequence.Tween.TiedTo(Object);
        // Recorded while the animation is still running, so a game that is left halfway shows the
        // end state next time.
        _saveData.IsCleaned = true;
        Save();
    }

    public void Save() => _saveService.Save(UniqueID, _saveData);

    public void Load() => _saveData = _saveService.Load<SaveData>(UniqueID);

    [Inject]
    private void Construct(ISaveService saveService) => _saveService = saveService;

    /// <summary>
    /// Visibility is set in both states. Scale and rotation are set before the cleaning only if
    /// their override flag is on; without it the target keeps what it was placed with. The end
    /// values apply either way.
    /// </summary>
    private static void Pose(CleanableObjectSettings one, bool isCleaned)
    {
        if (one.EnableSetting is { } enable) one.Target.Active = isCleaned ? enable.IsEnableEnd : enable.IsEnableStart;
        if (one.ScaleSetting is { } scale && (isCleaned || scale.IsOverrideOriginalScale))
            one.Target.LocalScale = isCleaned ? scale.EndScale : scale.StartScale;
        if (one.RotationSetting is { } turn && (isCleaned || turn.IsOverrideOriginalRotation))
            one.Target.LocalRotation = Angles.Turn(isCleaned ? turn.EndRotation : turn.StartRotation);
    }

    private void Add(Sequence sequence, CleanableObjectSettings one)
    {
        if (one.EnableSetting is { } enable)
            sequence.Insert(enable.InsertPosition, World.Tweens.Call(0, () => one.Target.Active = enable.IsEnableEnd));
        if (one.ScaleSetting is { } scale)
            sequence.Insert(scale.InsertPosition, one.Target.ScaleTo(scale.EndScale, scale.Duration).With(scale.Ease).From(scale.StartScale));
        if (one.RotationSetting is not { } turn) return;
        // The turn gets no From, unlike the scale, so its start is set by hand, and at once, even
        // if InsertPosition lets the turn begin later.
        one.Target.LocalRotation = Angles.Turn(turn.StartRotation);
        sequence.Insert(turn.InsertPosition, one.Target.TurnLocalTo(Angles.Turn(turn.EndRotation), turn.Duration).With(turn.Ease));
    }

    [StoredAs("GameModules.BreakableSystem.CleanableObject+SaveData")]
    public sealed class SaveData : RootSaveData
    {
        public bool IsCleaned;
    }
}
