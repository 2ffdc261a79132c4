namespace GameCore.Gameplay.Interactable;

/// <summary>A pipe from the pump to a place that the player can build, with the trough at its end and the way that the water takes.</summary>
public sealed record PipeConnection(IPlaceBuilder Place, ILiquidHolder LiquidHolder, SplinePathPlayer PathPlayer, SceneObject Pipe);
