namespace GameCore.Gameplay.Tasks;

/// <summary>All that the rest of the game needs to know of the story.</summary>
public interface ICompletedTasks
{
    /// <summary>Whether that mission is done, whoever has completed it.</summary>
    bool ContainsTask(string taskID);
}
