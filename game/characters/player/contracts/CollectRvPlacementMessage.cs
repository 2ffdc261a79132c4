namespace GameCore.Gameplay;

/// <summary>The rider has picked up something special: this effect plays at him.</summary>
internal readonly record struct CollectRvPlacementMessage(Template CollectVFXTemplate);
