/*
 * Turns the arguments into one run of the program and its exit code. With --in-turn alone, each
 * line from standard input is a run of its own, answered by a fixed sentence when it returns 0;
 * the first other code ends the process. The end of the input returns 0.
 */
using Content;
using Engine;

const string WasWell = "The next one, please.";

if (args is not ["--in-turn"]) return Run(args);
while (Console.ReadLine() is { } line)
{
    // Splits at every single space, so two in a row pass an empty argument on.
    if (Run(line.Split(' ')) is not 0 and var fault) return fault; // nobody knows what it has left behind
    Console.WriteLine(WasWell);
}
return 0;

static int Run(string[] args)
{
    try
    {
        var options = Options.Read(args);
        if (options.WantsHelp)
        {
            Console.WriteLine(Options.Help);
            return 0;
        }
        if (options.Records is { } words) return RecordsCommand.Run(words);
        if (options.Presets is { } presetWords) return PresetsCommand.Run(presetWords);
        if (options.WantsCheck) return CheckCommand.Run(new RanchGame());
        if (options.Benchmarks is { } names) return BenchCommand.Run(new RanchGame(), names);
        using var program = new GameProgram(options);
        return program.Run();
    }
    catch (StartException error)
    {
        Console.Error.WriteLine(error.Message);
        if (Options.AreForPlayer(args) && Console.IsErrorRedirected) Window.Alert(new RanchGame().Title, error.Message); // a click opens no console
        return 2;
    }
}
