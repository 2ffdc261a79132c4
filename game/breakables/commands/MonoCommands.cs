namespace GameModules.BreakableSystem;

internal static class MonoCommands
{
    /// <summary>One after the other. One that fails does not keep the others back.</summary>
    public static void Execute(this List<MonoCommand> commands)
    {
        foreach (var command in commands)
        {
            try { command.Execute(); }
            catch (Exception error) { command.World.Log.Error(command.ToString(), error); }
        }
    }
}
