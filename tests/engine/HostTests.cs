/// <summary>
/// Checks that waiting for a task hands back its result, and that quitting during the Waiting event
/// ends the wait with an exception.
/// </summary>
public class HostTests
{
    [Fact]
    public void Whoever_closes_the_window_while_something_is_made_waits_no_longer()
    {
        var host = new Host { DataFolder = "" };
        var looks = 0;
        host.Waiting += () =>
        {
            if (++looks == 2) host.Quit();
        };
        Assert.Equal("kit", host.Await(Task.FromResult("kit")));
        Assert.Throws<OperationCanceledException>(() => host.Await(new TaskCompletionSource<string>().Task));
        Assert.Equal(2, looks);
    }
}
