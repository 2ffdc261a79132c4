namespace Content.Art.People;

/// <summary>Everybody in the game, by the names of <see cref="Cast"/>.</summary>
public sealed class PeopleArt
{
    private readonly Dictionary<string, (Person Person, Mesh Mesh)> _people = [];

    public PeopleArt(MakingCache cache)
    {
        var stamp = Recipes.Stamp("art/shapes", "art/Palette", "art/people/Skeleton", "art/people/Bone", "art/people/Cast", "art/people/Figure", "art/people/Figure.Hats", "art/people/Figure.Head");
        var meshes = MeshFile.Get(cache, "art/people", stamp, () =>
        {
            var made = new Mesh[Cast.All.Length];
            Parallel.For(0, made.Length, i => made[i] = Cast.All[i].Dress().Build(Cast.All[i].Name));
            return made;
        });
        for (var i = 0; i < meshes.Length; i++) _people.Add(meshes[i].Name, (Cast.All[i], meshes[i]));
    }

    public Mesh this[string name] => Find(name).Mesh;

    /// <summary>
    /// The figure of a person: an object with an <see cref="Animator"/> that shows them, to be hung below whoever they are.
    /// Tools fit into its bones "LeftHand" and "RightHand".
    /// </summary>
    public Template Template(string name)
    {
        var (person, mesh) = Find(name);
        return new(name, one =>
        {
            one.LocalScale = new(person.Size);
            one.Add(new Animator(new PersonSkeleton(), PersonMoves.Layers));
            one.Add(new FigureView(mesh));
        });
    }

    public Template Rider() => Template(Cast.Rider.Name);

    private (Person Person, Mesh Mesh) Find(string name) => _people.TryGetValue(name, out var found) ? found : throw new ArgumentException($"Nobody is called {name}.");
}
