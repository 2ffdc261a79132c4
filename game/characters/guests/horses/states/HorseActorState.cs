namespace GameCore.Gameplay.AI.States;

/// <summary>What all states of a guest's horse have at hand.</summary>
internal abstract class HorseActorState(HorseActorStateMachine stateMachine, HorseActor horse) : IState, IUpdateableState
{
    private Action? _arrive;
    private IActorSlot? _goal;

    protected HorseActorStateMachine StateMachine => stateMachine;

    protected HorseActor Horse => horse;

    /// <summary>It stands in the spot that it has taken.</summary>
    protected bool IsArrived { get; set; }

    /// <summary>The next slot towards the front of the queue; none at the front.</summary>
    protected IActorSlot? SlotAhead => horse.Destination!.Place.GetHigherOrDefaultPrioritySlot(horse.TargetSlot!);

    public abstract void Enter();

    public virtual void Exit() { }

    public virtual void Update() => horse.ShowPace();

    protected void RunToSlot()
    {
        IsArrived = false;
        _goal = horse.TargetSlot;
        horse.SplineNavigator.MoveTo(horse.TargetSlot!.Transform.Position, onCompleted: _arrive ??= () => IsArrived = true);
    }

    /// <summary>Another one may have come first, and have changed spots with it.</summary>
    protected void KeepToSlot()
    {
        if (_goal != horse.TargetSlot) RunToSlot();
    }

    protected void MoveUp(IActorSlot ahead)
    {
        horse.Queue(horse.Destination!, ahead);
        RunToSlot();
    }
}
