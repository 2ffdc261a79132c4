/*
 * Joins two conditions, an entity at the tap and an active task, into one on or off state for
 * animation and particles. Each change of either flag goes through Switch.
 */
namespace GameModules.InteractableSystem.Stacking;

/// <summary>Lets a tap run while somebody stands at it and the place needs it.</summary>
internal sealed class LiquidAdderFeel : BaseEvent
{
    private static readonly Cue Filling = new("Filling");

    /// <summary>
    /// Kept apart because they change in any order; if the task ends while somebody stays,
    /// activating it again restarts the flow without a new entry.
    /// </summary>
    private bool _isEntity, _isTask;

    public LiquidAdder? LiquidAdder { get; init; }
    public Animator? Animator { get; init; }
    public ParticleEmitter? Vfx { get; init; }

    public override void Activate()
    {
        _isTask = true;
        Switch();
    }

    public override void Deactivate()
    {
        _isTask = false;
        Switch();
    }

    protected override void OnStarted() => LiquidAdder?.OnEntityChanged += EntityChanged;

    protected override void OnDestroyed() => LiquidAdder?.OnEntityChanged -= EntityChanged;

    private void EntityChanged(bool isInside)
    {
        _isEntity = isInside;
        Switch();
    }

    private void Switch()
    {
        var runs = _isEntity && _isTask;
        Animator?.SetBool(Filling, runs);
        if (runs) Vfx?.Play();
        else Vfx?.Stop();
    }
}
