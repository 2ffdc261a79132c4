namespace GameCore.Gameplay;

/// <summary>What a hand or a foot reaches for when nothing else is given.</summary>
public sealed record IKSettings(Limb Goal, SceneObject? DefaultTarget);
