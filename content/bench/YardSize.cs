namespace Content.Bench;

/// <summary>What stands in the yard that is measured, and what lies over it.</summary>
internal static class YardSize
{
    public const int Props = 600, Kinds = 5, Figures = 30, Panels = 300, Bobbing = 42, Texts = 60;
    public const string Words = "Oats";
}
