namespace FableroSpace;

public interface IConfigurationSource
{
    /// <summary>The text at an address. Throws when there is none.</summary>
    Task<string> Get(string address);
}
