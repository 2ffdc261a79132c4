using Content.Interface;

namespace Content.Templates;

/// <summary>
/// Of plates that lie over each other in the picture one would read none. The one that matters now stays: what the rider is at comes first, then
/// what weighs more, and of equal ones the nearer. The others are gone meanwhile, also while somebody's words lie over them.
/// </summary>
internal sealed class PlateOrder
{
    private const float Every = 0.15f; // seconds
    private const float MostCovered = 0.03f, Free = 0; // of its surface: until it goes, and before it comes back
    private const float Faint = 0.1f; // of its opacity
    private const float AtHand = 1.8f; // metres from the rider, as seen from above

    private readonly SceneObject _plate;
    private readonly PlateWeight _weight;
    private readonly Predicate<ShyPlate> _isOver;
    private readonly Predicate<Readable> _isSaidOver;
    private Rect _box; // on the window
    private float _untilLook, _distance;

    public PlateOrder(SceneObject plate, PlateWeight weight)
    {
        _plate = plate;
        _weight = weight;
        _isOver = other => other.Order is { } order && order != this && !order.GivesWay && order.Outweighs(this) && order.IsRead()
            && Covers(Plates.OnWindow(order._plate)); // where it is now: who rides up to them sees both move
        _isSaidOver = words => words.IsSaid && Covers(words.Box);
    }

    public bool GivesWay { get; private set; }

    public void Look(Vector3 rider, float seconds)
    {
        if ((_untilLook -= seconds) > 0) return;
        _untilLook = Every;
        _box = Plates.OnWindow(_plate);
        _distance = Flattening.Flat(_plate.Position - rider).Length();
        GivesWay = _plate.World.Find(_isOver) != null || _plate.Find<Readable>() == null && _plate.World.Find(_isSaidOver) != null;
    }

    private bool Outweighs(PlateOrder other)
    {
        if (_weight == PlateWeight.Blow) return false; // numbers jump off the bar that they belong to
        var onlyTells = _weight == PlateWeight.Fee || other._weight == PlateWeight.Fee; // he is at no fee, be it beside him
        if (!onlyTells && _distance < AtHand != other._distance < AtHand) return _distance < AtHand;
        return _weight != other._weight ? _weight > other._weight : _distance < other._distance;
    }

    private bool IsRead() => _plate.IsActive && _plate.FindAbove<Canvas>() is { Opacity: > Faint };

    private bool Covers(Rect other)
    {
        var common = _box.Overlap(other);
        return common is { Width: > 0, Height: > 0 } && common.Width * common.Height > (GivesWay ? Free : MostCovered) * _box.Width * _box.Height;
    }
}
