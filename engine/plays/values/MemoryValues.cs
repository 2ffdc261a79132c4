using System.Globalization;

namespace Engine;

/// <summary>
/// What is kept alive, in megabytes, and how many routines run. <c>weigh</c> notes both, and <c>memory-gained</c> and <c>routines-gained</c> are what
/// has come on top since.
/// </summary>
internal static class MemoryValues
{
    private const double Megabyte = 1 << 20;

    private static double Alive => GC.GetTotalMemory(forceFullCollection: true) / Megabyte;

    public static void Teach(PlayWords words)
    {
        double? weighed = null;
        int? counted = null;
        words.Line("weigh", line =>
        {
            line.EndsAfter(0);
            return PlayWords.Now(stage => (weighed, counted) = (Alive, stage.World.Routines.Count));
        });
        words.CostlyValue("memory", _ => Text(Alive));
        words.CostlyValue("memory-gained", _ => Text(Alive - weighed));
        words.CostlyValue("routines-gained", stage => Text(stage.World.Routines.Count - counted));
        words.CostlyValue("ended-scenes", stage => Text(stage.World.Scenes.CountRemembered()));
    }

    private static string? Text(double? amount) => amount?.ToString("0.##", CultureInfo.InvariantCulture);
}
