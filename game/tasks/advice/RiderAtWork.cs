using Barrier = GameModules.BreakableSystem.Barrier;

namespace GameCore.Gameplay.Tasks;

/// <summary>Knows the rider who waits on his horse beside what he is to clear, be it that he does not reach it from there.</summary>
public sealed class RiderAtWork(World world, IPlayer player, IToolService tools)
{
    private const float Beside = 6; // metres: the arrow may stay on a piece a few metres further on
    private const float LastSteps = 2.2f; // metres from the saddle: his horse's nose is almost there
    private const float AxeReach = 1.2f, StepsRound = 2; // metres: the latter past what stands between, which no fence's end is
    private const float BeforeNose = 1.4f, Before = 4;

    private static readonly Vector3 Eyes = new(0, 0.6f, 0);

    private readonly Barrier _barrier = new(world.Space);
    private readonly List<Collider> _near = [];
    private readonly Way _way = new();
    private float _left; // metres that he would have to walk to the last thing that he could

    public bool IsMounted => player.CurrentMoveController != player.MoveController;

    /// <summary>That he is to clear it is what the arrow tells.</summary>
    public bool Waits => IsResting && player.Intent.Goal is { } goal && goal.Has<BreakableItem>(out var item)
        && IsBeside(item) && !IsOtherFirst(goal.Position);

    /// <summary>He sits on his horse where he is to work, or works from there.</summary>
    public bool HasArrived => IsMounted && (Waits || player.Intent.IsSwinging);

    /// <summary>What he was sent to clear, or has ridden at, though coins may come first on his way there.</summary>
    public BreakableGroup? Wanted => player.Intent.Goal?.FindAbove<BreakableGroup>() ?? player.Intent.HeapLeft;

    /// <summary>He has halted right before what he was sent to, and means it: all that is left to do for him is to get off.</summary>
    public bool HasCome() => Wanted is { } wanted && CouldSwingAt(wanted, getsOff: true);

    /// <summary>He has halted before what he was sent to, a step or two too early.</summary>
    public bool HasAlmostCome() => IsResting && Wanted is { } wanted
        && wanted.NearestLeft(player.CurrentMoveController.Transform.Position) is { } item && IsAhead(item.Object.Position)
        && IsBeside(item) && _left < LastSteps && !IsOtherFirst(item.Object.Position);

    /// <summary>He sits in the saddle, and neither rides on nor gets off.</summary>
    public bool IsResting => IsMounted && player.CurrentMoveController.IsEnabled && !player.IsMoving;

    /// <summary>
    /// On his own feet he would swing at something there that he was sent to, though the arrow shows another piece, or at which his horse looks. Unless he
    /// has ridden at it, he thinks first of what else there is.
    /// </summary>
    public bool CouldClear()
    {
        if (player.IsInArea && !player.Intent.HasComeToClear) return false;
        return Waits || IsShortOfHeap || Wanted is { } wanted && CouldSwingAt(wanted)
            || player.Intent is { HasComeToClear: true } or { IsOnMark: false, IsBesidePrice: false, IsBesideCoins: false } && CouldSwingAt(null);
    }

    /// <summary>He has stopped right before it, and a fence or the like stands between.</summary>
    public bool IsKeptFromIt() => IsResting && !player.IsInArea && player.Intent.Here is var here && Wanted?.NearestLeft(here) is { } item
        && Vector3.Distance(here, item.Object.Position) < Before && IsAhead(item.Object.Position) && !IsBeside(item);

    /// <summary>He has ridden at it, and stopped too early.</summary>
    private bool IsShortOfHeap => IsResting && player.Intent is { HeapLeft: { } heap, Here: var here } && heap.NearestLeft(here) is { } item
        && IsBeside(item) && !IsOtherFirst(item.Object.Position);

    private bool CouldSwingAt(BreakableGroup? wanted, bool getsOff = false)
    {
        if (!IsResting) return false; // his load waits behind the saddle
        var horse = player.CurrentMoveController.Transform;
        world.Space.InSphere(horse.ToWorld(new(0, AxeReach / 2, AxeReach / 2)), BeforeNose, _near, BreakableLayers.Item);
        foreach (var thing in _near)
            if (thing.Object.FindAbove<BreakableItem>() is { IsInteractable: true } item && !IsTooStrong(item)
                && (wanted?.Items.Contains(item) ?? player.Intent.IsMeant(item)) && IsMeant(item.Object.Position) && IsBeside(item)) return true;
        return false;

        bool IsMeant(Vector3 spot) => IsAhead(spot) || (getsOff ? player.Intent.HasRiddenAt(spot) : wanted != null);
    }

    private bool IsTooStrong(BreakableItem item) => item.Level > tools.GetEffectiveLevel();

    /// <summary>
    /// He would get off right beside something that his axe cannot break or that waits for later, and seem to be sent to that. What only lies about as
    /// near as his work does not matter: once he is off he goes up to that.
    /// </summary>
    private bool IsOtherFirst(Vector3 goal)
    {
        const float Clearly = 1; // metres nearer
        var here = player.CurrentMoveController.Transform.Position;
        var near = Vector3.Distance(here, goal) - Clearly;
        if (near <= 0) return false;
        world.Space.InSphere(here, near, _near, BreakableLayers.Item);
        foreach (var thing in _near)
            if (thing.Object.FindAbove<BreakableItem>() is { IsDestroyed: false } item && (item.IsWaiting || IsTooStrong(item))
                && Vector3.Distance(item.Object.Position, here) < near) return true;
        return false;
    }

    private bool IsAhead(Vector3 thing)
    {
        const float Aim = 40; // degrees to each side
        return player.Intent.IsFacing(Angles.YawOf(thing - player.CurrentMoveController.Transform.Position), Aim);
    }

    /// <summary>Once he is off he walks to the side of it that faces him. What lies behind a fence or below a wall is further than it looks.</summary>
    private bool IsBeside(BreakableItem item)
    {
        var thing = item.Object.Position;
        var saddle = player.MoveController.Transform.Position;
        var rider = saddle.WithY(world.Space.HeightAt(saddle));
        var apart = (rider - thing).WithY(0);
        _left = 0;
        if (apart.Length() >= Beside) return false;
        if (apart.Length() <= AxeReach) return !_barrier.IsBefore(item, rider + Eyes);
        var ways = world.Space.Ways;
        var side = ways.NearestFree(thing + Vector3.Normalize(apart) * AxeReach);
        if (_barrier.IsBefore(item, side + Eyes) || !ways.IsWhole(thing, side) || !ways.Find(rider, side, _way) || !_way.IsComplete) return false;
        _left = _way.Length;
        return _left < MathF.Min(apart.Length() + StepsRound, Beside) - AxeReach;
    }
}
