/*
 * Watches the collector on its way to the pile. An inactive collector is sent home before anything
 * else; otherwise an emptied pile is forgotten, and having no pile or standing too long leads to a
 * new choice.
 */
namespace GameCore.Gameplay.AI.States;

/// <summary>Keeps to its pile until that is empty, or until it has stood still for a while.</summary>
internal sealed class CheckIncomeAmountAssistantState(
    IncomeCollectorAssistantStateMachine stateMachine,
    IncomeCollectorAssistant collector,
    NavMeshNavigator navigator)
    : IState, IUpdateableState
{
    private const float StuckTimeout = 3, Standing = 0.1f;

    private float _stuckTimer;

    public void Enter() => _stuckTimer = 0;

    public void Update()
    {
        if (!collector.IsActive)
        {
            stateMachine.Enter<ReturnToSpawnIncomeAssistantState>();
            return;
        }
        collector.SetGait();
        if (collector.CurrentIncomeHolder is { IsEmpty: true }) collector.CurrentIncomeHolder = null;
        // Moving at 0.1 or faster clears the timer, so only an unbroken stand adds up to 3.
        _stuckTimer = navigator.Velocity < Standing ? _stuckTimer + collector.World.Clock.Delta : 0;
        if (collector.CurrentIncomeHolder == null || _stuckTimer >= StuckTimeout) stateMachine.Enter<FindIncomeHolderAssistantState>();
    }

    public void Exit() { }
}
