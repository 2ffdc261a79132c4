/*
 * Switches an object between named states, each a set of modules that are entered and left
 * together. A switch leaves the current state, brings the remembered poses back, by a glide or at
 * once, and only then enters the next one. Poses are taken when the object is created or
 * registered, and serve as the common ground between states.
 */
namespace GameCore.Feel;

/// <summary>
/// Gives an object a few named looks. Between two of them everything that moves glides back to where it stood at first.
/// </summary>
internal sealed class FeelController : Component
{
    private readonly Dictionary<string, SceneObject> _targetMap = [];
    /// <summary>
    /// Holds each object's first pose; registering it again does not overwrite that.
    /// </summary>
    private readonly Dictionary<SceneObject, TransformSnapshot> _snapshots = [];
    private FeelState? _currentState;
    /// <summary>
    /// Its end enters the next state, so whatever changes the state has to stop it first, or a
    /// state no longer wanted would still be entered.
    /// </summary>
    private Tween _crossfadeSequence;

    /// <summary>0 switches at once.</summary>
    public float CrossfadeDuration { get; init; } = 0.2f;

    public FeelTarget[] Targets { get; init; } = [];

    /// <summary>The first one plays as soon as the object is switched on.</summary>
    public FeelState[] States { get; init; } = [];

    public void SetState(string name)
    {
        // An unknown name is logged and leaves the running state and any glide untouched.
        if (FindState(name) is not { } state) return;
        _crossfadeSequence.Stop();
        ExitState(immediate: false);
        if (CrossfadeDuration <= 0)
        {
            RestoreSnapshots();
            EnterState(state);
            return;
        }
        var sequence = World.Tweens.Sequence();
        // Everything is inserted at 0, so position, turn and scale of all targets come back side
        // by side.
        foreach (var (target, pose) in _snapshots)
            sequence.Insert(0, target.MoveOwnTo(pose.OwnPosition, CrossfadeDuration)).Insert(0, target.TurnLocalTo(pose.LocalRotation, CrossfadeDuration))
                .Insert(0, target.ScaleTo(pose.LocalScale, CrossfadeDuration));
        // Modules start from the restored pose, hence only after the glide.
        _crossfadeSequence = sequence.Tween.OnComplete(() => EnterState(state));
    }

    public void SetStateImmediate(string name)
    {
        if (FindState(name) is not { } state) return;
        _crossfadeSequence.Stop();
        ExitState(immediate: true);
        // Comes after the exit, so that nothing the modules leave behind stays in the pose, and
        // before the entry, which builds on it.
        RestoreSnapshots();
        EnterState(state);
    }

    /// <summary>
    /// Leaves the poses as they are; SetStateImmediate restores them when the object is switched on
    /// again.
    /// </summary>
    public void StopImmediate()
    {
        _crossfadeSequence.Stop();
        ExitState(immediate: true);
        // Forgotten, so that the next switch does not leave the same state twice.
        _currentState = null;
    }

    public SceneObject? GetTarget(string key)
    {
        if (_targetMap.TryGetValue(key, out var target)) return target;
        World.Log.Warning($"[FeelController] Target key '{key}' not found on {Object.Name}");
        return null;
    }

    /// <summary>Remembers how something stands before it is moved for the first time.</summary>
    public void RegisterSnapshotTarget(SceneObject target) => _snapshots.TryAdd(target, new(target));

    /// <summary>
    /// Entries without a name are left out, as nothing could be chosen by them.
    /// </summary>
    public List<string> GetTargetKeys() => [.. Targets.Select(target => target.Key).Where(key => key != "")];

    public List<string> GetStateNames() => [.. States.Select(state => state.Name).Where(name => name != "")];

    protected override void OnCreated()
    {
        foreach (var (key, target) in Targets)
        {
            // If a key occurs twice, the later target wins.
            _targetMap[key] = target;
            _snapshots[target] = new(target);
        }
    }

    protected override void OnEnabled()
    {
        // Runs at each switching on, so the object does not resume the state it had before.
        if (States is [var first, ..]) SetStateImmediate(first.Name);
    }

    protected override void OnDisabled() => StopImmediate();

    private FeelState? FindState(string name)
    {
        // Of several states with one name, the first is taken.
        var state = Array.Find(States, state => state.Name == name);
        if (state == null) World.Log.Warning($"[FeelController] State '{name}' not found on {Object.Name}");
        return state;
    }

    private void EnterState(FeelState state)
    {
        _currentState = state;
        foreach (var module in state.Modules) module.Enter(this);
    }

    private void ExitState(bool immediate)
    {
        // Before the first state there is nothing to leave, and the loop runs over an empty list.
        foreach (var module in _currentState?.Modules ?? []) module.Exit(immediate);
    }

    private void RestoreSnapshots()
    {
        // A target may have been destroyed since its pose was taken.
        foreach (var (target, pose) in _snapshots)
            if (target.IsAlive()) pose.ApplyTo(target);
    }
}
