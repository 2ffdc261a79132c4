namespace GameCore.Gameplay.Interactable;

/// <summary>Runs a chain of steps for each actor, and another one that clears up for the next.</summary>
public sealed class ChainActorInteractablePlace : ActorInteractablePlace
{
    public InteractionChain InteractionChain { get; init; } = new();

    public InteractionChain DisposeChain { get; init; } = new();

    /// <summary>The step that runs right now, for whoever looks into the game.</summary>
    public string ActiveChain => InteractionChain.IsRunning ? InteractionChain.CurrentBehaviorName : DisposeChain.CurrentBehaviorName;

    public override void StartInteraction(IActor actor, Action? onCompleted)
    {
        base.StartInteraction(actor, onCompleted);
        if (!DisposeChain.IsRunning) InteractionChain.StartExecution();
    }

    public override void StopInteraction()
    {
        var isBrokenOff = InteractionChain.IsRunning;
        if (isBrokenOff) InteractionChain.StopExecution();
        base.StopInteraction();
        if (isBrokenOff) DisposeChain.StartExecution();
    }

    protected override void OnStarted()
    {
        InteractionChain.Initialize(this);
        DisposeChain.Initialize(this);
    }

    protected override void OnDestroyed()
    {
        InteractionChain.Dispose();
        DisposeChain.Dispose();
    }

    protected override void Subscribe()
    {
        base.Subscribe();
        InteractionChain.OnCompleted += InteractionCompleted;
        DisposeChain.OnCompleted += StartForWaitingActor;
        StartForWaitingActor(); // it may have been switched off with someone at the front
    }

    protected override void Unsubscribe()
    {
        base.Unsubscribe();
        InteractionChain.OnCompleted -= InteractionCompleted;
        DisposeChain.OnCompleted -= StartForWaitingActor;
        InteractionChain.StopExecution();
        DisposeChain.StopExecution();
    }

    private void InteractionCompleted()
    {
        InvokeInteractionCompleted();
        StopInteraction();
        DisposeChain.StartExecution();
    }

    private void StartForWaitingActor()
    {
        if (InteractingEntity != null) InteractionChain.StartExecution();
    }
}
