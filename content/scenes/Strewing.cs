namespace Content.Scenes;

/// <summary>So many pieces of a kind, anywhere free between two corners.</summary>
public sealed record Strewing(string Piece, int Count, Vector2 Low, Vector2 High);
