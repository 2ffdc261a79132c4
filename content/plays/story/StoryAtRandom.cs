using System.Collections;

namespace Content.Plays;

/// <summary>
/// "story-at-random": plays the story to its end, and treats the game badly between the missions. Prints what the player has whenever
/// that changes, with the moments of the clock and of the game. So whoever kills the program from outside knows what the next one must begin with.
/// </summary>
internal sealed class StoryAtRandom(IPlayStage stage, PlayLine line)
{
    private const int LongestBout = 45, MostMissions = 5;

    private string _told = "";
    private long _stores = -1;

    public static void Teach(PlayWords words) => words.Line("story-at-random", line =>
    {
        line.EndsAfter(0);
        return stage => new StoryAtRandom(stage, line).Play();
    });

    private IEnumerable Play()
    {
        using var telling = stage.World.Frame.On(Phase.Drawing, Tell); // before the end of the frame stores it
        while (stage.World.Scenes.Current == null) yield return null;
        foreach (var frame in PlayStory()) yield return frame;
    }

    private IEnumerable PlayStory()
    {
        var chance = new Random(stage.World.Chance.Next());
        var follower = new Follower(stage, static _ => { }, line.Wrong);
        while (true)
        {
            foreach (var frame in follower.Play(chance.Next(1, MostMissions))) yield return frame;
            if (follower.IsOver) yield break;
            foreach (var frame in RestlessWords.Bout(stage, line, player => player.Play(chance.Next(LongestBout)))) yield return frame;
        }
    }

    /// <summary>Asked in each frame in which something may have been stored.</summary>
    private void Tell()
    {
        var store = stage.World.Container.Get<RecordStore>();
        if (store.Stores == _stores || stage.World.Scenes.Current == null) return;
        _stores = store.Stores;
        var books = new Books(stage.World);
        var all = string.Join(", ", [$"{books.Missions} missions", .. books.Holdings]);
        if (all == _told) return;
        _told = all;
        var clock = stage.World.Clock;
        stage.Print($"books {clock.UtcNow:O} {clock.RunTime:0.00} {all}");
    }
}
