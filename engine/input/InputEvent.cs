using System.Numerics;

namespace Engine;

/// <summary>
/// Something that the player did. One mouse is one finger; points are pixels of the window, from its top left corner, or how far a stick is pushed.
/// </summary>
public readonly record struct InputEvent(InputKind Kind, Vector2 Point = default, Key Key = Key.None, float Amount = 0, string? Text = null);
