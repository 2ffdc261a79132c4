using GameCore.Gameplay.AI;

namespace GameCore.Gameplay.Interactable;

// Nobody sits on the horse, so it comes by itself: into the stall, or to a spot beside the player. He gets off for what is only itself in the stall.
internal sealed partial class TreatVisit
{
    private const float Turn = 25, WithinSight = 12; // seconds, and metres from the player
    private const float Bulk = 1.6f, Aside = 2.1f, Settling = 1.2f; // metres from the middle of the stall, and seconds

    /// <summary>Seen from above the picture: beside her best, and before her only if need be.</summary>
    private static readonly float[] Bearings = [90, 70, 110, 45, 135, 0, 180];

    private IActorSlot? _slot;
    private bool _isInLine, _isFirstGuest, _isServed;
    private double _settledAt; // he steps aside for her until then

    public bool IsInStall => _slot != null;

    SceneObject IHorseVisit.Spot => treat.Object;

    float IHorseVisit.Patience => _isFirstGuest ? float.PositiveInfinity : 1;

    /// <summary>No guest is there, on the way or waited for.</summary>
    private bool IsStallFree =>
        !(IsAgain && treat.Place.IsExpecting) && treat.Place.TryGetFreeSlot(out var free) && free == treat.Place.ActorHolder.Slots[0];

    /// <summary>Some treats are only themselves in the stall. For a new one she stands by until the guest has left, and goes in before the next.</summary>
    private bool IsTurnComing => treat.Shelf != null && !IsInStall && !IsStallFree && _waited < Turn && (Loose != null || IsWithinSight);

    private bool IsWithinSight => Vector3.Distance(Rider.Here, treat.Stall.Position) <= WithinSight;

    /// <summary>She could go in now: nobody needs her, and whoever sits on her has stopped.</summary>
    private bool CanTakeTurn => Loose is { } horse ? horse.IsAtLeisure : Own != null && !treat.Player.IsMoving;

    /// <summary>He has ridden on before her turn came. She has the treat whenever he brings her there.</summary>
    private bool HasMissedTurn => treat.Shelf != null && Loose == null && !IsWithinSight;

    void IHorseVisit.Begin()
    {
        if (!_isFirstGuest)
        {
            if (Vector3.Distance(_horse!.Object.Position, treat.Object.Position) > Stride) LeaveStall(); // the player stands in it
            Show();
            return;
        }
        _slot!.Enter();
        treat.Place.StartInteraction(_horse!, () =>
        {
            _isServed = true;
            IsOver = true;
        });
    }

    void IHorseVisit.End()
    {
        if (!_isFirstGuest) End();
        IsOver = true;
        if (_isFirstGuest && !_isServed) treat.Owe(); // called away
        if (_isFirstGuest && !_isServed && treat.IsForMuddy) _horse!.VisualController.SetClean();
        LeaveStall();
    }

    /// <summary>The stall is kept for a horse that can come at once. Guests do not wait for one that is busy.</summary>
    public void TakeTurn(ActorInteractablePlace place, ActorInteractablePlaceEventArgs left)
    {
        if (!_isInLine || !IsWaiting || IsInStall || Rider.IsOutOfPicture || left.Slot != place.ActorHolder.Slots[0]) return;
        if (!CanTakeTurn || !IsWithinSight) return;
        _slot = left.Slot;
        _slot.Reserve(Own!);
    }

    private IEnumerable<Wait> StandInLine()
    {
        while (IsTurnComing && Rider.IsOutOfPicture) yield return Wait.Frame;
        _isInLine = IsTurnComing;
        if (!_isInLine) yield break;
        if (treat.Shelf!.IsEmpty) treat.Pool.SpawnInto(treat.Shelf, treat.Goods!);
        for (; IsTurnComing; _waited += Passed) yield return Wait.Frame;
        _isInLine = false;
        _waited = 0;
        if (IsInStall && (Rider.IsOutOfPicture || !CanTakeTurn)) LeaveStall();
    }

    private bool TryInvite(RidingHorseActor horse)
    {
        ChooseSpot(horse);
        if (IsInStall) MakeRoom(horse);
        _isFirstGuest = _isAwaited = IsNew && treat.IsForFirstGuest && IsInStall;
        if (_isFirstGuest && treat.IsForMuddy) horse.VisualController.SetDirty();
        treat.BelongTo(this);
        IsOver = _isShown = false;
        return horse.TryVisit(this);
    }

    private void ChooseSpot(RidingHorseActor horse)
    {
        KeepStall(horse);
        if (IsInStall)
        {
            treat.Object.Place(treat.Stall.Position, treat.Stall.Rotation);
            return;
        }
        var here = horse.Object.Position;
        var isNear = treat.Camera.WillShow(here) && (IsAgain || Vector3.Distance(here, Rider.Here) < Beside);
        var places = horse.Object.Get<RestingPlaces>();
        var spot = isNear ? here : places.FindBeside(isCalled: true) ?? here;
        treat.Object.Place(spot, Angles.Look(places.FindLook(isCalled: true, isShown: true, spot)));
    }

    private void KeepStall(RidingHorseActor horse)
    {
        if (IsInStall || !IsStallFree) return;
        _slot = treat.Place.ActorHolder.Slots[0];
        _slot.Reserve(horse);
    }

    private void LeaveStall()
    {
        AINavigation.Leave(_slot);
        _slot = null;
    }

    /// <summary>Whoever has just paid for a stall stands in it. He steps out for her, to where he sees her and nobody works.</summary>
    private void MakeRoom(RidingHorseActor horse)
    {
        if (!Rider.IsOnFoot || treat.Player.IsMoving) return;
        if (Vector3.Distance(Rider.Here, treat.Stall.Position) >= Bulk || FindRoom(horse.Object.Position) is not { } spot) return;
        treat.Player.StepUpTo(spot);
        _settledAt = World.Clock.Time + Settling;
    }

    /// <summary>Rather on the side from which she does not come.</summary>
    private Vector3? FindRoom(Vector3 horse)
    {
        var side = horse.X < treat.Stall.Position.X ? 1 : -1;
        foreach (var bearing in Bearings)
            foreach (var turn in (ReadOnlySpan<float>)[side * bearing, -side * bearing])
            {
                var spot = treat.Stall.Position + Angles.Along(turn, Aside);
                if (World.Space.Ways.IsFree(spot) && World.Space.Ways.IsStraight(Rider.Here, spot) && !Rider.WouldMeanMark(spot)) return spot;
            }
        return null;
    }
}
