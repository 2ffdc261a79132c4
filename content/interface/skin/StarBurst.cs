namespace Content.Interface;

/// <summary>Small stars that spring out all around its middle, whenever it is switched on.</summary>
public sealed class StarBurst : IconBurst
{
    public StarBurst() => Sprite = Icon.Star.Sprite;

    protected override void OnEnabled() => Play();
}
