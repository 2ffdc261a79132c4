namespace Content.Missions;

/// <summary>The mission panel on its own, for scenes without a HUD.</summary>
internal sealed class MissionScreens(ITaskUI panel) : ILevelUIInitializer
{
    public void Initialize() => panel.Initialize();
}
