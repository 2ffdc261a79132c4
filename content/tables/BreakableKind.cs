namespace Content.Tables;

/// <summary>A look of things that can be broken: which axe it takes and how many blows, and what it drops at the end.</summary>
/// <param name="Look">The piece of the kit.</param>
/// <param name="Level">Of the axe, and the same wherever it lies: the card of that level shows it.</param>
/// <param name="Stuff">What it sounds like and what flies off it.</param>
public sealed record BreakableKind(string Look, int Level, int Blows, int Money, int Wood, int Planks, string Stuff);
