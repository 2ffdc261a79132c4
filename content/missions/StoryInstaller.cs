namespace Content.Missions;

/// <summary>The missions, what is remembered of them, and what the player has been taught.</summary>
internal sealed class StoryInstaller : IInstaller
{
    public void Install(Container game)
    {
        new TaskServiceInstaller().Install(game);
        new TutorialServiceInstaller().Install(game);
        new ComicsServiceInstaller().Install(game);
        game.Bind<Story>();
    }
}
