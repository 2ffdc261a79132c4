namespace GameCore.Gameplay.Interactable;

// For as long as the player stays and watches, the camera does so, too, and whatever else there is to discover waits.
internal sealed partial class TreatVisit
{
    private const float Politeness = 2, Turning = 0.4f; // seconds: the latter between two looks whether she still turns
    private const float Still = 2; // degrees: so she will stand, and the camera can choose its side
    private const float Near = 8, Stride = 0.35f; // metres from the player, and that he has gone on

    private Routine _watching;
    private Vector3 _watchedFrom;
    private bool _isAwaited; // she stands there, and it is up to the player

    /// <summary>From then on the first horse of all is looked at, and no longer waited for.</summary>
    public bool TryEnjoy()
    {
        if (!_isAwaited || IsOver) return false;
        _isAwaited = false;
        KeepCamera();
        return true;
    }

    /// <summary>She gets what guests get, and that is worth a nearer look.</summary>
    public void ShowService()
    {
        if (TryEnjoy()) BeginWatching();
    }

    private void BeginWatching()
    {
        if (!IsKnown && !_watching.IsRunning) _watching = World.Routines.Start(Watch(), treat.Object);
    }

    private void KeepCamera()
    {
        _watchedFrom = Rider.Here;
        treat.Camera.StayWhile(IsWatched);
    }

    /// <summary>The player has not gone on yet, and there is something to see, or will be at once.</summary>
    private bool IsWatched() => !treat.IsAgain && HasStayed()
        && (IsWaiting ? _waited < Politeness : !_isAwaited && (!IsOver || _horse is { IsVisiting: true }));

    private IEnumerator<Wait> Watch()
    {
        _watchedFrom = Rider.Here;
        float look;
        do
        {
            look = _horse!.Object.Yaw;
            yield return Wait.Seconds(Turning);
        }
        while ((treat.Camera.IsFraming || MathF.Abs(Angles.Between(look, _horse.Object.Yaw)) > Still) && HasStayed() && !IsOver);
        if (!HasStayed() || IsOver || treat.IsAgain) yield break;
        var horse = _horse.Object.Position;
        if (treat.Camera.IsLeaning || Vector3.Distance(Rider.Here, horse) > Near || !treat.Camera.TryLeanIn(treat.Face, isNew: !IsAgain)) yield break;
        _watchedFrom = Rider.Here;
        while (!IsOver && HasStayed()) yield return Wait.Frame;
        if (HasStayed() && _horse.IsVisiting) treat.Player.AnimatorController.PlayBeamingAnimation();
        while (_horse.IsVisiting && HasStayed()) yield return Wait.Frame; // it says thank you
        treat.Camera.LeanBack();
    }

    /// <summary>He has not gone on. The steps that he makes for her do not count.</summary>
    private bool HasStayed()
    {
        if (World.Clock.Time < _settledAt) _watchedFrom = Rider.Here;
        return Vector3.Distance(_watchedFrom, Rider.Here) < Stride;
    }
}
