using Content.Art;
using Content.Horses;
using Content.Scenes;
using Content.Tables;
using static Content.Films.ValleyShots;

namespace Content.Films;

/// <summary>
/// The loading picture and the map, taken with the game's own horses and buildings and kept for all later starts. A picture needs
/// the art and a window, so the very first start has no map until its first scene stands, and shows a loading picture that ships
/// with the game. To make that anew, take the end of the kept one: tail -c 8294400 valleyTitle.made | convert -size 1920x1080
/// -depth 8 rgba:- -alpha off -resize 1280x720 -colors 255 -define png:compression-filter=0 PNG8:title.png
/// Each start begins with welcome.png: the same with the game's name and "Loading" copied out of a picture of the loading screen.
/// </summary>
internal sealed class ValleyPictures : IDisposable
{
    public const string Plan = "valley";

    private const float PosingStep = 1 / 30f;
    private const int PosingSteps = 20;

    private readonly World _game;
    private readonly SceneLoader _loader;
    private readonly MakingCache _cache;
    private Task<Picture?>? _reading; // it is large, and the start has other things to do meanwhile
    private Routine _work;
    private Sprite? _title;
    private Sprite? _map;

    public ValleyPictures(World game, Host host, SceneLoader loader)
    {
        _game = game;
        _loader = loader;
        _cache = new(host.CacheFolder, game.Log);
        game.Scenes.Unloaded += ForgetMap;
        if (game.Views.IsPainting) Begin();
        else game.Views.PaintingBegan += Begin;
    }

    public Sprite TitlePicture => _title ??= AsSprite(Title, _reading?.Result ?? Shipped("title.png"));

    /// <summary>Read when it is looked at, and forgotten with the scene: it is large, and most sittings never open the map.</summary>
    public Sprite? MapPicture => _map ??= !_work.IsRunning && Kept(_cache, Map) is { } kept ? AsSprite(Map, kept) : null;

    private static string Stamp => field ??= Recipes.Stamp("art", Plan) + Recipes.StampOfText($"{Plan}.txt");

    /// <summary>For the window, before anything can be written into it. No kept picture has words.</summary>
    public static Picture Welcome() => Shipped("welcome.png");

    public void Dispose()
    {
        _game.Views.PaintingBegan -= Begin;
        _game.Scenes.Unloaded -= ForgetMap;
        _work.Stop();
    }

    private static Picture Shipped(string name)
    {
        using var file = Texts.Open(name);
        return Picture.Read(file);
    }

    private static Picture? Kept(MakingCache cache, Shot shot) =>
        cache.Find(KeyOf(shot), Stamp, reader => new Picture(shot.Width, shot.Height, reader.ReadBytes(shot.Width * shot.Height * 4)));

    private static string KeyOf(Shot shot) => $"pictures/{Plan}{shot.Name}";

    private static Sprite AsSprite(Shot shot, Picture picture) => Sprite.Of(shot.Name, picture);

    private void ForgetMap(Scene ended) => _map = null;

    private void Begin()
    {
        _reading = Task.Run(() => Kept(_cache, Title));
        _work = _game.Routines.Start(TakeBoth());
        _game.Routines.Start(StayCovered());
    }

    /// <summary>Each picture holds the game up, and whoever saw his rider meanwhile would press keys in vain.</summary>
    private IEnumerator<Wait> StayCovered()
    {
        var end = new TaskCompletionSource();
        _loader.StayCovered(end.Task);
        yield return Wait.UntilEnd(_work);
        end.SetResult();
    }

    private IEnumerator<Wait> TakeBoth()
    {
        while (_game.Scenes.Current == null) yield return Wait.Frame; // the first scene wants all cores
        if (_reading!.Result != null) yield break;
        var kit = _game.Container.Get<Studio>().Kit;
        var making = Task.Run(() => new Countryside(Plan, kit));
        while (!making.IsCompleted && !_game.Scenes.IsInStep) yield return Wait.Frame;

        Keep(Map, Take(making.Result, kit, Map));
        yield return Wait.Frame;
        _title = AsSprite(Title, Keep(Title, Take(making.Result, kit, Title))); // last: who finds the title knows that the map is there
        making = null;
        yield return Wait.Frame; // by then the renderer has let go of the valley, too
        SpareMemory.GiveBack();
    }

    private Picture Keep(Shot shot, Picture picture)
    {
        _cache.Put(KeyOf(shot), Stamp, picture.Pixels, static (writer, pixels) => writer.Write(pixels));
        return picture;
    }

    private Picture Take(Countryside valley, Kit kit, Shot shot)
    {
        using var world = Filming.StudioOf(_game);
        world.Views.Light = shot.Light;
        var set = world.Lasting;
        valley.Build(set, shot.IsInFront).Show(1);
        foreach (var horse in shot.Horses)
            Filming.PutHorse(_game.Container, set, horse.Look(_game.Container.Get<HorseStyles>()), horse.Place, horse.Yaw, horse.Age);
        if (shot.Rider is { } spot) kit.People.Rider().Copy(set.Container, set, spot, Angles.Turn(0, 210, 0)).Get<Animator>().SetBool(Cues.Waving, true);
        for (var step = 0; step < PosingSteps; step++) world.Step(PosingStep);

        var distance = Vector3.Distance(shot.From, shot.At);
        var eye = set.AddChild("Eye");
        eye.LookFrom(shot.From, shot.At);
        var camera = eye.Add(new PictureCamera(shot.Width, shot.Height) { FieldOfView = shot.Angle, Interest = distance, Near = distance / 20 });
        camera.Far += distance;
        return new(shot.Width, shot.Height, Opaque(camera.Take().Pixels));
    }

    /// <summary>Leaves and water leave traces in the opacity, through which the window would show.</summary>
    private static byte[] Opaque(byte[] pixels)
    {
        for (var i = 3; i < pixels.Length; i += 4) pixels[i] = byte.MaxValue;
        return pixels;
    }
}
