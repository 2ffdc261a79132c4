using System.Globalization;
using Engine;

/// <summary>
/// The time of day of a play without a window. It runs with the frames, so the same seed gives the same game on any day and any
/// machine, and it goes on where the last play on the same data has left it.
/// </summary>
public sealed class PlayClock
{
    private static readonly DateTime FirstMorning = new(2026, 1, 1, 8, 0, 0, DateTimeKind.Utc);

    private readonly string _file;

    public PlayClock(string dataFolder)
    {
        _file = Path.Combine(dataFolder, "play-clock.txt");
        if (ReadKept() is not [var moment, var span]) return;
        if (DateTime.TryParse(moment, CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind, out var left)) Start = left;
        if (TimeSpan.TryParse(span, CultureInfo.InvariantCulture, out var played)) Played = played;
    }

    public DateTime Start { get; } = FirstMorning;

    /// <summary>How long the earlier plays have run.</summary>
    public TimeSpan Played { get; }

    public void Keep(DateTime now, TimeSpan played, Log log)
    {
        try { File.WriteAllLines(_file, [now.ToString("O", CultureInfo.InvariantCulture), played.ToString("c")]); }
        catch (Exception error) when (WholeFile.IsOfDisk(error))
        {
            log.Warning($"[PlayClock] The next play begins in the morning again: {error.Message}");
        }
    }

    private string[] ReadKept()
    {
        try { return File.ReadAllLines(_file); }
        catch (Exception error) when (WholeFile.IsOfDisk(error)) { return []; }
    }
}
