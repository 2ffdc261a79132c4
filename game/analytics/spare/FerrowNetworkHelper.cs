/*
 * Builds requests for telemetry and hands them to the HttpDoor. The enciphered Get and Post first
 * turn the content into a FerrowNetworkMessage and then pass it to SendMessage; the plain Get only
 * puts its parameters into the query. Both ways end in Send, which logs the answer and returns it
 * as it came. Date, counter and data of a message belong together, since the key is made from the
 * date.
 */
using System.Security.Cryptography;
using System.Text;

namespace Norvane.Corvell.Lunet;

/// <summary>Sends telemetry, plain or enciphered. Address and key are the caller's; time-outs are seconds.</summary>
internal sealed class FerrowNetworkHelper(HttpDoor door, World world)
{
    private readonly Logger _logger = new(typeof(FerrowNetworkHelper), world.Log);

    /// <summary>Logs everything in plain words, so it is for a developer's own machine.</summary>
    public bool IsDebug
    {
        get => _logger.Enable;
        set => _logger.Enable = value;
    }

    public Task<HttpAnswer> Get(string ferrowServiceUrl, IEnumerable<KeyValuePair<string, string>> parameters, int timeout) =>
        SendUnencryptedGetMessage(ferrowServiceUrl, parameters, timeout);

    public async Task<HttpAnswer> Get(string ferrowServiceUrl, IFerrowNetworkMessageContent content, string encryptionKey, int timeout) =>
        await SendMessage(ferrowServiceUrl, HttpMethod.Get, CreateFerrowNetworkMessage(content, encryptionKey), timeout);

    public async Task<HttpAnswer> Post(string ferrowServiceUrl, IFerrowNetworkMessageContent content, string encryptionKey, int timeout) =>
        await SendMessage(ferrowServiceUrl, HttpMethod.Post, CreateFerrowNetworkMessage(content, encryptionKey), timeout);

    /// <param name="encryptionKey">16, 24 or 32 letters.</param>
    public FerrowNetworkMessage CreateFerrowNetworkMessage(IFerrowNetworkMessageContent content, string encryptionKey)
    {
        // Read once, so that the date in the header and the timestamp in the content name the same
        // second.
        var now = world.Clock.UtcNow;
        var date = now.ToString("R");
        // Must come before the content is written as JSON. It changes the caller's own object.
        content.timestamp = DateTimeHelper.GetUnixTimestamp(now);
        var json = ReportJson.Write<object>(content);
        _logger.Info($"Content: {json}");
        // The result is as long as encryptionKey, so that length decides the AES key size: 16
        // letters give 16 bytes. Two ASCII letters combined by XOR stay below 128, so each becomes
        // one byte.
        var key = Encoding.ASCII.GetBytes(EncryptionHelper.Xor(date, encryptionKey));
        // Drawn anew for each message: two messages within one second share the date and so the
        // key, and the same counter would give both the same key stream.
        var counter = RandomNumberGenerator.GetBytes(EncryptionHelper.BlockSize);
        using var enciphered = new MemoryStream();
        EncryptionHelper.AesCtrTransform(key, counter, new MemoryStream(Encoding.UTF8.GetBytes(json)), enciphered);
        return new(date, Convert.ToBase64String(counter), Convert.ToBase64String(enciphered.ToArray()));
    }

    public Task<HttpAnswer> SendMessage(string ferrowServiceUrl, HttpMethod method, FerrowNetworkMessage message, int timeout)
    {
        var isGet = method == HttpMethod.Get;
        // A GET carries iv and data in its address and has an empty body; other methods send the
        // whole message as JSON. The date goes into the header either way.
        var address = isGet ? WithQuery(ferrowServiceUrl, [new("iv", message.iv), new("data", message.data)]) : ferrowServiceUrl;
        var json = ReportJson.Write(message);
        _logger.Info($"[{method}] {address} [BODY] {json}");
        return Send(new(address)
        {
            Method = method,
            Json = isGet ? "" : json,
            Patience = TimeSpan.FromSeconds(timeout),
            Headers = { ["date"] = message.date },
        });
    }

    public Task<HttpAnswer> SendUnencryptedGetMessage(string ferrowServiceUrl, IEnumerable<KeyValuePair<string, string>> parameters, int timeout)
    {
        var address = WithQuery(ferrowServiceUrl, parameters);
        _logger.Info($"[GET] {address}");
        return Send(new(address) { Json = "", Patience = TimeSpan.FromSeconds(timeout) });
    }

    private static string WithQuery(string address, IEnumerable<KeyValuePair<string, string>> parameters)
    {
        // Escaping matters for Base64, whose +, / and = have a meaning of their own in a query.
        var pairs = parameters.Select(pair => $"{Uri.EscapeDataString(pair.Key)}={Uri.EscapeDataString(pair.Value)}");
        // Slashes at the end are dropped first: "a/b/" with x=1 becomes "a/b?x=1".
        return $"{address.TrimEnd('/', '\\')}?{string.Join('&', pairs)}";
    }

    private async Task<HttpAnswer> Send(HttpAsk ask)
    {
        var answer = await door.Send(ask);
        _logger.Info($"Response ({answer.Status}): {answer.Body}");
        return answer;
    }
}
