namespace Kestrum.Features.RatePopup;

/// <summary>
/// Has the player asked at his first pause after the program has run for three minutes, however often the game has begun anew in them.
/// </summary>
internal sealed class RatePopupAutoShower(World world, RatePopupController controller, QuietMoment quiet, Outside outside) : IInitializable
{
    private const float RatePopupShowDelay = 180;

    private Routine _waiting;

    public void Initialize()
    {
        if (controller.IsRatePopupShown) return;
        _waiting = world.Routines.Start(ShowLater());
        controller.OnRatePopupShown += () => _waiting.Stop();
    }

    private IEnumerator<Wait> ShowLater()
    {
        yield return Wait.RealSeconds(RatePopupShowDelay - (float)world.Clock.RunTime);
        _waiting = world.Routines.Start(quiet.Await(Show));
    }

    private void Show()
    {
        if (outside.ModeOf("rating") != "none") controller.ShowRatePopup();
    }
}
