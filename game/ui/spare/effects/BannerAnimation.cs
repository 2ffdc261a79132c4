/// <summary>Marks a banner. It stands still.</summary>
public sealed class BannerAnimation : Component;
