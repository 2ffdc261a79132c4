/// <summary>Marks a banner. It stands still.</summary>
internal sealed class BannerAnimation : Component;
