namespace Quenta.Messaging.Interfaces;

public enum SubscriptionType
{
    /// <summary>Until it is taken back.</summary>
    Permanent,

    /// <summary>Ends with the scene through whose client it was made; made through the game's own client, with any scene.</summary>
    Disposable,
}
