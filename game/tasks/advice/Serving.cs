namespace GameCore.Gameplay.Tasks;

/// <summary>Standing at a spot for a guest: behind a counter, or beside a horse.</summary>
internal sealed class Serving : Chore
{
    private readonly WaitTimeInAreaInteractionBehavior _work;
    private IInteractionEntity? _served, _begun;

    public Serving(ActorInteractablePlace place, WaitTimeInAreaInteractionBehavior work) : base(place)
    {
        _work = work;
        work.OnWorkDone += () => _served = place.InteractingEntity;
        work.OnWorkerChanged += () => _begun = work.Worker is Player ? place.InteractingEntity : _begun;
    }

    /// <summary>Who has been served there has not left yet, and so pays in a moment, or just has.</summary>
    public bool IsBeingPaid => _served != null && _served == Place.InteractingEntity;

    /// <summary>The rider has worked for who still waits there.</summary>
    public bool IsBegun => _begun != null && _begun == Place.InteractingEntity;

    public override float Seconds => _work.Time;

    /// <summary>Where he may wait for the next guest, unless a helper does.</summary>
    public SceneObject? Post => Place.IsActiveAndEnabled && !Place.IsLeftTo<RegisterAssistant>() ? _work.Post : null;

    public override SceneObject? GetNextStop() => _work.IsWorking ? Post : null;
}
