namespace GameCore.Gameplay.AI;

/// <summary>What missions ask the player to do himself at a place. Helpers leave it to him until all of them are done.</summary>
public sealed class FirstTime(ICompletedTasks tasks, params IReadOnlyList<string> missions)
{
    private int _done;

    /// <summary>Helpers ask ten times a second, so what is done is not looked up again.</summary>
    public bool IsOver
    {
        get
        {
            while (_done < missions.Count && tasks.ContainsTask(missions[_done])) _done++;
            return _done == missions.Count;
        }
    }
}
