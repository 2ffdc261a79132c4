namespace Engine;

/// <summary>Keeps the pointer from what lies beneath.</summary>
public sealed class Shield : Component, IPointerTarget;
