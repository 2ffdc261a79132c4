/*
 * Checks that PonyCollectedMoneyText follows the collected sum: each step saves new data, then
 * publishes a resource message, and the text is read at once, with no frame run in between.
 */
using GameCore.Gameplay.Advertisement;

public sealed class BiscuitTests
{
    [Fact]
    public void The_sign_over_the_pony_counts_along_while_he_collects()
    {
        using var game = new EconomyWorld();
        var text = new Text();
        game.Put(text, new PonyCollectedMoneyText { Text = text });
        Collect(40);
        Assert.Equal("40", text.Value);
        Collect(70);
        Assert.Equal("70", text.Value);

        void Collect(int sum)
        {
            var collected = new PonyCollectManagerOffer.SaveCollectedData { AssistantMoneyCollected = sum };
            game.Get<ISaveService>().Save(PonyCollectManagerOffer.PonyCollectSaveKey, collected);
            // The message carries only 1s, so 40 and 70 have to come from the save made before it.
            game.Get<IMessagingClient>().Publish(new ResourceUpdateMessage(CurrencyType.Money, 1, 1, InteractionEntityType.CollectAssistant));
        }
    }
}
