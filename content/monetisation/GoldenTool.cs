/// <summary>The axe that is lent for a while.</summary>
internal static class GoldenTool
{
    public const string Piece = "tool_axe_4";

    /// <summary>Is added to the usual damage, so a blow does four times as much.</summary>
    public const float Bonus = 3;

    public const int Minutes = 2;
}
