namespace Content.Talkers;

/// <summary>
/// Who stays at what only looks like the things that his mission asks for hears where those are. Otherwise he would wonder why his axe rests.
/// </summary>
internal sealed class NotMeant : Component
{
    private const float Every = 0.3f; // seconds
    private const float Moment = 1; // also in seconds, for which one stops on one's way
    private const float Reach = 2; // metres: that of his axe
    private const string Advice = "These can wait. The arrow shows which ones I need.";

    private readonly List<Collider> _around = [];
    private IPlayer _player = null!;
    private bool _isSaid; // since he has stopped here

    protected override void OnEnabled() => Run(Watch());

    [Inject]
    private void Construct(IPlayer player) => _player = player;

    private IEnumerator<Wait> Watch()
    {
        for (var stood = 0f; ; stood += Every)
        {
            yield return Wait.Seconds(Every);
            if (_player.CurrentMoveController is not { IsMoving: false } rider)
            {
                _isSaid = false;
                stood = 0;
            }
            else if (!_isSaid && stood > Moment && Object.Get<OwnWords>() is { IsSilent: true } voice && IsMistaken(rider.Transform.Position))
            {
                voice.SayHere(Advice);
                _isSaid = true;
            }
        }
    }

    /// <summary>Beside something that he may break, or has come for, he needs no words.</summary>
    private bool IsMistaken(Vector3 rider)
    {
        if (Object.Get<Errand>().IsBesideOther) return false;
        var isMistaken = false;
        World.Space.InSphere(rider, Reach, _around, BreakableLayers.Item);
        foreach (var collider in _around)
        {
            if (collider.Object.FindAbove<BreakableItem>() is not { IsDestroyed: false } one) continue;
            if (!one.IsMistakable) return false;
            isMistaken = true;
        }
        return isMistaken;
    }
}
