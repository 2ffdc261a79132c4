namespace GameCore.Gameplay.Interactable;

// Nobody sits on the horse, so it comes by itself: into the stall, or to a spot beside the player.
public sealed partial class HorseTreat
{
    private IActorSlot? _slot;
    private bool _isFirstGuest, _isServed;

    /// <summary>The horse is where guests' horses are, with all that stands there.</summary>
    public bool IsInStall => _slot != null;

    /// <summary>No guest is there, on the way or waited for.</summary>
    private bool IsStallFree => !(IsAgain && Place.IsExpecting) && Place.TryGetFreeSlot(out var free) && free == Place.ActorHolder.Slots[0];

    SceneObject IHorseVisit.Spot => Object;

    float IHorseVisit.Patience => _isFirstGuest ? float.PositiveInfinity : 1;

    void IHorseVisit.Begin()
    {
        if (!_isFirstGuest)
        {
            if (Vector3.Distance(_horse!.Object.Position, Object.Position) > Stride) LeaveStall(); // the player stands in it
            Show();
            return;
        }
        _slot!.Enter();
        Place.StartInteraction(_horse!, () =>
        {
            _isServed = true;
            IsOver = true;
        });
    }

    void IHorseVisit.End()
    {
        if (!_isFirstGuest) End();
        IsOver = true;
        if (_isFirstGuest && IsForMuddy && !_isServed) _horse!.VisualController.SetClean(); // called away from its bath
        LeaveStall();
    }

    private bool TryInvite(RidingHorseActor horse)
    {
        ChooseSpot(horse);
        if (IsInStall) MakeRoom(horse);
        _isFirstGuest = _isAwaited = _isNew && IsForFirstGuest && IsInStall;
        _isServed = false;
        if (_isFirstGuest && IsForMuddy) horse.VisualController.SetDirty();
        IsOver = false;
        return horse.TryVisit(this);
    }

    private void ChooseSpot(RidingHorseActor horse)
    {
        KeepStall(horse);
        if (IsInStall)
        {
            Object.Place(Stall.Position, Stall.Rotation);
            return;
        }
        var here = horse.Object.Position;
        var isNear = _camera.WillShow(here) && (IsAgain || Vector3.Distance(here, _player.MoveController.Transform.Position) < Beside);
        var places = horse.Object.Get<RestingPlaces>();
        Object.Place(isNear ? here : places.FindBeside(isCalled: true) ?? here, Angles.Look(places.FindLook(isCalled: true)));
    }

    private void KeepStall(RidingHorseActor horse)
    {
        if (IsInStall || !IsStallFree) return;
        _slot = Place.ActorHolder.Slots[0];
        _slot.Reserve(horse);
    }

    private void LeaveStall()
    {
        AINavigation.Leave(_slot);
        _slot = null;
    }
}
