/// <summary>Lessons come one after the other, and each is remembered.</summary>
public class LessonTests
{
    [Fact]
    public void Lessons_follow_each_other_after_the_last_one_that_was_had()
    {
        Lesson[] lessons = [new("a"), new("b"), new("c") { IsPlayOnce = false }, new("d")];
        using var story = new StoryWorld([Teaching("coins", lessons)]);
        var service = story.Economy.Get<ITutorialService>();
        // Marks the second lesson before the story begins. It then goes on with the third,
        // although the first was never had.
        service.CompleteScenario(lessons[1]);
        story.Loader.Initialize();
        story.Economy.Run(1);
        Assert.Equal([0, 0, 1, 0], lessons.Select(lesson => lesson.Plays));
        // The third lesson is still running, so another is turned down with one error and does not
        // play.
        Assert.False(story.Economy.Get<ITutorialRunner>().RunScenario(lessons[0], null));
        Assert.Contains("already running", Assert.Single(story.Economy.TakeErrors()));
        // No time passes before the next check: the end of one lesson starts the next directly.
        lessons[2].End!();
        Assert.Equal([0, 0, 1, 1], lessons.Select(lesson => lesson.Plays));
        // The fourth lesson was begun but not ended, so it must not be remembered as learned.
        story.Economy.Get<ITutorialRunner>().Dispose(); // the scene ends before it was learned
        Assert.Equal([false, true, true, false], lessons.Select(service.IsCompletedScenario));
    }

    [Fact]
    public void A_lesson_that_is_left_waiting_does_not_keep_away_that_of_a_later_mission()
    {
        Lesson left = new("left"), later = new("later");
        using var story = new StoryWorld([Teaching("first", left), Teaching("second", later)]);
        story.Loader.Initialize();
        story.Economy.Run(1);
        // Five is the Amount of the first mission, so it is completed while its lesson still
        // waits, and the second mission can begin.
        story.Gain(CurrencyType.Money, 5);
        story.Economy.Run(1);
        Assert.Equal((1, 1), (left.Plays, later.Plays));
        Assert.False(story.Economy.Get<ITutorialService>().IsCompletedScenario(left));
    }

    private static CollectResourceObjective Teaching(string id, params Lesson[] lessons) => new()
    {
        UniqueID = id,
        Scene = "Ranch",
        Currency = EconomyWorld.Money,
        Amount = 5,
        UseTutorial = true,
        Tutorials = lessons,
    };

    private sealed class Lesson : TutorialScenario
    {
        /// <summary>
        /// Lets "new Lesson(id)" stand without an initializer for the required members of the base
        /// class.
        /// </summary>
        [System.Diagnostics.CodeAnalysis.SetsRequiredMembers]
        public Lesson(string id) => UniqueID = id;

        public int Plays { get; set; }
        /// <summary>
        /// Set only when the lesson plays, so a test must not call it earlier.
        /// </summary>
        public Action? End { get; set; }

        /// <summary>
        /// Plays and End live on the lesson, not on the decision, so that tests can reach them
        /// whichever decision is running.
        /// </summary>
        public override ITutorialDecision CreateDecision(TutorialDecisionFactory factory) => new Decision(this);
    }

    private sealed class Decision(Lesson lesson) : ITutorialDecision
    {
        public event Action? OnCompleted;

        public void Initialize() { }

        public void Play()
        {
            lesson.Plays++;
            // The event is looked up when End is called, so handlers added after Play are heard,
            // too.
            lesson.End = () => OnCompleted?.Invoke();
        }

        public void Dispose() { }
    }
}
