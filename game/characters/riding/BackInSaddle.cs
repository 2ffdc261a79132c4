namespace GameCore.Gameplay.Riding;

/// <summary>
/// Some great moments need the rider on his own feet. Whoever has come to one on his horse is in the saddle again when the camera is back, without a
/// key: he gets on while it turns back to him, and behind a card he sits there at once.
/// </summary>
public sealed class BackInSaddle(MountHub hub) : Component
{
    private const float Covering = 0.4f; // seconds until a card that opens hides what happens behind it

    private IUIChainService _screens = null!;
    private IPlayer _player = null!;

    private bool IsCovered => !_screens.IsRunningInBackground;

    /// <summary>Ends when he stands on his own feet.</summary>
    /// <param name="lasts">The moment for which he gets off.</param>
    public Routine LetRiderOff(Func<bool> lasts) => Run(GetOff(lasts));

    /// <summary>His horse is there again.</summary>
    public void Return()
    {
        if (hub is { IsMounted: false, RidingHorseActor: { } horse }) horse.TakeUp((Player)_player, isSeen: !IsCovered);
    }

    [Inject]
    private void Construct(IUIChainService screens, IPlayer player)
    {
        _screens = screens;
        _player = player;
    }

    private IEnumerator<Wait> GetOff(Func<bool> lasts)
    {
        if (!hub.IsMounted) yield break;
        yield return Wait.UntilEnd(Run(hub.LetRiderOff()));
        hub.RidingHorseActor?.Wish.Begin(); // he rides on if the game ends meanwhile
        Run(ReturnAfter(lasts));
    }

    private IEnumerator<Wait> ReturnAfter(Func<bool> lasts)
    {
        while (lasts()) yield return Wait.Frame;
        yield return Wait.Frame; // the moment may lead to a card
        if (IsCovered) yield return Wait.RealSeconds(Covering);
        Return();
    }
}
