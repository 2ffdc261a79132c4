namespace GameCore.Gameplay.Interactable;

/// <summary>One time that the player's horse has a treat, from the moment in which it is due until she has said thank you.</summary>
internal sealed partial class TreatVisit(HorseTreat treat) : IHorseVisit
{
    private const float PopsUp = 0.8f, Patience = 12, Reading = 1.8f; // seconds
    private const float Beside = 4; // metres from the player

    private Routine _awaiting, _showing;
    private RidingHorseActor? _horse;
    private float _waited;
    private bool _isShown;
    private double? _toldAt; // that he gets off for her

    /// <summary>The place has just been built.</summary>
    public bool IsNew { get; init; }

    /// <summary>He has seen her enjoy the like before: from then on the camera stays where it is.</summary>
    public bool IsKnown { get; init; }

    public bool IsAgain { get; init; }

    public bool IsOver { get; private set; } = true;

    /// <summary>It has not begun yet.</summary>
    public bool IsWaiting => _awaiting.IsRunning;

    private World World => treat.World;

    private Intent Rider => treat.Player.Intent;

    private RidingHorseActor? Own => World.Find<MountHub>()?.RidingHorseActor;

    /// <summary>The player's horse, if nobody sits on it.</summary>
    private RidingHorseActor? Loose => Own is { RidingMoveController.IsMounted: false } horse ? horse : null;

    private float Passed => Rider.IsOutOfPicture ? 0 : World.Clock.Delta;

    public void AwaitMoment()
    {
        if (IsNew && Own is { } own && (treat.IsForFirstGuest || own == Loose)) KeepStall(own); // before any guest
        _awaiting = World.Routines.Start(BeginInTime(), treat.Object);
        KeepCamera();
    }

    /// <summary>The place has become better still before she came to it.</summary>
    public void GiveUp()
    {
        if (!IsWaiting) return;
        _awaiting.Stop();
        LeaveStall();
    }

    public bool TryBeginAgain(bool isAtWork)
    {
        if (Rider.IsOutOfPicture || Own is not { } horse) return false;
        var isRidden = horse != Loose;
        if (!isRidden && (!horse.IsStanding || horse.IsAtLeisure && isAtWork && !IsStallFree)) return false;
        _horse = horse;
        if (isRidden) Show();
        else TryInvite(horse);
        Announce();
        return true;
    }

    public void End()
    {
        if (IsOver) return;
        IsOver = true;
        if (!_isFirstGuest && (!_isShown || treat.Steps.IsRunning)) treat.Owe(); // broken off, be it by who gets on her
        _showing.Stop();
        treat.TidyUp();
        _horse?.IsEnjoying = false;
    }

    /// <summary>Whatever else takes the picture goes first.</summary>
    private IEnumerator<Wait> BeginInTime()
    {
        yield return Wait.Seconds(PopsUp);
        foreach (var wait in StandInLine()) yield return wait;
        if (HasMissedTurn) yield break;
        for (; _waited < Patience; _waited += Passed)
        {
            if (!Rider.IsOutOfPicture && TryBegin())
            {
                Announce();
                yield break;
            }
            yield return Wait.Frame;
        }
        LeaveStall();
    }

    private void Announce()
    {
        KeepCamera();
        treat.Announce();
    }

    private bool TryBegin()
    {
        if (Own is not { } horse) return false;
        _horse = horse;
        if (horse == Loose) return horse.IsAtLeisure && TryInvite(horse);
        var isServed = IsNew && treat.IsHandsOn; // nobody serves the horse on which he sits, nor rides into a bath
        if ((isServed || treat.Shelf != null) && (IsInStall || IsStallFree) && _waited < Patience / 2)
        {
            if (Rider.HasComeToStay(isPlain: true)) GetOff(horse); // he is not put on his feet by the key that has closed a card
            return false;
        }
        LeaveStall();
        Show();
        return true;
    }

    /// <summary>He says first what for, and has time to ride on. Afterwards he comes back to her.</summary>
    private void GetOff(RidingHorseActor horse)
    {
        if (_toldAt == null) treat.Tell();
        if (World.Clock.Time - (_toldAt ??= World.Clock.Time) < Reading) return;
        horse.RidingMoveController.Dismount();
        horse.Wish.Begin(treat.Work?.Post.Position);
    }

    private void Show()
    {
        treat.BelongTo(this);
        IsOver = false;
        _isShown = true;
        _horse!.IsEnjoying = true;
        if (_horse != Loose) ShowFace();
        treat.Serve(_horse);
        _showing = World.Routines.Start(GoAlong(), treat.Object);
        BeginWatching();
    }

    /// <summary>She does not turn her tail to who looks on. What she gets stands before her then.</summary>
    private void ShowFace()
    {
        var look = _horse!.Object.Get<RestingPlaces>().FindLook(isCalled: false, isShown: true);
        _horse.RidingMoveController.LookTo(look);
        treat.Object.Place(_horse.Object.Position, Angles.Look(look));
    }

    private IEnumerator<Wait> GoAlong()
    {
        var from = _horse!.Object.Position;
        while (treat.Steps.IsRunning && _horse.IsAlive() && !(IsAgain && HasRiddenOn(from)))
        {
            treat.Object.Place(_horse.Object.Position, _horse.Object.Rotation);
            yield return Wait.Frame;
        }
        End();
    }

    /// <summary>What she has had before does not follow him on his way.</summary>
    private bool HasRiddenOn(Vector3 from) => _horse!.RidingMoveController.IsMounted && Vector3.Distance(from, _horse.Object.Position) > Beside / 2;
}
