namespace Content.Places;

// Who has come to a mark that he was not sent to, and stays just short of it.
internal sealed partial class HalfStep
{
    private Predicate<GroundMark>? _note;
    private double _lookedAt;
    private SceneObject? _mark;

    /// <summary>On it he gets what there is for him, or hears why not. Goods that nobody waits for he has to fetch himself.</summary>
    private SceneObject? FindMark()
    {
        if (_rider.SteeredAt < _lookedAt || !_rider.HasComeToStay(isPlain: false)) return null;
        _lookedAt = World.Clock.Time;
        _mark = null;
        World.Find(_note ??= Note);
        return _mark;
    }

    private bool Note(GroundMark mark)
    {
        var spot = mark.Object.Position;
        if (mark is not { IsWorking: true, Sign: GroundSign.Drop or GroundSign.Take or GroundSign.Stand }) return false;
        if (_mark != null && Vector3.Distance(_rider.Here, spot) > Vector3.Distance(_rider.Here, _mark.Position)) return false;
        if (!IsShortOf(mark.Object) || !_rider.HasComeTo(spot) || mark.Object.FindAbove<TrashCan>() != null) return false;
        var area = mark.Object.FindAbove<InteractableArea>();
        if (area != null && ((Player)_player).Interactor.IsInAreaBeside(area) || mark.Sign != GroundSign.Stand && _player.IsHandsEmpty) return false;
        _mark = mark.Object;
        return false;
    }
}
