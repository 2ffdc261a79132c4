using System.Globalization;
using Engine;

/// <summary>
/// The time of day of a play without a window. It runs with the frames, so the same seed gives the same game on any day and any
/// machine, and it goes on where the last play on the same data has left it.
/// </summary>
public sealed class PlayClock(string dataFolder)
{
    private static readonly DateTime FirstMorning = new(2026, 1, 1, 8, 0, 0, DateTimeKind.Utc);

    private readonly string _file = Path.Combine(dataFolder, "play-clock.txt");

    public DateTime Start =>
        File.Exists(_file) && DateTime.TryParse(File.ReadAllText(_file), CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind, out var left)
            ? left
            : FirstMorning;

    public void Keep(Clock clock, Log log)
    {
        try { File.WriteAllText(_file, clock.UtcNow.ToString("O", CultureInfo.InvariantCulture)); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            log.Warning($"[PlayClock] The next play begins in the morning again: {error.Message}");
        }
    }
}
