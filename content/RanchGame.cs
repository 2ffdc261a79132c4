/*
 * Answers what the engine asks of a game, and keeps no state of its own. Services come in two
 * layers, those of the process and those of one running game, both listed in Modules. Teach fills
 * the vocabulary for play scripts, and Begin makes the scenes known and then starts the boot.
 * Checks, benchmarks and the title can be had from a bare instance with nothing installed.
 */
using Content.Art;
using Content.Bench;
using Content.Checks;
using Content.Films;
using Content.Interface;
using Content.Levels;
using Content.Monetisation;
using Content.Plays;
using Content.Screens;
using Content.Yard;

namespace Content;

/// <summary>Puts the game together: the services of all subsystems, the scenes, and what comes first.</summary>
public sealed class RanchGame : IGame
{
    /// <summary>
    /// The program also makes an instance just to read this for an error box, so constructing one
    /// has to stay cheap and free of side effects.
    /// </summary>
    public string Title => "Willowbend Ranch";

    public IEnumerable<ContentCheck> Checks => ContentChecks.All;

    public IEnumerable<Benchmark> Benchmarks => GameBenchmarks.All;

    public IEnumerable<PictureBenchmark> PictureBenchmarks => Rides.All;

    /// <summary>
    /// Screen.Open runs this and Emblem as two tasks at once while the window is still opening, so
    /// neither may rely on the window or on the other being done.
    /// </summary>
    public Picture Splash() => ValleyPictures.Welcome();

    public Picture Emblem(MakingCache cache) => Icon.Horse.Sprite.Fetch(cache, ScreensInstaller.Stamp);

    public void InstallOnce(Container process) => process.Install(Modules.OfProgram);

    /// <summary>
    /// OfGame builds new installers whenever it is read, so no two calls share one.
    /// </summary>
    public void Install(Container game) => game.Install(Modules.OfGame);

    /// <summary>
    /// All classes add to the same PlayWords, which a Play is then given together with its script.
    /// Words of a new class reach the scripts only through a line here.
    /// </summary>
    public void Teach(PlayWords words)
    {
        LevelWords.Teach(words);
        RiderWords.Teach(words);
        ArrowWords.Teach(words);
        CallWords.Teach(words);
        ThroughWords.Teach(words);
        HorsesApart.Teach(words);
        BarsWords.Teach(words);
        HerdApart.Teach(words);
        RisingWords.Teach(words);
        PlateWatch.Teach(words);
        RestWords.Teach(words);
        AlightWords.Teach(words);
        Deliveries.Teach(words);
        RideWords.Teach(words);
        TrailWords.Teach(words);
        WorkingDay.Teach(words);
        WonderWords.Teach(words);
        LoadBeside.Teach(words);
        BesideWords.Teach(words);
        HaltWords.Teach(words);
        HoofWords.Teach(words);
        UnderHooves.Teach(words);
        LeaveWords.Teach(words);
        FetchWords.Teach(words);
        ArriveWords.Teach(words);
        HeapStops.Teach(words);
        FeastWords.Teach(words);
        HeapWork.Teach(words);
        KeptWords.Teach(words);
        WordsWatch.Teach(words);
        KeepsPaying.Teach(words);
        KeepsServing.Teach(words);
        ChestWords.Teach(words);
        HeapsHit.Teach(words);
        SideWords.Teach(words);
        SameInSaddle.Teach(words);
        LooseReins.Teach(words);
        ShortStops.Teach(words);
        MarkStops.Teach(words);
        LastLook.Teach(words);
        StrayWords.Teach(words);
        EarlyWords.Teach(words);
        HedgeWords.Teach(words);
        GateWords.Teach(words);
        PostWords.Teach(words);
        PracticeWords.Teach(words);
        TurnWords.Teach(words);
        SecondThoughtWords.Teach(words);
        HeldWords.Teach(words);
        WadeWords.Teach(words);
        SightWords.Teach(words);
        WorkWatch.Teach(words);
        FaceWords.Teach(words);
        FaceWatch.Teach(words);
        StoryWords.Teach(words);
        StoryLedger.Teach(words);
        PenWords.Teach(words);
        SaveWords.Teach(words);
        ScreenWords.Teach(words);
        ConsoleWords.Teach(words);
        PresetWords.Teach(words);
        ReportWords.Teach(words);
        EconomyWords.Teach(words);
        OfferWords.Teach(words);
        RestlessWords.Teach(words);
        PressWords.Teach(words);
        KeyWalk.Teach(words);
        StoryAtRandom.Teach(words);
        SoundWords.Teach(words);
    }

    public void Begin(World world)
    {
        var studio = world.Container.Get<Studio>();
        // The same list gives LevelsInstaller its checkpoint scenes, so a scene added to it
        // arrives in both places.
        foreach (var scene in PlayedScene.All) world.Scenes.Know(new PlayedLevel(scene, studio));
        world.Scenes.Know(new YardScene(studio));
        world.Scenes.Know(new Showroom());
        world.Scenes.Know(new ShopShowroom());
        world.Scenes.Know(new OfferShowroom());
        world.Scenes.Know(new MotionShowroom());
        world.Scenes.Know(new HerdScene(studio));
        world.Scenes.Know(new PaddockScene(studio));
        // Comes last, when every scene above is known; a new scene has to be added before this
        // line.
        world.Container.Get<BootInitializer>().Initialize();
    }
}
