namespace GameCore;

/// <summary>Time left, as every countdown writes it: minutes and seconds.</summary>
internal static class TimeText
{
    public static void WriteTime(this Text text, float seconds) => text.Write($"{(int)MathF.Floor(seconds / 60):00}:{(int)MathF.Floor(seconds % 60):00}");
}
