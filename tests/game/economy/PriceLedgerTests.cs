/*
 * Checks that PriceLedger names the currency that runs short when a source of it is taken away,
 * either through the predicate or by leaving out missions.
 */
using Content.Checks;
using Content.Tables;

public sealed class PriceLedgerTests
{
    [Fact]
    public void Without_an_earning_place_the_coins_run_out()
    {
        // The predicate turns down everything it is asked about, so money must be lacking within
        // the first 20 missions.
        var unpayable = new PriceLedger(static _ => false).Unpayable(MissionTable.All.Take(20));
        Assert.Contains(unpayable, static lack => lack.Currency == CurrencyType.Money);
    }

    [Theory]
    [InlineData(MissionKind.ConvertResource, CurrencyType.Plank)]
    [InlineData(MissionKind.TakeUpResource, CurrencyType.KeyBarn)]
    [InlineData(MissionKind.BreakItems, CurrencyType.Wood)]
    public void A_story_that_leaves_out_a_source_is_caught(MissionKind without, CurrencyType lacking)
    {
        var unpayable = new PriceLedger(static _ => true).Unpayable(MissionTable.All.Where(mission => mission.Kind != without));
        Assert.Contains(unpayable, lack => lack.Currency == lacking);
    }
}
