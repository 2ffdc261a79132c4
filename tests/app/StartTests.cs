using System.Diagnostics;

public class StartTests
{
    [Theory]
    [InlineData("", true)]
    [InlineData("--data /nowhere --size 800x600", true)] // a shortcut on the desktop
    [InlineData("--date", true)]
    [InlineData("--headless --play -", false)]
    [InlineData("presets /nowhere", false)]
    public void Only_who_wants_to_play_is_told_in_a_box(string options, bool isForPlayer) =>
        Assert.Equal(isForPlayer, Options.AreForPlayer(options.Split(' ', StringSplitOptions.RemoveEmptyEntries)));

    [Fact]
    public void A_folder_that_cannot_be_written_is_named()
    {
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Willowbend.dll"), "--headless", "--play", "-"])
        {
            RedirectStandardInput = true,
            RedirectStandardError = true,
        };
        foreach (var name in (string[])["TMPDIR", "TMP", "TEMP"]) start.Environment[name] = Path.GetFullPath("no such place");
        using var program = Process.Start(start)!;
        program.StandardInput.Close();
        Assert.Contains("Nothing can be written to " + Path.GetFullPath("no such place"), program.StandardError.ReadToEnd());
        program.WaitForExit();
        Assert.Equal(2, program.ExitCode);
    }
}
