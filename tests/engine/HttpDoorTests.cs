/// <summary>
/// Sends requests to a server on the same machine and checks how the door reports failures,
/// redirects and threads. The test framework makes a new instance for each case, so each has its
/// own server and door.
/// </summary>
public sealed class HttpDoorTests : IDisposable
{
    private readonly Loopback _server = new();
    private readonly HttpDoor _door = new();

    public void Dispose()
    {
        _door.Dispose();
        _server.Dispose();
    }

    [Theory]
    [InlineData("/silent", "No answer in time")]
    [InlineData("/endless", "more bytes")]
    [InlineData("/abroad", "Only https")]
    [InlineData("/circle", "Too many")]
    public async Task What_a_server_must_not_do_ends_as_an_answer_that_says_so(string path, string error)
    {
        _server.Hesitate("/silent");
        _server.Answer("/endless", new('x', HttpDoor.LongestAnswer + 1));
        _server.Answer("/abroad", "", 302, "http://ranch.invalid/");
        _server.Answer("/circle", "", 302, "/circle");
        // Only the silent server is given little time, so that the other cases end by their own
        // error and not by the clock.
        var patience = TimeSpan.FromSeconds(path == "/silent" ? 0.1 : 60);
        Assert.Contains(error, (await _door.Send(new(_server.Address + path) { Patience = patience })).Error);
    }

    [Fact]
    public void The_answer_arrives_in_a_frame_and_the_token_does_not_follow_a_redirect()
    {
        _server.Answer("/old", "", 302, "/new");
        _server.Answer("/new", "hay");
        using var test = new TestWorld();
        var asking = _door.Send(new(_server.Address + "/old") { Bearer = "made-up" });
        var heard = "";
        // Runs as far as its await and returns. The loop then steps frames until the rest has run,
        // and the thread number shows that it ran on this thread.
        Hear();
        while (heard == "") test.Step();
        Assert.Equal($"hay on {Environment.CurrentManagedThreadId}", heard);
        Assert.Equal([true, false], _server.Requests.Select(request => request.Headers.ContainsKey("Authorization")));

        async void Hear() => heard = $"{(await asking).Body} on {Environment.CurrentManagedThreadId}";
    }
}
