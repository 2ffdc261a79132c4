namespace GameModules.OfferSystem;

/// <summary>What is on offer.</summary>
public abstract record BaseOfferContainer;

/// <summary>Knows the present offer of one kind, and publishes an <see cref="OfferChangedMessage"/> when it becomes another.</summary>
public interface IOfferProvider : IDisposable
{
    void Initialize();

    BaseOfferContainer? GetContainer();
}
