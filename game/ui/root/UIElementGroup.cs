namespace GameCore.UISystem;

/// <summary>Screens that lie on the same level. The higher the priority, the further they are on top.</summary>
public sealed record UIElementGroup(string Name, int Priority);
