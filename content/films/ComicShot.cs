namespace Content.Films;

/// <summary>A picture that is still to be taken: in which light, from where to where, who is in it, and how long they act before.</summary>
public sealed record ComicShot(Light Light, Vector3 From, Vector3 At, float Angle, Action<SceneObject> Fill, float Seconds = 1.3f)
{
    /// <summary>The pieces of the land that its caption is about. They have to be seen, and so does everybody and everything that is put into it.</summary>
    public string[] Shows { get; init; } = [];
}
