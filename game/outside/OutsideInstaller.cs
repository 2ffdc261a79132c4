/// <summary>Everyone outside the computer, answered for on the spot.</summary>
public sealed class OutsideInstaller : IInstaller
{
    public Template? PrivacyCard { get; init; }

    public void Install(Container container)
    {
        container.Bind<Outside>();
        container.Bind<INetwork, LocalNetwork>();
        container.Bind<IStore, LocalStore>();
        container.BindMade<IPrivacy>(game => new LocalPrivacy(game.Get<World>(), PrivacyCard));
    }
}
