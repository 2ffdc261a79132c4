namespace GameModules.InteractableSystem;

/// <summary>Counts laps. Whoever lets something run shares it with the path.</summary>
public sealed class LoopCounter
{
    public int Value { get; private set; }

    public void Add() => Value++;

    public void Clear() => Value = 0;
}
