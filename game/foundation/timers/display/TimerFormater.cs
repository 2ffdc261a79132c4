/*
 * Turns a time span into text by one of the countdown formats. Word splits the span into clock
 * parts and running totals and picks the wording by the format; TwoUnits and LargestUnit serve
 * formats whose units change with the length of the span. GetFormatedTimerText makes a string of
 * the same wording.
 */
namespace Kestrum.Modules.TimersService;

/// <summary>Writes time spans. The codes follow the numbers in the formats that name their units.</summary>
public sealed record TimerFormater(TimerFormat Format, string Seconds = "s", string Minutes = "m", string Hours = "h", string Days = "d")
{
    public string GetFormatedTimerText(TimeSpan time) => Word(time).Letters.ToString();

    /// <summary>Writes a time span without a string, for what is written every second.</summary>
    public Wording Word(TimeSpan time)
    {
        var s = time.Seconds;
        var m = time.Minutes;
        var h = time.Hours;
        // Totals run on where the parts wrap: for 1 day, 2 hours and 5 minutes h is 2 but allHours
        // is 26. The casts cut fractions off.
        var allMinutes = (int)time.TotalMinutes;
        var allHours = (int)time.TotalHours;
        var allDays = (int)time.TotalDays;
        // The arm guarded by allDays has to stand before the unguarded one of the same format,
        // which takes spans under a day. A format without an arm gives an empty wording.
        return Format switch
        {
            TimerFormat.Format_00_11_22 => $"{allHours:00}:{m:00}:{s:00}",
            TimerFormat.Format_0h_1m_2s => $"{allHours}{Hours} {m}{Minutes} {s}{Seconds}",
            TimerFormat.Format_0h_1m => $"{allHours}{Hours} {m}{Minutes}",
            TimerFormat.Format_1m_2s => $"{allMinutes}{Minutes} {s}{Seconds}",
            TimerFormat.Format_1_2 => $"{allMinutes}:{s}",
            TimerFormat.Format_1_22 => $"{allMinutes}:{s:00}",
            TimerFormat.Format_00h_11m => $"{allHours:00}{Hours} {m:00}{Minutes}",
            TimerFormat.Format_33d_00h_or_00h_11m when allDays > 0 => $"{allDays:00}{Days} {h:00}{Hours}",
            TimerFormat.Format_33d_00h_or_00h_11m => $"{h:00}{Hours} {m:00}{Minutes}",
            TimerFormat.Format_11_22 => $"{m:00}:{s:00}",
            TimerFormat.Format_2s => $"{(long)time.TotalSeconds}{Seconds}",
            TimerFormat.Format_3d_0h_or_0h_1m_or_1m_2s => allHours > 0 ? TwoUnits(time) : $"{m}{Minutes} {s}{Seconds}",
            TimerFormat.Format_3d_0h_or_0h_1m_or_11_22 => allHours > 0 ? TwoUnits(time) : $"{m:00}:{s:00}",
            TimerFormat.Format_3d_or_0h_or_1m_or_2s => LargestUnit(time),
            _ => $"",
        };
    }

    private Wording TwoUnits(TimeSpan time) => time switch
    {
        { Days: > 0 } => $"{time.Days}{Days} {time.Hours}{Hours}",
        _ => $"{time.Hours}{Hours} {time.Minutes}{Minutes}",
    };

    /// <summary>
    /// Smaller units are dropped, not rounded: 1 minute 59 seconds becomes 1m.
    /// </summary>
    private Wording LargestUnit(TimeSpan time) => time switch
    {
        { Days: > 0 } => $"{time.Days}{Days}",
        { Hours: > 0 } => $"{time.Hours}{Hours}",
        { Minutes: > 0 } => $"{time.Minutes}{Minutes}",
        _ => $"{time.Seconds}{Seconds}",
    };
}
