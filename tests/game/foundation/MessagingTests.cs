/// <summary>
/// Checks who hears a message, in which order and for how long. The game has one messaging client
/// and each scene entered has another; a message published on one also reaches subscribers of the
/// other, and the subscription type decides whether a handler outlives a change of scene. Most
/// tests note deliveries in a list, which Take empties between two checks. The last two let
/// routines and threads wait for a message, and there the world must be stepped or left for the
/// wait to end.
/// </summary>
public class MessagingTests
{
    [Fact]
    public void Subscriptions_live_as_long_as_they_were_meant_to()
    {
        using var ground = new GroundFloor();
        var heard = new List<string>();
        var game = ground.Get<IMessagingClient>();
        var scene = ground.Enter("Ranch");
        // Kept in a variable because the same delegate has to be subscribed twice; two equal
        // lambdas would be two handlers.
        Action<Note> ofScene = _ => heard.Add("scene");
        scene.Subscribe(ofScene, SubscriptionType.Disposable);
        scene.Subscribe(ofScene, SubscriptionType.Disposable); // counts once
        scene.Subscribe<Note>(_ => heard.Add("lasting"), SubscriptionType.Permanent);
        game.Subscribe<Note>(_ => heard.Add("passing"), SubscriptionType.Disposable);
        scene.Publish(new Note());
        Assert.Equal(["scene", "lasting", "passing"], Take(heard)); // the sender's own first
        game.Publish(new Note());
        Assert.Equal(["lasting", "passing", "scene"], Take(heard));
        var next = ground.Enter("Forest");
        next.Publish(new Note());
        Assert.Empty(heard); // a scene that has no subscription yet is not heard
        next.Initialize();
        next.Publish(new Note());
        scene.Publish(new Note());
        // One entry for each of the two publishes. The permanent handler lives on although it was
        // subscribed through the scene that was left, while both disposable ones are gone, even
        // the one on the game's client.
        Assert.Equal(["lasting", "lasting"], Take(heard));
    }

    [Fact]
    public void Whoever_comes_or_goes_during_a_delivery_counts_from_the_next_one()
    {
        using var ground = new GroundFloor();
        var game = ground.Get<IMessagingClient>();
        var heard = new List<string>();
        Action<Note> leaving = _ => heard.Add("leaving"), coming = _ => heard.Add("coming");
        // This handler runs first and changes the list in the middle of a delivery. The one it
        // removes is still called this time, and the one it adds has to wait for the next message.
        game.Subscribe<Note>(_ =>
        {
            game.Unsubscribe(leaving);
            game.Subscribe(coming, SubscriptionType.Permanent);
        }, SubscriptionType.Permanent);
        game.Subscribe(leaving, SubscriptionType.Permanent);
        game.Publish(new Note());
        Assert.Equal(["leaving"], Take(heard));
        game.Publish(new Note());
        Assert.Equal(["coming"], Take(heard));
    }

    [Fact]
    public void An_error_reaches_the_publisher_and_harms_no_subscription()
    {
        using var ground = new GroundFloor();
        var game = ground.Get<IMessagingClient>();
        var isBroken = true;
        var count = 0;
        game.Subscribe<Note>(_ =>
        {
            if (isBroken) throw new InvalidOperationException();
        }, SubscriptionType.Permanent);
        game.Subscribe<Note>(_ => count++, SubscriptionType.Permanent);
        Assert.Throws<InvalidOperationException>(() => game.Publish(new Note()));
        isBroken = false;
        game.Publish(new Note());
        // Two messages but one call: the error ended the first delivery before it got here, and
        // the second came through because the subscription was still there.
        Assert.Equal(1, count);
        game.Publish<object>(new Note()); // another type, although it is the same thing
        Assert.Equal(1, count);
    }

    [Fact]
    public void Routines_and_other_threads_can_wait_for_a_message()
    {
        using var ground = new GroundFloor();
        var game = ground.Get<IMessagingClient>();
        var routine = ground.World.Routines.Start(ground.Get<IWaitUntilMessageAwaiter>().WaitForMessage<int>(number => number > 2));
        var thread = Task.Run(() => ground.Get<IThreadBlockMessageAwaiter>().BlockWaitForMessage<Message<int>>(source: ground));
        // The thread may start to listen at a moment nobody knows, so the messages are repeated
        // until one has reached it. Neither a 2 nor a message from another source may end the
        // routine's wait for a number above 2.
        while (!thread.IsCompleted) // it has a pace of its own
        {
            game.Publish(2);
            game.Publish(new Message<int>(this, 1));
            ground.Test.Step();
            Assert.True(routine.IsRunning);
            game.Publish(new Message<int>(ground, 1));
        }
        // The routine's wait outlasts a change of scene and ends with the 3.
        ground.Enter("Ranch");
        game.Publish(3);
        ground.Test.Step();
        Assert.False(routine.IsRunning);
        // The thread that drives the game is refused, since a blocked one could not publish what
        // it waits for.
        Assert.Throws<InvalidOperationException>(() => ground.Get<IThreadBlockMessageAwaiter>().BlockWaitForMessage<int>());
    }

    [Fact]
    public void No_thread_waits_longer_than_its_scene_or_the_game()
    {
        using var ground = new GroundFloor();
        var awaiter = ground.Get<IThreadBlockMessageAwaiter>();
        var ofScene = Task.Run(() => awaiter.BlockWaitForMessage<Note>());
        while (!ofScene.IsCompleted) ground.Enter("Ranch"); // it has a pace of its own
        var ofGame = Task.Run(() => awaiter.BlockWaitForMessage<Note>());
        // The using disposes of the ground once more at the end, so a second call has to be
        // harmless.
        ground.Dispose();
        // GetResult throws the error itself; Wait or Result would wrap it in an
        // AggregateException.
        Assert.All([ofScene, ofGame], thread => Assert.Throws<OperationCanceledException>(() => thread.GetAwaiter().GetResult()));
    }

    private static string[] Take(List<string> heard)
    {
        // Copied before the list is cleared, or the caller would get an empty one.
        string[] taken = [.. heard];
        heard.Clear();
        return taken;
    }

    private readonly record struct Note;
}
