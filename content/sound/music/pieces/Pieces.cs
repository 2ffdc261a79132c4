namespace Content.Sounds;

/// <summary>What the bands play: one for each scene, and one for the party. Each has a prime number of pieces, see <see cref="Programme"/>.</summary>
public static class Pieces
{
    public static readonly Dictionary<string, Func<Repertoire>> All = new()
    {
        ["ranch"] = static () => new(
            echo: 1.3, quiet: 50,
            RanchMorning.Write(), PorchWaltz.Write(), OnTheSteps.Write(), HayAndHoney.Write(), LongWayHome.Write(), SundayBoots.Write(), CloverField.Write()),
        ["forest"] = static () => new(echo: 3.2, quiet: 45, DeepForest.Write(), LightBetweenTrees.Write(), Moss.Write(), Watchtower.Write(), OwlsHour.Write()),
        ["stables"] = static () => new(echo: 2.2, quiet: 30, StableEvening.Write(), WarmBreath.Write(), StrawLullaby.Write(), LanternLight.Write(), SleepyHooves.Write()),
        ["garden"] = static () => new(echo: 1, quiet: 40, GardenGames.Write(), PavilionWaltz.Write(), BeesErrand.Write(), WarmSprings.Write(), SnailParade.Write()),
        ["party"] = static () => new(echo: 1.1, quiet: 4, PartyJig.Write(), LanternReel.Write(), RoundTheFountain.Write()),
    };
}
