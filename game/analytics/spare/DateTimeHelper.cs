/*
 * Converts between UTC times and Unix seconds.
 */
namespace Norvane.Corvell.Lunet;

/// <summary>Whole seconds since 1970.</summary>
internal static class DateTimeHelper
{
    public static long GetUnixTimestamp(Clock clock) => GetUnixTimestamp(clock.UtcNow);

    /// <summary>
    /// Whole-number division drops the fraction: 1.9 seconds after the epoch gives 1. Subtraction
    /// ignores DateTime.Kind, so a local time would be off by its zone.
    /// </summary>
    public static long GetUnixTimestamp(DateTime utc) => (utc - DateTime.UnixEpoch).Ticks / TimeSpan.TicksPerSecond;

    public static DateTime GetDateFromUnixTimestamp(int seconds) => DateTime.UnixEpoch.AddSeconds(seconds);
}
