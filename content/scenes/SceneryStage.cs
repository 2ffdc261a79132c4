using Content.Tables;

namespace Content.Scenes;

/// <summary>The things of a scene that the game does not put up by itself. They come and go with the missions.</summary>
public sealed class SceneryStage(Countryside country, Predicate<Thing> isLeftOut) : Component
{
    /// <summary>Stand in the plan for figures, which the game has itself.</summary>
    private static readonly string[] Figures = ["person", "horse"];

    private readonly List<(Thing Thing, SceneObject Object)> _things = [];

    /// <summary>The objects of the things that are cleared away in a mission.</summary>
    public IEnumerable<SceneObject> ClearedIn(Mission mission) => _things.Where(one => one.Thing.Mission == mission).Select(one => one.Object);

    /// <summary>The mission that runs.</summary>
    public int Running { get; private set; }

    /// <summary>Shows what is there while a mission runs.</summary>
    public void Show(int mission)
    {
        Running = mission;
        foreach (var (thing, one) in _things) one.Active = thing.During.Include(mission);
    }

    protected override void OnCreated()
    {
        foreach (var thing in country.Scenery.Things)
            if (!Figures.Contains(thing.Piece) && !isLeftOut(thing)) _things.Add((thing, country.Stand(thing, Object)));
        Show(Math.Max(Running, 1));
    }
}
