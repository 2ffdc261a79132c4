using System.Net;
using System.Text;

namespace Engine;

/// <summary>
/// The only way out of this computer. It opens for https, and for http to this computer itself. It works in the background and
/// never throws; whoever awaits it on the main thread goes on there. No socket exists before the first request.
/// </summary>
public sealed class HttpDoor : IDisposable
{
    public const int LongestAnswer = 4 << 20;

    private const int MostRedirects = 5;

    private readonly Lazy<HttpClient> _near = new(() => NewClient(usesProxy: false)), _far = new(() => NewClient(usesProxy: true));

    /// <summary>An address as it may be logged. Keys and ids travel in the parts that are left out.</summary>
    public static string WithoutSecrets(string? address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var place)
            ? place.GetComponents(UriComponents.SchemeAndServer | UriComponents.Path, UriFormat.UriEscaped)
            : "(no address)";

    public Task<HttpAnswer> Send(HttpAsk ask) => Task.Run(async () =>
    {
        using var patience = new CancellationTokenSource(ask.Patience);
        try { return await Follow(ask, patience.Token); }
        catch (OperationCanceledException) { return HttpAnswer.None("No answer in time"); }
        catch (Exception error) when (error is HttpRequestException or IOException or InvalidOperationException or FormatException)
        {
            return HttpAnswer.None(error.Message);
        }
    });

    public void Dispose()
    {
        if (_near.IsValueCreated) _near.Value.Dispose();
        if (_far.IsValueCreated) _far.Value.Dispose();
    }

    private static HttpClient NewClient(bool usesProxy) =>
        new(new SocketsHttpHandler { AllowAutoRedirect = false, UseCookies = false, UseProxy = usesProxy })
        {
            MaxResponseContentBufferSize = LongestAnswer,
            Timeout = Timeout.InfiniteTimeSpan, // each request brings its own
        };

    private static bool IsAllowed(Uri place) => place.Scheme == Uri.UriSchemeHttps || place.Scheme == Uri.UriSchemeHttp && place.IsLoopback;

    private static bool PointsElsewhere(HttpStatusCode status) => status is HttpStatusCode.Moved or HttpStatusCode.Found or HttpStatusCode.SeeOther;

    private static bool AsksToRepeat(HttpStatusCode status) => status is HttpStatusCode.TemporaryRedirect or HttpStatusCode.PermanentRedirect;

    private static HttpRequestMessage RequestOf(HttpAsk ask, Uri place)
    {
        var request = new HttpRequestMessage(ask.Method, place);
        if (ask.Json != null) request.Content = new StringContent(ask.Json) { Headers = { ContentType = new("application/json") } };
        if (ask.Bearer != "") request.Headers.TryAddWithoutValidation("Authorization", $"Bearer {ask.Bearer}");
        foreach (var (name, value) in ask.Headers) request.Headers.TryAddWithoutValidation(name, value);
        return request;
    }

    private static async Task<HttpAnswer> AnswerOf(HttpResponseMessage response, CancellationToken patience)
    {
        var body = Encoding.UTF8.GetString(await response.Content.ReadAsByteArrayAsync(patience)).TrimStart('\uFEFF');
        var status = (int)response.StatusCode;
        return new(status, body, response.IsSuccessStatusCode ? null : $"{status} {response.StatusCode}");
    }

    /// <summary>Follows redirects by hand, since each address that a server names has to pass the rule as well.</summary>
    private async Task<HttpAnswer> Follow(HttpAsk ask, CancellationToken patience)
    {
        for (var turn = 0; turn <= MostRedirects; turn++)
        {
            if (!Uri.TryCreate(ask.Address, UriKind.Absolute, out var place) || !IsAllowed(place))
                return HttpAnswer.None("Only https is allowed, or http to this computer");
            using var request = RequestOf(ask, place);
            using var response = await (place.IsLoopback ? _near : _far).Value.SendAsync(request, patience);
            var isRepeated = AsksToRepeat(response.StatusCode);
            if (response.Headers.Location is not { } next || !(isRepeated || PointsElsewhere(response.StatusCode))) return await AnswerOf(response, patience);
            ask = new(new Uri(place, next).AbsoluteUri)
            {
                Method = isRepeated ? ask.Method : HttpMethod.Get,
                Json = isRepeated ? ask.Json : null,
                Headers = ask.Headers,
            };
        }
        return HttpAnswer.None("Too many redirects");
    }
}
