/*
 * Teaches the values that describe the whole game. All are registered with PlayWords.Value, so
 * they take no further words and appear in the summary in this order.
 */
using System.Globalization;

namespace Engine;

/// <summary>Values of the program and of the game as a whole.</summary>
internal static class ProgramValues
{
    public static void Teach(PlayWords words)
    {
        // Without a current scene this is null, which the summary shows as "-".
        words.Value("scene", stage => stage.World.Scenes.Current?.Name);
        words.Value("time", stage => stage.World.Clock.RealTime.ToString("0.##", CultureInfo.InvariantCulture));
        words.Value("errors", stage => stage.World.Log.Errors.ToString(CultureInfo.InvariantCulture));
        words.Value("warnings", stage => stage.World.Log.Warnings.ToString(CultureInfo.InvariantCulture));
        words.Value("frame", stage => stage.FrameTime.ToString("0.###", CultureInfo.InvariantCulture));
    }
}
