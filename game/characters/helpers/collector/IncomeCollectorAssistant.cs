namespace GameCore.Gameplay.AI;

/// <summary>A pony that goes from pile to pile and collects for the player. With nothing to collect it waits at home.</summary>
public sealed class IncomeCollectorAssistant : Assistant<IncomeCollectorAssistantContext>
{
    private NavMeshNavigator _navigator = null!;
    private RidingHorseAnimatorController _animator = null!;
    private IncomeHoldersContainer _piles = null!;

    /// <summary>It works only while this is set.</summary>
    public bool IsActive { get; set; }

    /// <summary>The pile that it is heading for.</summary>
    public IIncomeHolder? CurrentIncomeHolder { get; set; }

    /// <summary>On its way home, or waiting there.</summary>
    public bool IsReturningToSpawn { get; set; }

    /// <summary>Makes the pile that is most worth the way its goal, if it works and there is one.</summary>
    public bool TryChoosePile()
    {
        if (!IsActive || _piles.GetBestIncomePerDistance(Object.Position) is not { } pile) return false;
        CurrentIncomeHolder = pile;
        IsReturningToSpawn = false;
        return true;
    }

    public void SetGait() => _animator.SetVelocity(_navigator.Velocity / _navigator.MaxVelocity);

    protected override void BeginWork()
    {
        CurrentIncomeHolder = null;
        IsReturningToSpawn = false;
        Enter<FindIncomeHolderAssistantState>();
    }

    [Inject]
    private void Construct(NavMeshNavigator navigator, RidingHorseAnimatorController animator, IncomeHoldersContainer piles)
    {
        _navigator = navigator;
        _animator = animator;
        _piles = piles;
    }
}
