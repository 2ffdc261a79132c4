namespace Kestrum.Modules.TimersService;

/// <summary>How a countdown is written: 0 stands for hours, 1 for minutes, 2 for seconds and 3 for days; two digits are always two.</summary>
public enum TimerFormat
{
    None,
    Format_00_11_22,
    Format_0h_1m_2s,
    Format_0h_1m,
    Format_1m_2s,
    Format_1_2,
    Format_1_22,
    Format_00h_11m,
    Format_33d_00h_or_00h_11m,
    Format_3d_0h_or_0h_1m_or_1m_2s,
    Format_11_22,
    Format_33_00_or_00_11_or_11_22, // says nothing; only what stands before and behind it is shown
    Format_2s,
    Format_3d_0h_or_0h_1m_or_11_22,
    Format_3d_or_0h_or_1m_or_2s,
}
