/*
 * Chooses the next till for a register assistant and gives him somewhere to be until there is one.
 * Update searches at intervals: a till that passes IsAllowed goes into TargetSpot, which the
 * serving state reads when it is entered. Otherwise Rest sends him beside a guest or home.
 */
namespace GameCore.Gameplay.AI.States;

/// <summary>Looks for guests who can be served. Meanwhile he waits beside one who will be soon, and rests while there are none.</summary>
internal sealed class FindWorkplaceRegisterAssistantState(
    RegisterAssistantStateMachine stateMachine,
    RegisterAssistant assistant,
    NavMeshNavigator navigator,
    ActorAnimatorController animator)
    : IState, IUpdateableState
{
    private const float SEARCH_INTERVAL = 0.1f, SpotRetryCooldown = 2;
    private const float Step = 0.3f; // metres

    /// <summary>
    /// Only one till is remembered, so a later rejection replaces the earlier one.
    /// </summary>
    private RegistrationSpot? _lastRejectedSpot;
    private double _nextSearchTime, _spotBlockUntil;
    private Vector3? _resting;

    private double Now => assistant.World.Clock.Time;

    public void Enter()
    {
        _nextSearchTime = 0;
        // The serving state has moved him since, so Rest must give its order anew.
        _resting = null;
        // TargetSpot still holds the till he has just left. If it needs nobody now, it is barred
        // for a while: left at 10 s, it can be chosen again from 12 s on.
        if (assistant.TargetSpot is { } left && !IsAllowed(left))
        {
            _lastRejectedSpot = left;
            _spotBlockUntil = Now + SpotRetryCooldown;
        }
    }

    public void Update()
    {
        if (Now < _nextSearchTime) return;
        _nextSearchTime = Now + SEARCH_INTERVAL;
        if (assistant.Context.Spots.FirstByPriority(this, static (spot, search) => search.IsAllowed(spot)) is { } spot)
        {
            assistant.TargetSpot = spot;
            stateMachine.Enter<MoveToWorkplaceRegisterAssistantState>();
            return;
        }
        Rest(assistant.Context.Spots.FirstByPriority(this, static (spot, _) => spot.IsAboutToOpen));
        animator.PlayMoveAnimation(navigator.Velocity);
    }

    public void Exit() { }

    /// <summary>
    /// Runs at each fruitless search, but gives a new order only when the place lies at least Step
    /// from the last one ordered, so the walk is not restarted ten times a second. A shift of 0.2 m
    /// is ignored; since the old place is kept then, small shifts add up.
    /// </summary>
    private void Rest(RegistrationSpot? besideGuest)
    {
        var home = assistant.Context.DefaultLocation;
        var place = besideGuest?.Footing ?? home.Position;
        if (_resting is { } resting && Vector3.Distance(place, resting) < Step) return;
        _resting = place;
        if (besideGuest == null) navigator.RestAt(home);
        else navigator.MoveTo(place, besideGuest.InteractableArea.Object.Forward);
    }

    private bool IsAllowed(RegistrationSpot spot) => (spot != _lastRejectedSpot || Now >= _spotBlockUntil) && spot.IsInNeed;
}
