namespace Norvane.Corvell.Lunet;

/// <param name="date">Part of the key.</param>
/// <param name="iv">The first counter block, in Base64.</param>
/// <param name="data">The enciphered content, in Base64.</param>
internal sealed record FerrowNetworkMessage(string date, string iv, string data);

internal interface IFerrowNetworkMessageContent
{
    /// <summary>Seconds since 1970. It is set when the content is sent.</summary>
    long timestamp { get; set; }
}
