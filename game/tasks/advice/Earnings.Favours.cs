namespace GameCore.Gameplay.Tasks;

// Guests who need him whatever he earns with them.
internal sealed partial class Earnings
{
    private const float Long = 60; // seconds that a guest waits, after which somebody who lacks nothing looks after him first
    private const float TooLong = 120; // the same for somebody who has better paid work to do
    private const float Between = 45; // seconds for his own plans, since he last did something for a guest,
    private const float FarTooLong = 200; // unless another one has waited for so many
    private const float Arrived = 4; // metres from what he is about to do, where nobody calls him away
    private const float Resolved = 3; // times as much has to speak for another guest than for the one whom he is about to help

    private Chore? _favour;
    private double _looked;

    /// <summary>Who can pay for all he wants never has to work. The guest who has waited long and is not far away would wait for ever.</summary>
    /// <param name="plan">Where he would go otherwise.</param>
    public SceneObject? FindNeglected(SceneObject? plan)
    {
        if (_favour?.GetNextStop() == null) _favour = null;
        if (_clock.Time - _looked >= 1 && _favour is not { IsLoaded: true }) // once a second is often enough
        {
            _looked = _clock.Time;
            if (_favour != null || plan == null || Way(plan) > Setup + Arrived) FindFavour();
        }
        if (_favour == null) return null;
        _taken = _clock.Time;
        return _favour.GetNextStop();
    }

    private void FindFavour()
    {
        var least = _favour == null && _clock.Time - _taken < Between ? FarTooLong : Long;
        var most = _favour?.GetNextStop() is { } stop ? Need(_favour.Place, stop) * Resolved : 0;
        foreach (var (_, chores) in _places)
        {
            if (chores.Place.ServiceTime < least || chores.Due is not { } chore || chore.GetNextStop() is not { } start) continue;
            var need = Need(chore.Place, start);
            if (need <= most) continue;
            _favour = chore;
            most = need;
        }
    }

    private float Need(ActorInteractablePlace place, SceneObject start) => Worth(place.ServiceTime * place.ServiceTime, start);

    private static float Urgency(ActorInteractablePlace place) => MathF.Max(1, place.ServiceTime - TooLong);
}
