/*
 * Tests how the program starts: whom it tells of errors in a box, what it does about folders that
 * are missing or cannot be written, and what a fetched configuration changes. The first two tests
 * call the code directly. The other two run Willowbend.dll as a process of its own, feed it
 * through standard input, and judge it above all by its error output.
 */
using System.Diagnostics;

public class StartTests
{
    /// <summary>
    /// An empty text must become no options at all, as in a start without arguments; without
    /// RemoveEmptyEntries it would be a single empty one.
    /// </summary>
    [Theory]
    [InlineData("", true)]
    [InlineData("--data /nowhere --size 800x600", true)] // a shortcut on the desktop
    [InlineData("--date", true)]
    [InlineData("--headless --play -", false)]
    [InlineData("presets /nowhere", false)]
    public void Only_who_wants_to_play_is_told_in_a_box(string options, bool isForPlayer) =>
        Assert.Equal(isForPlayer, Options.AreForPlayer(options.Split(' ', StringSplitOptions.RemoveEmptyEntries)));

    [Fact]
    public void Nothing_is_made_for_a_name_that_was_mistyped()
    {
        using var home = new Scratch();
        foreach (var command in (Func<string[], int>[])[PresetsCommand.Run, RecordsCommand.Run])
            Assert.Contains(home["gmae"], Assert.Throws<StartException>(() => command([home["gmae"]])).Message);
        // Neither command may have made the folder before it failed.
        Assert.False(Directory.Exists(home["gmae"]));
    }

    [Fact]
    public void A_folder_that_cannot_be_written_is_named()
    {
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Willowbend.dll"), "--headless", "--play", "-"])
        {
            RedirectStandardInput = true,
            RedirectStandardError = true,
        };
        // Unix looks to TMPDIR for the temporary folder, Windows to TMP and TEMP, so all three
        // name a place that does not exist.
        foreach (var name in (string[])["TMPDIR", "TMP", "TEMP"]) start.Environment[name] = Path.GetFullPath("no such place");
        using var program = Process.Start(start)!;
        program.StandardInput.Close();
        // The output is read to its end before the wait for the exit, since a program whose full
        // pipe nobody empties would not end.
        Assert.Contains("Nothing can be written to " + Path.GetFullPath("no such place"), program.StandardError.ReadToEnd());
        program.WaitForExit();
        Assert.Equal(2, program.ExitCode);
    }

    /// <summary>A pack and a word are named. All others stay as they are, and the log says of each of the eleven that it was left out.</summary>
    [Fact]
    public void What_a_fetched_configuration_names_counts_and_nothing_else_changes()
    {
        using var data = new Scratch();
        using var server = new Loopback();
        // This answer just names the place of the document, which the server hands out under the
        // second path.
        server.Answer("/configs", $$"""{"url":"{{server.Address}}/document"}""");
        const string Document = """
            {"game_config":{"HardCurrencyPack1":"{\"PurchasableItems\":[{\"Id\":\"Gem\",\"Properties\":\"{\\\"CurrencyType\\\":4,\\\"PlaceValue\\\":12}\"}]}"},
             "localization":[{"code":"Privacy","en":"My data"}]}
            """;
        server.Answer("/document", Document);
        File.WriteAllText(data["GameConfig_willowbend_1.0"], Document); // a slow answer counts at the next start only
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Willowbend.dll"), "--headless", "--data", data.Path, "--play", "-"])
        {
            RedirectStandardInput = true,
            RedirectStandardError = true,
        };
        start.Environment["WILLOWBEND_CONFIGURATION_HOST"] = server.Address;
        using var program = Process.Start(start)!;
        // The first pack brings the 12 of the document, 30 + 12 = 42. The second is not named
        // there and brings its own 5, up to 47. In the same way one text changes and the other
        // stays.
        program.StandardInput.Write("""
            until scene = Ranch within 60
            expect gem = 30
            buy HardCurrencyPack1
            until gem = 42 within 1
            buy HardCurrencyPack2
            until gem = 47 within 1
            skip-to breakItems_chips_stand_1
            wait 2
            press settings
            wait 1
            expect text privacy = "My data"
            expect text quit = Quit
            expect errors = 11
            """);
        program.StandardInput.Close();
        Assert.Equal(string.Concat(Enumerable.Repeat("Error: Remote config is missing\n", 11)), program.StandardError.ReadToEnd());
        program.WaitForExit();
    }
}
