namespace GameCore.Gameplay.Interactable;

// The player brings his horse, and she has it once more. That pays nothing, takes no goods and no guest's place.
public sealed partial class HorseTreat
{
    /// <summary>She has it because he has brought her, and not because something is new.</summary>
    public bool IsAgain { get; private set; }

    /// <summary>Whether she has it now. For that she is under him or stands somewhere near.</summary>
    /// <param name="isAtWork">He is there for guests. If there are any, she has to be called or ridden there.</param>
    public bool TryRepeat(bool isAtWork)
    {
        if (!IsRested || !IsOver || _inviting.IsRunning || IsPictureTaken) return false;
        if (World.Find<MountHub>()?.RidingHorseActor is not { } horse) return false;
        var isRidden = horse.RidingMoveController.IsMounted;
        IsAgain = true;
        if (!isRidden && (!horse.IsStanding || horse.IsAtLeisure && isAtWork && !IsStallFree)) return false;
        _isNew = _isFirstGuest = _isAwaited = false;
        _horse = horse;
        if (isRidden) Show();
        else TryInvite(horse);
        Announce();
        return true;
    }
}
