/*
 * Runs an HTTP server for tests on a free port. The constructor finds the port and starts Serve in
 * the background, which hands requests to the private Answer; that notes them and sends the reply
 * set for their path. Tests set replies and read Requests from threads of their own, hence the
 * concurrent collections. Dispose closes the listener, and that ends the loop.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text;

/// <summary>A real server on this computer. It notes what it is asked, and answers by the beginning of the path.</summary>
public sealed class Loopback : IDisposable
{
    private readonly HttpListener _listener;
    private readonly ConcurrentDictionary<string, Task<Reply>> _replies = new();
    private readonly ConcurrentQueue<Request> _requests = new();

    public Loopback()
    {
        do Address = $"http://127.0.0.1:{FreePort()}";
        while (!TryListen(Address, out _listener));
        _ = Task.Run(Serve);
    }

    public string Address { get; }

    public Request[] Requests => [.. _requests];

    public void Answer(string path, string body, int status = 200, string? location = null) =>
        _replies[path] = Task.FromResult(new Reply(status, body, location));

    /// <summary>Says nothing until the result is called with what to say.</summary>
    public Action<string> Hesitate(string path)
    {
        // With this option the waiting request goes on in another thread, not inside the test's
        // call that gives the result.
        var reply = new TaskCompletionSource<Reply>(TaskCreationOptions.RunContinuationsAsynchronously);
        _replies[path] = reply.Task;
        return body => reply.SetResult(new(200, body, null));
    }

    public void Dispose() => _listener.Close();

    /// <summary>
    /// Port 0 lets the system choose one; the probe gives it up again on return, so that the
    /// listener can take it.
    /// </summary>
    private static int FreePort()
    {
        using var probe = new TcpListener(IPAddress.Loopback, 0);
        probe.Start();
        return ((IPEndPoint)probe.LocalEndpoint).Port;
    }

    /// <summary>Another test may have taken the port meanwhile.</summary>
    private static bool TryListen(string address, out HttpListener listener)
    {
        listener = new() { Prefixes = { address + "/" } };
        try { listener.Start(); }
        catch (HttpListenerException) { return false; }
        return true;
    }

    /// <summary>
    /// The answer is not awaited, so a request that Hesitate holds back does not keep later ones
    /// waiting.
    /// </summary>
    private async Task Serve()
    {
        while (_listener.IsListening) _ = Answer(await _listener.GetContextAsync());
    }

    private async Task Answer(HttpListenerContext context)
    {
        var (request, response) = (context.Request, context.Response);
        var headers = request.Headers.AllKeys.ToDictionary(name => name!, name => request.Headers[name]!, StringComparer.OrdinalIgnoreCase);
        // It is noted before the reply is awaited, so a test can see in Requests what is still
        // unanswered.
        _requests.Enqueue(new(request.HttpMethod, request.RawUrl!, headers, await new StreamReader(request.InputStream).ReadToEndAsync()));
        // RawUrl holds the query too, so /configs?a=1 finds /configs. When two keys fit, the
        // dictionary's order decides, so no path should begin with another.
        var known = _replies.FirstOrDefault(one => request.RawUrl!.StartsWith(one.Key)).Value;
        var reply = known == null ? new(404, "nothing here", null) : await known;
        response.StatusCode = reply.Status;
        response.RedirectLocation = reply.Location;
        response.Close(Encoding.UTF8.GetBytes(reply.Body), willBlock: true);
    }

    public sealed record Request(string Method, string Url, Dictionary<string, string> Headers, string Body);

    private sealed record Reply(int Status, string Body, string? Location);
}
