namespace GameCore.Gameplay.Breeding;

/// <summary>A foal has grown up to be what none was before it.</summary>
internal readonly record struct RaisedRarityMessage;
