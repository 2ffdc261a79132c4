/*
 * Plays a whole visit of the rating card in a TestWorld: it waits for a quiet moment, is answered
 * by pointer or key, says thanks and goes. Store stands in for the review page and counts how
 * often it is opened, and Voice plays a rider who is talking. The test moves time by hand, so the
 * order of its Run calls and checks is what it tests.
 */
using Content.Screens;
using Kestrum.Features.RatePopup;

public sealed class RatingTests
{
    [Theory]
    [InlineData("rating-submit", 1)] // it begins with all of them
    [InlineData("rating-4 rating-submit", 0)]
    [InlineData("rating-2 rating-5 rating-submit", 1)]
    [InlineData("rating-cancel", 0)]
    [InlineData("Space", 1)] // he has long let go of all keys, and means what has come
    [InlineData("Enter", 1)]
    public void Only_five_stars_lead_on_to_the_store_and_the_rider_rests_until_it_is_answered(string presses, int reviews)
    {
        var store = new Store();
        using var test = new TestWorld(game =>
        {
            game.BindExisting(game.Get<World>().Log);
            game.BindExisting(new Preferences(null, new Log()));
            game.Bind<Outside>();
            game.Bind<SteeringHolds>();
            game.Bind<Spotlight>();
            game.Bind<IMissionCelebration, MissionCelebration>();
            game.Bind<QuietMoment>().Starting();
            new MessagingServiceInstaller().Install(game);
            new UIChainServiceInstaller().Install(game);
            new RatePopupInstaller { Card = RatingScreen.Template, StoreReview = _ => store }.Install(game);
        });
        var steering = test.Game.Get<SteeringHolds>();
        test.Run(175, framesASecond: 4);
        Assert.Null(test.World.Find<CustomRatePopupUI>());
        // The store serves here only as the owner of the hold. While steering is held the card
        // must wait, though time goes on.
        steering.Set(store, true);
        test.Run(25);
        steering.Set(store, false);
        var voice = test.World.Lasting.AddChild("Rider").Add(new Voice());
        test.Run(4);
        voice.IsSilent = true;
        // After 1.8 seconds of silence the card is still away, after 3.8 it is there: being silent
        // is not enough, the silence has to last.
        test.Run(1.8f);
        Assert.Null(test.World.Find<CustomRatePopupUI>()); // another card has just gone, and he has only now said what he had to say
        test.Run(2);
        Assert.True(steering.IsHeld && test.Game.Get<RatePopupController>().IsRatePopupShown);
        foreach (var name in presses.Split(' '))
        {
            // Names such as "rating-4" are no Key and are pressed by pointer instead; "Space" and
            // "Enter" go in as keys.
            if (Enum.TryParse<Key>(name, out var key)) test.World.Input.Feed(new(InputKind.KeyDown, Key: key));
            else
            {
                var point = test.World.Lasting.Child(name)!.Rectangle.OnWindow.Middle;
                test.World.Input.Feed(new(InputKind.PointerDown, point));
                // The frame in between lets the card see the press before the release.
                test.Step();
                test.World.Input.Feed(new(InputKind.PointerUp, point));
            }
            test.Run(0.5f);
        }
        test.Run(2); // of thanks
        // However it was answered, the card must be gone and the steering free again.
        Assert.Equal((reviews, false, null), (store.Reviews, steering.IsHeld, test.World.Find<CustomRatePopupUI>()));
    }

    private sealed class Voice : Component, IOwnWords
    {
        public bool IsSilent { get; set; }
    }

    private sealed class Store : IRatePopupProvider
    {
        public int Reviews { get; private set; }

        public void ShowRatePopup() => Reviews++;
    }
}
