/*
 * Runs the game's checks one after the other, prints the faults of each, and returns 0 only when
 * the total is zero.
 */
using Engine;

/// <summary>Looks over all content and names every fault.</summary>
public static class CheckCommand
{
    public static int Run(IGame game)
    {
        var count = 0;
        foreach (var check in game.Checks)
        {
            var faults = new Faults();
            // A check that throws counts as one more fault beside those already added, so the
            // later checks still run.
            try { check.Run(faults); }
            catch (Exception error) when (error.GetBaseException() is FormatException mistake) { faults.Add(check.Name, mistake.Message); }
            catch (Exception error) { faults.Add(check.Name, error.ToString()); }
            Console.WriteLine($"{check.Name}: {(faults.All.Count == 0 ? "fine" : $"{faults.All.Count} wrong")}");
            foreach (var fault in faults.All) Console.WriteLine($"    {fault}");
            count += faults.All.Count;
        }
        return count == 0 ? 0 : 1;
    }
}
