namespace GameCore.Gameplay.Riding;

/// <summary>
/// Whoever lets the reins go on a mark, or just before it, wants to stand there, and no horse halts within a step. This finds the mark that he means:
/// the one that he is sent to or that takes his load, or else the nearest.
/// </summary>
internal sealed class Halt(World world)
{
    private const float Late = 1.4f, Early = 1.2f, Aside = 1.2f; // metres by which people miss it
    private const float Meant = 1.5f; // metres by which such a one may be further off than another

    private Predicate<GroundMark>? _note;
    private Predicate<ItemTransferMediator>? _noteShelf, _isBehind;
    private Player? _rider;
    private SceneObject? _mark;
    private Vector3 _from, _way;
    private float _least, _most, _nearest;
    private HaltSpot _best;

    /// <summary>The metres that are left to it, if there is one.</summary>
    public float? Find(Vector3 from, Vector3 way, float brakes) =>
        FindSpot(from, way, brakes) is { } mark ? Vector3.Dot((mark.Spot - from).WithY(0), way) : null;

    /// <summary>Where he lets go of a horse that runs.</summary>
    /// <param name="from">Where it is.</param>
    /// <param name="way">In which it runs.</param>
    /// <param name="brakes">The metres that it takes to halt there by itself.</param>
    public HaltSpot? FindSpot(Vector3 from, Vector3 way, float brakes) => Find(from, way, -Late, MathF.Max(brakes + Early, NearMark.HalfStep));

    /// <summary>Where a short press sends a horse that stands, if a mark has something for him there, and he is not on it yet.</summary>
    public HaltSpot? FindStep(Vector3 from, Vector3 way) => Find(from, way, NearMark.Inside, NearMark.HalfStep) is { IsOfUse: true } spot ? spot : null;

    private HaltSpot? Find(Vector3 from, Vector3 way, float least, float most)
    {
        (_from, _way, _least, _most, _nearest) = (from, way, least, most, float.PositiveInfinity);
        _rider = world.Find<Player>();
        if (_rider?.Intent.Spot is { } goal) Weigh(goal.Position, Meant, isOfUse: !goal.Has<Thoroughfare>(out _));
        if (_rider is { IsHandsEmpty: false }) world.Find(_noteShelf ??= NoteShelf);
        world.Find(_note ??= Note);
        return _nearest < float.PositiveInfinity ? _best : null;
    }

    private bool Note(GroundMark mark)
    {
        if (mark.IsWorking && mark.Sign != GroundSign.Around && Measure(mark.Object.Position) < _nearest)
            Weigh(mark.Object.Position, 0, IsOfUse(mark));
        return false;
    }

    private bool NoteShelf(ItemTransferMediator shelf)
    {
        if (shelf.IsMeantFor(_rider!.ItemHolder)) Weigh(shelf.InteractableArea.Object.Position, Meant, isOfUse: true);
        return false;
    }

    private bool IsOfUse(GroundMark mark)
    {
        if (mark.Sign == GroundSign.Pay) return mark.Object.FindAbove<SpendArea>() is not { CanTake: false };
        _mark = mark.Object.FindAbove<InteractableArea>()?.Object;
        var shelf = world.Find(_isBehind ??= shelf => shelf.InteractableArea.Object == _mark);
        _mark = null; // or it would keep a scene that has ended
        return shelf == null || _rider!.Intent.IsOfUse(shelf);
    }

    private void Weigh(Vector3 spot, float bonus, bool isOfUse)
    {
        var distance = Measure(spot) - bonus;
        if (distance >= _nearest) return;
        _nearest = distance;
        _best = new(spot, isOfUse);
    }

    /// <summary>Metres, without end if he does not mean it.</summary>
    private float Measure(Vector3 spot)
    {
        var to = (spot - _from).WithY(0);
        var ahead = Vector3.Dot(to, _way);
        return ahead < _least || ahead > _most || (to - _way * ahead).Length() > Aside ? float.PositiveInfinity : to.Length();
    }
}

/// <summary>A mark, and whether it has something for the rider.</summary>
internal readonly record struct HaltSpot(Vector3 Spot, bool IsOfUse);
