/*
 * Decides what the tool assistant does next; the fetching and the mending state both return here.
 * Update settles TargetPlace, which those states read, then goes to mend, to fetch or to rest.
 */
namespace GameCore.Gameplay.AI.States;

/// <summary>Looks for a place that is broken, and rests while there is none or its tool is not to be had.</summary>
internal sealed class FindWorkplaceToolAssistantState(
    ToolAssistantStateMachine stateMachine,
    ToolAssistant assistant,
    NavMeshNavigator navigator,
    ActorAnimatorController animator)
    : IState, IUpdateableState
{
    private const float SEARCH_INTERVAL = 0.1f;

    private double _nextSearchTime;
    private bool _isMovingToDefault;

    public void Enter()
    {
        _nextSearchTime = 0;
        // The other states have sent him elsewhere, so the first Rest must order the way home
        // again.
        _isMovingToDefault = false;
    }

    public void Update()
    {
        animator.PlayMoveAnimation(navigator.Velocity);
        var now = assistant.World.Clock.Time;
        if (now < _nextSearchTime) return;
        _nextSearchTime = now + SEARCH_INTERVAL;
        // A null target fails the pattern as well as a mended one. Choose may return null, which
        // clears the old target.
        if (assistant.TargetPlace is not { Place.IsBroken: true }) assistant.TargetPlace = Choose();
        // The hands are checked before the spawners, so he does not fetch what he already holds.
        // With neither tool nor spawner he rests but keeps the target, and the next search tries
        // again.
        if (assistant.TargetPlace is not { } target) Rest();
        else if (assistant.HasToolFor(target)) stateMachine.Enter<MoveToWorkplaceToolAssistantState>();
        else if (assistant.Context.FindSpawner(target) != null) stateMachine.Enter<TakeToolItemToolAssistantState>();
        else Rest();
    }

    public void Exit() { }

    /// <summary>What is in the hands already decides first.</summary>
    private BrokenPlace? Choose() =>
        assistant.Context.Places.FirstByPriority(assistant, static (place, assistant) => place.IsInNeed && assistant.HasToolFor(place))
        ?? assistant.Context.Places.FirstByPriority(assistant, static (place, _) => place.IsInNeed);

    private void Rest()
    {
        // Ordered once per stay in this state; repeating it at each search would restart the walk.
        if (!_isMovingToDefault) navigator.RestAt(assistant.Context.DefaultLocation);
        _isMovingToDefault = true;
    }
}
