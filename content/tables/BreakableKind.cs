namespace Content.Tables;

/// <summary>A look of things that can be broken: which axe it takes and how many blows, and what it drops at the end.</summary>
/// <param name="Look">The piece of the kit.</param>
/// <param name="Level">Of the axe, and the same wherever it lies.</param>
/// <param name="Stuff">What it sounds like and what flies off it.</param>
/// <param name="Name">For the player, who takes all trees for trees.</param>
public sealed record BreakableKind(string Look, int Level, int Blows, int Money, int Wood, int Planks, string Stuff, string Name)
{
    /// <summary>To who could clear others of the kind before.</summary>
    public string NameAgain => $"More {char.ToLowerInvariant(Name[0])}{Name[1..]}";
}
