namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>Numbers of a look that stored and authored looks share.</summary>
public interface IHorseProperty<in T>
{
    /// <summary>Takes over every value of another one.</summary>
    void Set(T other);
}
