namespace GameCore.Gameplay.Advertisement;

/// <summary>Brings up offers that nobody asked for. Their windows then wait beneath whatever else is on the screen.</summary>
internal interface IRvOfferPopupScheduler : IDisposable
{
    void Initialize();
}
