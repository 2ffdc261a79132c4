namespace Content.Scenes;

/// <summary>The way that guests on horseback take from one place to the next. Where a horse stands at either end is not among its corners.</summary>
/// <param name="From">The name of a place.</param>
/// <param name="To">The name of a place.</param>
/// <param name="Corners">In riding order.</param>
/// <param name="Where">File and line.</param>
public sealed record Ride(string From, string To, Vector2[] Corners, string Where);
