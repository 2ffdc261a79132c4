/*
 * Asks AssertCondition at each start and hands the step over to TrueChain or FalseChain. The
 * chosen chain is held in _working, and its completion completes this step. Completion and
 * interruption both let go of it through LetGo.
 */
namespace GameModules.InteractableSystem;

/// <summary>A step that runs one of two chains, as its condition says.</summary>
public abstract class ConditionBaseInteractionBehavior : InteractionBehaviorBase
{
    private InteractionChain? _working;

    public ConditionOperator ConditionOperator { get; init; }
    public ConditionType ConditionType { get; init; } = ConditionType.IfElse;
    public InteractionChain TrueChain { get; init; } = new();
    public InteractionChain FalseChain { get; init; } = new();

    public bool IsIfElseConditionType => ConditionType == ConditionType.IfElse;

    public override void Initialize(IInteractablePlace place)
    {
        base.Initialize(place);
        TrueChain.Initialize(place);
        if (IsIfElseConditionType) FalseChain.Initialize(place);
    }

    public override void Dispose()
    {
        TrueChain.Dispose();
        if (IsIfElseConditionType) FalseChain.Dispose();
        base.Dispose();
        GC.SuppressFinalize(this);
    }

    public override void StartInteraction()
    {
        // Without a second chain, a failed condition leaves null, and the step completes at once
        // so that whoever waits for it can go on.
        _working = AssertCondition() ? TrueChain : IsIfElseConditionType ? FalseChain : null;
        if (_working == null)
        {
            CompleteInteraction();
            return;
        }
        // Subscribed before the start, so that a completion raised inside StartExecution is not
        // missed.
        _working.OnCompleted += Completion;
        _working.StartExecution();
    }

    public override void DoCompleteInteraction() => LetGo();

    /// <summary>
    /// The listener is off before the chain stops, so stopping it cannot complete this step.
    /// </summary>
    public override void InterruptInteraction() => LetGo()?.StopExecution();

    public abstract bool AssertCondition();

    /// <summary>
    /// Returns null when no chain is held, which makes a repeated call harmless.
    /// </summary>
    private InteractionChain? LetGo()
    {
        var chain = _working;
        chain?.OnCompleted -= Completion;
        _working = null;
        return chain;
    }
}
