using System.Globalization;

namespace Engine;

/// <summary>What is kept alive, in megabytes. <c>weigh</c> notes it, and <c>memory-gained</c> is what has come on top since.</summary>
internal static class MemoryValues
{
    private const double Megabyte = 1 << 20;

    private static double Alive => GC.GetTotalMemory(forceFullCollection: true) / Megabyte;

    public static void Teach(PlayWords words)
    {
        double? weighed = null;
        words.Line("weigh", line =>
        {
            line.EndsAfter(0);
            return PlayWords.Now(_ => weighed = Alive);
        });
        words.CostlyValue("memory", _ => Text(Alive));
        words.CostlyValue("memory-gained", _ => Text(Alive - weighed));
        words.CostlyValue("ended-scenes", stage => Text(stage.World.Scenes.CountRemembered()));
    }

    private static string? Text(double? amount) => amount?.ToString("0.##", CultureInfo.InvariantCulture);
}
