/*
 * Teaches five verbs that set off purchases, offers, pickups, the album and famous guests without
 * playing up to them. Each goes through ScreenWords.Teach, which reads the one argument and later
 * calls the handler here with it. The handlers act through the services or spawners of the world,
 * and an argument that fits nothing ends in the line's own error.
 */
namespace Content.Plays;

/// <summary>Lines that bring up what the game sells and offers, wherever the story stands.</summary>
internal static class OfferWords
{
    public static void Teach(PlayWords words)
    {
        ScreenWords.Teach(words, "buy", "the id of a product", Buy);
        ScreenWords.Teach(words, "offer", "the kind of an offer window", Offer);
        ScreenWords.Teach(words, "pickup", "the name of a pickup", Pickup);
        ScreenWords.Teach(words, "album", "the number of a page", OpenAlbum);
        ScreenWords.Teach(words, "invite", "the place whose guest is famous", Invite);
    }

    /// <summary>A request that every window of the game can show, and that nobody waits for.</summary>
    public static ShowRvOfferContainer Example() => new TextOverrideRvOfferContainer { ZoneTexts = [new(PopupZoneSlot.DownArea, "1.5K")] };

    private static void Buy(World world, PlayLine line, string id)
    {
        var purchases = world.Container.Get<IPurchaseService>();
        if (!purchases.IsProduct(id)) throw line.Wrong("the id of a product", id);
        purchases.PurchaseProduct(id, null);
    }

    private static void OpenAlbum(World world, PlayLine line, string page)
    {
        // Pages count from one in the line and from zero in the save, so page 3 is stored as 2
        // turned pages.
        world.Container.Get<ISaveService>().Save(AlbumSaveData.Key, new AlbumSaveData { TurnedPages = (int)line.ReadNumber(page, "the number of a page") - 1 });
        world.Container.Get<IGameAdvertisementService>().ShowRewardAd("MoneyCase", null, static _ => { });
    }

    private static void Pickup(World world, PlayLine line, string name)
    {
        var spawner = world.All<RvPlacementSpawnerBase>().Find(one => one.RvPlacementPrefab.Name == name);
        (spawner ?? throw line.Wrong("a pickup of this scene", name)).AttemptSpawn();
    }

    private static void Invite(World world, PlayLine line, string place)
    {
        // The place is the parent of the factory's object; places without a VipPreset are passed
        // over even if the name fits.
        var factory = world.All<HorseActorFactory>().Find(one => one.VipPreset != null && one.Object.Parent!.Name == place);
        (factory ?? throw line.Wrong("a place with a famous guest", place)).CreateVip();
    }

    private static void Offer(World world, PlayLine line, string kind)
    {
        var request = Example();
        // IsAccepted is read straight after Publish, so a window has to accept while the message
        // is being delivered. A kind that does not parse is never published and comes to the same
        // check. TryParse minds upper and lower case.
        if (Enum.TryParse<RvOfferWindowType>(kind, out var type)) world.Container.Get<IMessagingClient>().Publish(new ShowRvOfferMessage(type, request));
        if (!request.IsAccepted) throw line.Wrong("a window that takes the request", kind);
    }
}
