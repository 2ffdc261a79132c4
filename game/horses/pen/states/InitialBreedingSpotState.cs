namespace GameCore.Gameplay.Breeding.BreedingStateMachine.States;

/// <summary>The pen is free and invites the rider in, until its record names horses.</summary>
internal sealed class InitialBreedingSpotState(
    BreedingSpotStateMachine machine,
    BreedingSpot spot,
    IStableService stable,
    IBreedingService breeding,
    IBreedingSpotMissions missions,
    IUIChainService screens,
    IMessagingClient messages) : IState, IUpdateableState
{
    private const float Settling = 0.3f; // seconds until it is known who stands where
    private const float Pause = 2; // seconds after a screen that he has closed
    private const float Opening = 1; // seconds until the screen is there for which he came

    private double _showAt, _answerAt, _opensUntil;
    private bool _isShown, _isAnswered;

    /// <summary>An area that came up under the rider would open the screen unasked, so it waits for him to go, unless a mission wants just that.
    /// Then it waits until those who leave the pen are out of his sight.</summary>
    private bool MayInvite =>
        spot.World.Clock.Time >= _showAt
        && !missions.IsBetweenMissions
        && (!spot.InteractableAreaTrigger.IsEntityInside || missions.LeadsTo(spot.InteractableArea) && !spot.WayHome.IsAnyoneSeenOff);

    public void Enter()
    {
        _showAt = spot.World.Clock.Time + Settling;
        _isShown = false;
        spot.InteractableArea.OnAreaEnter += OpenScreen;
    }

    public void Update()
    {
        if (spot.WayHome.IsAnyoneOnTheWay || IsParentOnTheWay()) // nobody is seen twice
        {
            if (_isShown) spot.InteractableArea.Hide(); // the next mission may begin meanwhile, and means the foal
            _isShown = false;
            return;
        }
        var hasParents = SpawnParents();
        if (spot.Child is { } child)
        {
            if (!hasParents) SpawnCompanions(child);
            spot.SpawnChild(child);
            machine.Enter<GrownSuperiorBreedingSpotState>();
        }
        else if (hasParents) machine.Enter<BreedingSpotState>();
        else if (!_isShown && MayInvite)
        {
            _isShown = _isAnswered = true;
            spot.ShowArea(isBesideFoal: false);
        }
        else if (_isShown && HasMissionBegunHere()) spot.InteractableArea.ForceUpdate();
    }

    public void Exit()
    {
        spot.InteractableArea.Hide();
        spot.InteractableArea.OnAreaEnter -= OpenScreen;
    }

    /// <summary>Whoever stands on the pad when a mission begins there counts as coming, once he has left the screen of the last one.</summary>
    private bool HasMissionBegunHere()
    {
        var isAsked = missions.LeadsTo(spot.InteractableArea) && !missions.IsBetweenMissions;
        var hasScreen = !screens.IsRunningInBackground || spot.World.Clock.Time < _opensUntil;
        if (!isAsked && !hasScreen) _isAnswered = false;
        if (!isAsked || !screens.IsRunningInBackground || spot.WayHome.IsAnyoneSeenOff) _answerAt = spot.World.Clock.Time + Pause;
        if (_isAnswered || spot.World.Clock.Time < _answerAt) return false;
        return _isAnswered = true;
    }

    private bool IsParentOnTheWay() =>
        IsWalkingIn(spot.Record.FirstParentHorseID, spot.HorseFirstHolder) || IsWalkingIn(spot.Record.SecondParentHorseID, spot.HorseSecondHolder);

    private bool IsWalkingIn(string? horseID, SceneObject stand) => stable.TryGetHorse(horseID, out var horse) && spot.WayHome.IsWalkingIn(horse, stand);

    private bool SpawnParents()
    {
        if (!stable.TryGetHorse(spot.Record.FirstParentHorseID, out var first)) return false;
        if (!stable.TryGetHorse(spot.Record.SecondParentHorseID, out var second)) return false;
        spot.SpawnHorse(first, spot.HorseFirstHolder);
        spot.SpawnHorse(second, spot.HorseSecondHolder);
        return true;
    }

    /// <summary>The parents of a foal that nobody has greeted yet wait with it, unless they are wanted elsewhere.</summary>
    private void SpawnCompanions(HorseSaveData child)
    {
        foreach (var (parentID, holder) in breeding.GetParents(child.UniqueID).Zip([spot.HorseFirstHolder, spot.HorseSecondHolder]))
            if (stable.TryGetHorse(parentID, out var parent) && parent.Personal.IsAtHome) spot.SpawnHorse(parent, holder);
    }

    private void OpenScreen(IInteractionEntity rider)
    {
        _isAnswered = true; // also for a mission that begins while he looks at it
        _opensUntil = spot.World.Clock.Time + Opening;
        messages.Publish(new OpenBreedingMessage(spot.UniqueID));
    }
}
