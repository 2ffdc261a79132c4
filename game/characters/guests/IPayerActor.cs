namespace GameCore.Gameplay.AI;

public interface IPayerActor
{
    /// <summary>How many times the usual amount they pay.</summary>
    float RewardMultiply { get; set; }
}
