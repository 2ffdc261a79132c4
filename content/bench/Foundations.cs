/*
 * Prepares the message and save services for measuring without a played game. Each public method
 * opens a container of its own, sets up its data and returns the action that is repeated, so the
 * setup stays outside the measured work.
 */
namespace Content.Bench;

/// <summary>Messages and records, as many as a busy game has.</summary>
internal static class Foundations
{
    private const int Horses = 200, Records = 300;

    public static Action Messages()
    {
        var messages = Open().Get<IMessagingClient>();
        for (var i = 0; i < 10; i++)
        {
            // Declared inside the loop, so each of the ten listeners has its own sum. One round
            // makes 1000 * 10 = 10,000 calls.
            var sum = 0f;
            messages.Subscribe<TickData>(tick => sum += tick.Delta, SubscriptionType.Permanent);
        }
        return () =>
        {
            for (var i = 0; i < 1000; i++) messages.Publish(new TickData(1, 1));
        };
    }

    public static Action SavingRecords()
    {
        var saves = Open().Get<ISaveService>();
        var keys = Enumerable.Range(0, Records).Select(i => $"tree_{i}").ToArray();
        var record = new SavableTimer.SaveData();
        return () =>
        {
            // Changes the record for each round, so that no round saves the same content as the
            // one before; within a round all 300 keys get the same value.
            record.StartDateTimeTicks++;
            foreach (var key in keys) saves.Save(key, record);
        };
    }

    public static Action ReadingHorses()
    {
        var saves = Open().Get<ISaveService>();
        var stable = new StableSaveData();
        for (var i = 0; i < Horses; i++) stable.Horses.Add($"horse_{i}", new HorseSaveData { UniqueID = $"horse_{i}" });
        // Saved once beforehand, so the returned action only loads.
        saves.Save("stable", stable);
        return () => saves.Load<StableSaveData>("stable");
    }

    private static Container Open()
    {
        var game = new Container("bench");
        // Built for this container and not used here afterwards.
        _ = new World(game, new Log());
        new MessagingServiceInstaller().Install(game);
        new SaveServiceInstaller().Install(game);
        return game;
    }
}
