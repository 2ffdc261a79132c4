/*
 * Keeps whether a place is built and at which level, and shows the parts that belong to that
 * level. Initialize loads the record, hides everything and, if the place was built, restores it
 * without animation. Build changes and saves the record first, then informs the upgradables, swaps
 * the parts and hands out stars. FindCurrentUpgrade picks the parts for both paths; subclasses can
 * replace the single steps through the virtual methods. Initialize has to come before Build, or
 * the level would not start from the stored one.
 */
namespace GameModules.ResourceSpending;

/// <summary>A place that is shown when it is first built, and changes with each level.</summary>
public class PlaceBuilder : Component, IPlaceBuilder, IKeepsRecord
{
    /// <summary>
    /// The fresh record lets IsPlaced and Level be read before Initialize: not placed, level 1.
    /// </summary>
    private SaveData _saveData = new();
    private ISaveService _saveService = null!;
    private IStarService _starService = null!;
    private IPoolService _poolService = null!;

    public required string UniqueID { get; init; }

    /// <summary>Where the stars of an upgrade fly from; the place itself, if not given.</summary>
    public SceneObject? SpawnStarsPoint { get; init; }

    public SceneObject? SpawnVFXPoint { get; init; }

    /// <summary>Shown only while nothing is built.</summary>
    public IReadOnlyList<SceneObject> Placeholders { get; init; } = [];

    public List<IUpgradableObject> Upgradables { get; init; } = [];
    public IReadOnlyList<PlaceBuilderUpgrade> Upgrades { get; init; } = [];

    /// <summary>Told what is about to pop up. It stands there already, but nobody has seen it yet.</summary>
    public Action<IReadOnlyList<SceneObject>>? Announce { get; init; }

    public bool IsPlaced => _saveData.IsPlaced;

    public int Level => _saveData.Level;

    public event PlaceBuilderEventHandler? OnPlaced, OnPlacedImmediately;

    [Inject]
    private void Construct(ISaveService saveService, IStarService starService, IPoolService poolService)
    {
        _saveService = saveService;
        _starService = starService;
        _poolService = poolService;
    }

    /// <summary>Brings back what was built. No stars, no animation, nothing stored.</summary>
    public void Initialize()
    {
        _saveData = _saveService.Load<SaveData>(UniqueID);
        // Duplicates are only reported. FindCurrentUpgrade then takes the first of them in the
        // list.
        foreach (var (level, count) in Upgrades.CountBy(static upgrade => upgrade.Level))
            if (count > 1) World.Log.Error($"[PlaceBuilder] Duplicate upgrade Level={level} on '{Object.Path}'.");
        // Must precede the restoring below, which only switches parts on and would leave those of
        // other levels visible.
        InitializeStuff();
        foreach (var placeholder in Placeholders) placeholder.Active = !IsPlaced;
        if (!IsPlaced) return;
        NotifyRestoreUpgradables();
        BuildImmediately();
    }

    public void Build()
    {
        // The first build keeps level 1 and only sets IsPlaced; the second one raises it to 2.
        if (IsPlaced) _saveData.Level++;
        _saveData.IsPlaced = true;
        // Stored before any animation starts, so leaving in the middle of it does not lose the
        // level.
        _saveService.Save(UniqueID, _saveData);
        foreach (var placeholder in Placeholders)
            if (placeholder.Active) placeholder.FadeAway();
        NotifyUpgradables();
        ReplaceStuff();
        if (FindCurrentUpgrade() is { Stars: > 0 } upgrade) _starService.Collect(upgrade.Stars, SpawnStarsPoint ?? Object);
    }

    /// <summary>Hides the parts of all levels.</summary>
    protected virtual void InitializeStuff()
    {
        foreach (var upgrade in Upgrades) Hide(upgrade.UpgradeStuffTweens);
    }

    protected virtual void NotifyRestoreUpgradables()
    {
        foreach (var one in Upgradables) one.RestoreUpgrade(Level);
    }

    protected virtual void NotifyUpgradables()
    {
        foreach (var one in Upgradables) one.Upgrade(Level);
    }

    protected virtual void BuildImmediately()
    {
        if (FindCurrentUpgrade() is { } upgrade) ShowImmediately(upgrade.UpgradeStuffTweens);
    }

    /// <summary>Lets the new parts pop up. What both levels show stays as it stands, unless there is nothing new.</summary>
    protected virtual void ReplaceStuff()
    {
        if (FindCurrentUpgrade() is not { } upgrade) return;
        var groups = upgrade.UpgradeStuffTweens;
        foreach (var last in Upgrades)
            if (last.Level == Level - 1) FadeAway(last.UpgradeStuffTweens, except: groups);
        // Settled before PopUp switches anything on. If level 1 shows A and level 2 lists A and B,
        // only B pops up; if level 2 lists A alone, A pops up again so that the upgrade is seen.
        var hasNew = groups.Any(group => group.Stuffs.Any(stuff => !stuff.Active));
        PopUp(groups, stuff => !hasNew || !stuff.Active);
    }

    /// <summary>A place beyond its last authored level goes on showing that one.</summary>
    protected PlaceBuilderUpgrade? FindCurrentUpgrade()
    {
        PlaceBuilderUpgrade? best = null;
        // Takes the highest level not above the current one. With upgrades for 1, 2 and 5, a place
        // at level 4 gets 2 and an error is logged. If all lie above it, the result is null and
        // the callers show nothing.
        foreach (var upgrade in Upgrades)
            if (upgrade.Level <= Level && upgrade.Level > (best?.Level ?? int.MinValue)) best = upgrade;
        if (best == null) Complain($"Upgrade for level {Level} not found, and no valid lower-level fallback exists.");
        else if (best.Level != Level) Complain($"Upgrade for level {Level} not found. Used fallback upgrade from level {best.Level}.");
        return best;

        void Complain(string text) => World.Log.Error($"[PlaceBuilder] {Object.Path}: {text}");
    }

    protected static void Hide(IReadOnlyList<UpgradeStuffTween> groups)
    {
        foreach (var stuff in groups.SelectMany(group => group.Stuffs)) stuff.Active = false;
    }

    /// <summary>
    /// Parts that the new level also lists are spared, as are those already inactive.
    /// </summary>
    private static void FadeAway(IReadOnlyList<UpgradeStuffTween> groups, IReadOnlyList<UpgradeStuffTween> except)
    {
        foreach (var stuff in groups.SelectMany(group => group.Stuffs))
            if (stuff.Active && !except.Any(group => group.Stuffs.Contains(stuff))) stuff.FadeAway();
    }

    protected void ShowImmediately(IReadOnlyList<UpgradeStuffTween> groups)
    {
        foreach (var group in groups)
        {
            group.ApplyStyles();
            foreach (var stuff in group.Stuffs) stuff.Active = true;
        }
        // Raised inside Initialize, so a listener has to subscribe before that call to hear it.
        OnPlacedImmediately?.Invoke(this, new(Level));
    }

    /// <summary>One group after the other, each a little before the last one is done.</summary>
    protected void PopUp(IReadOnlyList<UpgradeStuffTween> groups, Func<SceneObject, bool>? isMeant = null)
    {
        var sequence = World.Tweens.Sequence();
        var at = 0f;
        // Put into arrays at once, because the filter looks at Active and the next line changes
        // it; evaluated later, it would find nothing left to pop up.
        SceneObject[][] coming = [.. groups.Select(group => group.Stuffs.Where(stuff => isMeant?.Invoke(stuff) != false).ToArray())];
        foreach (var stuff in coming.SelectMany(static stuffs => stuffs)) stuff.Active = true;
        Announce?.Invoke([.. coming.SelectMany(static stuffs => stuffs)]);
        foreach (var (group, stuffs) in groups.Zip(coming))
        {
            // Runs while the sequence is being put together, so the styles of all groups change
            // right away and do not wait for their group's turn.
            group.ApplyStyles();
            foreach (var stuff in stuffs) sequence.Insert(at, PopUp(stuff, group.AnimationData));
            // With the default 0.3 and 0.4 seconds the next group starts 0.12 seconds later. A
            // group with nothing to pop up causes no delay.
            if (stuffs.Length > 0) at += group.ExitTime * group.AnimationData.ScaleDuration;
        }
        // Level is read when the sequence ends, so if another Build comes in between, the event
        // carries the later level.
        sequence.Tween.TiedTo(Object).OnComplete(() => OnPlaced?.Invoke(this, new(Level)));
    }

    private Tween PopUp(SceneObject stuff, PlaceStuffAnimationData data)
    {
        // Ends whatever still runs on the part, such as a fade, before the new scaling takes hold
        // of it.
        stuff.StopTweens();
        var tween = stuff.ScaleTo(data.Scale, data.ScaleDuration).From(new Vector3(data.StartScale)).With(data.ScaleEase);
        // The effect waits for the tween's start, so it appears with its part and not when the
        // sequence is made. Each part spawns its own.
        return data.PlaceEffect is not { } effect ? tween : tween.OnStart(() =>
            _poolService.SpawnAndDespawnInTime(effect, data.PlaceEffectDuration, (SpawnVFXPoint ?? Object).Position, Quaternion.Identity));
    }

    [StoredAs("GameModules.ResourceSpending.PlaceBuilder+SaveData")]
    public sealed class SaveData : RootSaveData
    {
        public bool IsPlaced;
        /// <summary>
        /// Means something only together with IsPlaced, since an unbuilt place also has level 1.
        /// </summary>
        public int Level = 1;
    }
}
