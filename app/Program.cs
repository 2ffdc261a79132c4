using Engine;

try
{
    var options = Options.Read(args);
    if (options.WantsHelp)
    {
        Console.WriteLine(Options.Help);
        return 0;
    }
    using var program = new GameProgram(options);
    return program.Run();
}
catch (StartException error)
{
    Console.Error.WriteLine(error.Message);
    return 2;
}
