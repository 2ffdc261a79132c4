namespace Engine;

/// <summary>One request to another computer. Not a record, since a record would print the address and the token.</summary>
public sealed class HttpAsk(string address)
{
    public string Address => address;

    public HttpMethod Method { get; init; } = HttpMethod.Get;

    public TimeSpan Patience { get; init; } = TimeSpan.FromSeconds(30);

    /// <summary>Goes to this address and to none that it points on to. An empty one is not sent.</summary>
    public string Bearer { get; init; } = "";

    public Dictionary<string, string> Headers { get; init; } = [];

    /// <summary>The body. An empty one says "application/json" and nothing more.</summary>
    public string? Json { get; init; }
}
