using System.Diagnostics;
using Content.Checks;

namespace Content.Bench;

/// <summary>
/// From the start of a new process to the first picture of the finished ranch, with everything that an earlier start has kept.
/// The figure holds for the precompiled program that players get.
/// </summary>
internal static class LaterStart
{
    private const string FirstSitting = "skip-to washing_machine_3_upgrade_2\nwait 60";
    private const string UntilFirstPicture = "until scene = Ranch within 60\nwait 0.4";

    public static Benchmark Benchmark => new("a later start", 2000, Prepare) { Rounds = 9, Makes = "a game" };

    private static Action Prepare()
    {
        var data = PassingFolder.Make();
        Play(data, FirstSitting);
        return () => Play(data, UntilFirstPicture);
    }

    private static void Play(string data, string lines)
    {
        string[] options = ["--silent-card", "--data", data, "--play", "-"];
        var program = Environment.ProcessPath!;
        var isRuntime = Path.GetFileNameWithoutExtension(program) == "dotnet";
        var start = new ProcessStartInfo(program, isRuntime ? [Environment.GetCommandLineArgs()[0], .. options] : options) { RedirectStandardInput = true };
        using var game = Process.Start(start)!;
        game.StandardInput.WriteLine(lines);
        game.StandardInput.Close();
        game.WaitForExit();
        if (game.ExitCode != 0) throw new InvalidOperationException($"The game ended with code {game.ExitCode}.");
    }
}
