/// <summary>What the player sees while the world outside waits for him.</summary>
public interface IQuestionCard
{
    /// <summary>Once: yes or no.</summary>
    event Action<bool>? OnEnded;
}
