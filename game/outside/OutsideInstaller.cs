/// <summary>Everyone outside the computer, answered for on the spot.</summary>
public sealed class OutsideInstaller : IInstaller
{
    public Template? PrivacyCard { get; init; }
    public Template? StoreCard { get; init; }
    public IReadOnlyList<StoreListing> StoreListings { get; init; } = [];

    public void Install(Container container)
    {
        container.Bind<Outside>();
        container.Bind<INetwork, LocalNetwork>();
        // Made by hand, since the listings and the card come from this installer. Find may bring
        // no offer service; a daily product then stays sold out for the day, as no running offer
        // can keep it.
        container.BindMade<IStore>(game => new LocalStore(
            game.Get<Outside>(), StoreListings, StoreCard, game.Get<World>(), game.Get<ISaveService>(), game.Find<IPopupLifecycleService>()));
        container.BindMade<IPrivacy>(game => new LocalPrivacy(game.Get<World>(), PrivacyCard));
    }
}
