/*
 * Checks that the icon service gives horses separate blocks in shared atlases, both those present
 * at Initialize and one added later, and that a horse it cannot draw gets the fallback sprite.
 */
using Content.Horses;

public sealed class PortraitTests
{
    private static readonly Sprite Fallback = new("plain head");

    [Fact]
    public void EveryHorseGetsABlockOfItsOwnAndOneThatFailsStopsNoOther()
    {
        using var game = new HorseWorld(bind: Portraits);
        string[] early = [.. Enumerable.Range(0, 4).Select(i => game.Stable.AddHorse(HorseWorld.Horse($"Horse {i}")))];
        // Without a material this horse's portrait fails; that must be done before Initialize.
        game.Stable.GetHorseOrDefault(early[1])!.Material = null!;
        var portraits = game.Get<IHorseIconService>();

        portraits.Initialize();
        var late = game.Stable.AddHorse(HorseWorld.Horse("Late"));

        Assert.Contains("Horse 1", Assert.Single(game.TakeErrors()));
        Assert.Same(Fallback, portraits.GetHorseIcon(early[1]));
        Assert.Same(Fallback, portraits.GetHorseIcon("nobody"));
        Sprite[] taken = [.. ((string[])[early[0], early[2], early[3], late]).Select(id => portraits.GetHorseIcon(id)!)];
        Assert.Equal(4, taken.DistinctBy(sprite => (sprite.Live, sprite.Part)).Count(sprite => sprite != Fallback));
        // The failed horse still uses up a block: horses 0 to 3 fill the first atlas, so the late
        // one lands in a second.
        Assert.Same(taken[0].Live, taken[2].Live);
        Assert.NotSame(taken[0].Live, taken[3].Live); // an atlas holds four
    }

    private static void Portraits(Container game)
    {
        RidingWorld.BindLooks(game);
        new HorseIconServiceInstaller
        {
            Config = new()
            {
                PreviewHorseTemplate = _ => new HorseTemplates(new("Figure", RidingWorld.Figure)).Portrait,
                AtlasSettings = new(2 * Sprite.IconSize, Sprite.IconSize),
                FallbackSprite = Fallback,
            },
        }.Install(game);
    }
}
