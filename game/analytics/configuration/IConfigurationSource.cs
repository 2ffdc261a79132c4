namespace FableroSpace;

public interface IConfigurationSource
{
    /// <summary>What it answers is kept for the starts at which it does not.</summary>
    bool IsRemote { get; }

    /// <param name="useAuth">Only our own host gets to see the token.</param>
    Task<HttpAnswer> Get(string address, bool useAuth);
}
