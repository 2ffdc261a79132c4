namespace Content.Tables;

/// <summary>A look of things that can be broken: how many blows it takes at its own level, and what it drops at the end.</summary>
/// <param name="Look">The piece of the kit.</param>
/// <param name="Stuff">What it sounds like and what flies off it.</param>
public sealed record BreakableKind(string Look, int Blows, int Money, int Wood, int Planks, string Stuff);
