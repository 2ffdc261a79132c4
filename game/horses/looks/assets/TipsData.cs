namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>What is good to know about breeding.</summary>
public sealed record TipsData(string[] Tips);
