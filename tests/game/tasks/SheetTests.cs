/// <summary>
/// Sends a mission table through the sheet service to a local loopback server and reads it back,
/// then checks the messages of failed downloads. The server records each request and replies with
/// what was last set for a path, so a test sets the answer before it calls the service. The service
/// is made anew on each access, but all share one door, which is disposed before the server.
/// </summary>
public sealed class SheetTests : IDisposable
{
    private readonly Loopback _server = new();
    private readonly HttpDoor _door = new();

    private SheetSyncService Sheets => new(_door);

    public void Dispose()
    {
        _door.Dispose();
        _server.Dispose();
    }

    [Fact]
    public async Task The_missions_go_up_as_a_table_and_come_down_again()
    {
        // The gaps are deliberate: rows are numbered without them, yet the indices keep them.
        // "oats" becomes row 2 of sequence 1 at index 2.
        TaskSequence?[] sequences = [null, new() { Objectives = [Mission("hay", "Bring\r\nhay\n"), null!, Mission("oats", "")] }];
        var preset = new SheetPreset { Name = "story", BaseUrl = $"{_server.Address}/sheet?key=made-up", DefaultTab = "All missions", Headers = ["No", null] };
        var payload = new TaskSequenceSheetsExporter { Preset = preset }.BuildPayload(sequences);
        _server.Answer("/sheet", "");
        // A blank override counts as none, so DefaultTab is used and its space is escaped as %20.
        await Sheets.UploadAsync(preset, payload, tabOverride: "   ");
        var upload = _server.Requests[0];
        Assert.Equal(("POST", "/sheet?key=made-up&op=upload&tab=All%20missions"), (upload.Method, upload.Url));
        Assert.Equal(("application/json", "application/json"), (upload.Headers["Content-Type"], upload.Headers["Accept"]));

        // The uploaded body becomes the download, so both directions must agree on the format.
        _server.Answer("/sheet", upload.Body);
        var table = await Sheets.DownloadAsync<TaskSequenceSheetPayload>(preset, "Old");
        Assert.Equal(("GET", "/sheet?key=made-up&op=download&tab=Old"), (_server.Requests[1].Method, _server.Requests[1].Url));
        // A null header comes back as an empty string.
        Assert.Equal(["No", ""], table!.Headers);
        Assert.Equal([new(1, 1, 0, "hay", "Bring hay"), new(2, 1, 2, "oats", "")], table.Rows);
    }

    [Theory]
    [InlineData(null, "A", "SheetPreset is null.")]
    [InlineData(" ", "A", "Preset BaseUrl is empty.")]
    [InlineData("SERVER/gone", "a", "Tab 'a' is not allowed for preset 'story'.")]
    [InlineData("SERVER/gone", "A", "HTTP 404 | 404 NotFound\nURL: SERVER/gone?op=download&tab=A\nBody: nothing here")]
    [InlineData("SERVER/gone?key=made-up", "A", "HTTP 404 | 404 NotFound\nURL: SERVER/gone?***&op=download&tab=A\nBody: nothing here")]
    public async Task What_goes_wrong_fails_the_task_and_shows_no_key(string? address, string tab, string message)
    {
        // The loopback address is known only at run time, so SERVER is swapped in here and swapped
        // out of the message. Tab "a" fails against "A" because case matters.
        var preset = new SheetPreset { Name = "story", BaseUrl = address?.Replace("SERVER", _server.Address), AllowAnyTab = false, AllowedTabs = ["A"] };
        var error = await Assert.ThrowsAnyAsync<Exception>(() => Sheets.DownloadAsync<object>(address == null ? null : preset, tab));
        Assert.Equal(message, error.Message.Replace(_server.Address, "SERVER"));
    }

    private static BlockerTaskObjective Mission(string id, string description) => new() { UniqueID = id, Config = new() { Description = description } };
}
