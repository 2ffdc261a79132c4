/*
 * Fetches configurations over HTTP, adding the token only when the caller asks for it.
 */
namespace FableroSpace;

internal sealed class HttpConfiguration(HttpDoor door, Addresses addresses) : IConfigurationSource
{
    public bool IsRemote => true;

    public Task<HttpAnswer> Get(string address, bool useAuth) => door.Send(new(address) { Bearer = useAuth ? addresses.Token : "" });
}
