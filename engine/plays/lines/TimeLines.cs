/*
 * Teaches the verbs that let time pass and those that check a condition. Conditions are built once
 * while the play is read, and asked anew whenever the line runs. Time is the sum of the clock's
 * RealDelta over the frames.
 */
using System.Collections;

namespace Engine;

/// <summary>Lines that wait, and lines that expect.</summary>
internal static class TimeLines
{
    public static void Teach(PlayWords words)
    {
        words.Line("wait", line =>
        {
            var seconds = line.Amount(0, "seconds");
            line.EndsAfter(1);
            return stage => Wait(stage, seconds);
        });
        words.Line("expect", line =>
        {
            var condition = new PlayCondition(words, line, line.Rest());
            return stage => Expect(stage, line, condition);
        });
        words.Line("until", line =>
        {
            var text = line.Rest();
            // The last two words are the limit, and all before them is the condition. There is no
            // limit by default.
            if (text is not [.., "within", var most]) throw line.Wrong("\"within\" and seconds at the end", $"\"{line.Text}\"");
            var condition = new PlayCondition(words, line, text[..^2]);
            var seconds = line.ReadNumber(most, "seconds");
            return stage => Until(stage, line, condition, seconds);
        });
    }

    /// <summary>Lets real time of the game pass, also over a restart.</summary>
    public static IEnumerable Wait(IPlayStage stage, float seconds)
    {
        // The small allowance saves an extra frame when the sum ends a hair below the goal. With 0
        // seconds no frame passes.
        for (var passed = 0.0; passed < seconds - 1e-6; passed += stage.World.Clock.RealDelta) yield return null;
    }

    /// <summary>
    /// This is no iterator: it checks as soon as it is called, and the empty array lets no frame
    /// pass.
    /// </summary>
    private static object[] Expect(IPlayStage stage, PlayLine line, PlayCondition condition) =>
        condition.Holds(stage) ? [] : throw line.Wrong(condition.Text, condition.Found);

    private static IEnumerable Until(IPlayStage stage, PlayLine line, PlayCondition condition, float seconds)
    {
        // The condition is asked before the limit, so it may still come true in the last frame,
        // and costs no frame if it holds already.
        for (var passed = 0.0; !condition.Holds(stage); passed += stage.World.Clock.RealDelta)
        {
            if (passed > seconds) throw line.Wrong(condition.Text, $"{condition.Found} after {seconds} s");
            yield return null;
        }
    }
}
