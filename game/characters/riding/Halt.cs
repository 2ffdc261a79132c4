namespace GameCore.Gameplay.Riding;

/// <summary>
/// Whoever lets the reins go on a mark, or just before it, wants to stand there, and no horse halts within a step. So it brakes for the mark that
/// he means: the one that he is sent to or that takes his load, or else the nearest.
/// </summary>
internal sealed class Halt(World world)
{
    private const float Late = 1.4f, Early = 1.2f, Aside = 1.2f; // metres by which people miss it
    private const float Meant = 1.5f; // metres by which such a one may be further off than another

    private Predicate<GroundMark>? _note;
    private Predicate<ItemTransferMediator>? _noteShelf;
    private IItemHolder? _load;
    private Vector3 _from, _way;
    private float _most, _nearest, _best;

    /// <summary>The metres that are left to it, if there is one.</summary>
    /// <param name="from">Where he lets go.</param>
    /// <param name="way">In which it runs.</param>
    /// <param name="brakes">The metres that it takes to halt there by itself.</param>
    public float? Find(Vector3 from, Vector3 way, float brakes)
    {
        (_from, _way, _most, _nearest) = (from, way, brakes + Early, float.PositiveInfinity);
        if (world.Find<Intent>()?.Spot is { } goal) Weigh(goal.Position, Meant);
        if (world.Find<Player>() is { IsHandsEmpty: false } rider) NoteShelves(rider.ItemHolder);
        world.Find(_note ??= Note);
        return _nearest < float.PositiveInfinity ? _best : null;
    }

    /// <summary>Nobody is drawn to a trash can.</summary>
    private bool Note(GroundMark mark)
    {
        if (mark.IsWorking && mark.Sign != GroundSign.Around && mark.Object.FindAbove<TrashCan>() == null) Weigh(mark.Object.Position, 0);
        return false;
    }

    private void NoteShelves(IItemHolder load)
    {
        _load = load;
        world.Find(_noteShelf ??= NoteShelf);
    }

    private bool NoteShelf(ItemTransferMediator shelf)
    {
        if (shelf.IsMeantFor(_load!)) Weigh(shelf.InteractableArea.Object.Position, Meant);
        return false;
    }

    private void Weigh(Vector3 spot, float bonus)
    {
        var to = (spot - _from).WithY(0);
        var ahead = Vector3.Dot(to, _way);
        if (ahead < -Late || ahead > _most || (to - _way * ahead).Length() > Aside || to.Length() - bonus >= _nearest) return;
        _nearest = to.Length() - bonus;
        _best = ahead;
    }
}
