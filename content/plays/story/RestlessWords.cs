/*
 * Reads the words of a line first and hands back an action that plays once it is given a stage.
 * Both actions run through Bout, which makes the Restless player, lets him play, and then takes
 * turns between reaching calm and checking the books until no fault is left. Kills is the play
 * that Bout runs for the second line: it restarts the game and compares the holdings on either
 * side.
 */
using System.Collections;

namespace Content.Plays;

/// <summary>
/// Lines that treat the game badly: "restless SECONDS" and "kills TIMES [restless]". After each the game has to come to rest, with
/// its books in order.
/// </summary>
internal static class RestlessWords
{
    private const float ForTheBooks = 15;

    public static void Teach(PlayWords words)
    {
        words.Line("restless", line =>
        {
            var seconds = line.Amount(0, "how many seconds");
            line.EndsAfter(1);
            return stage => Bout(stage, line, player => player.Play(seconds));
        });
        words.Line("kills", line =>
        {
            var times = (int)line.Amount(0, "how many kills");
            var isRestless = line.Has(1, "restless");
            line.EndsAfter(isRestless ? 2 : 1);
            return stage => Bout(stage, line, player => Kills(stage, line, times, isRestless ? player.PlayAWhile : player.FollowAWhile));
        });
    }

    public static IEnumerable Bout(IPlayStage stage, PlayLine line, Func<Restless, IEnumerable> play)
    {
        var calm = new Calm(stage, line.Wrong);
        // A single draw from the world's chance seeds the player's own.
        foreach (var frame in play(new(stage, new(stage.World.Chance.Next())))) yield return frame;
        var end = stage.World.Clock.RunTime + ForTheBooks;
        do
        {
            foreach (var frame in calm.Reach()) yield return frame;
            if (new Books(stage.World).FindFaults().FirstOrDefault() is not { } fault) yield break;
            // Looked at only when a fault was found, so books that are in order at the first calm
            // pass, however long that calm took.
            if (stage.World.Clock.RunTime > end) throw line.Wrong("the books to be in order", fault);
        }
        while (true);
    }

    /// <summary>The next game begins on the records as they are in this frame, without anything that a farewell would add.</summary>
    private static IEnumerable Kills(IPlayStage stage, PlayLine line, int times, Func<IEnumerable> play)
    {
        for (; times > 0; times--)
        {
            foreach (var frame in play()) yield return frame;
            var killed = stage.World;
            var before = new Books(stage.World).Holdings;
            killed.Log.Info($"[Restless] {killed.Clock.RealTime:0.00} s: killed in {StoryWords.Story(stage)?.CurrentTask?.Objective.UniqueID}");
            var records = killed.Container.Get<ISaveFilesBundle>();
            // Restoring the records from their own pack ends this world; the loop below waits
            // until the stage has another one with a scene, since holdings can't be compared
            // sooner.
            records.Unpack(records.Pack(), clearBeforeRestore: true);
            while (stage.World == killed || stage.World.Scenes.Current == null) yield return null;
            var after = new Books(stage.World).Holdings;
            // Only the differences are told: "a, b" before and "a, c" after gives "b" as expected
            // and "c" as found.
            if (!before.SequenceEqual(after)) throw line.Wrong(string.Join(", ", before.Except(after)), string.Join(", ", after.Except(before)));
        }
    }
}
