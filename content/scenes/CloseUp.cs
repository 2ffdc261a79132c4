using Content.Tables;

namespace Content.Scenes;

/// <summary>
/// A great moment that the camera comes close to: where, and what has to be seen of it. The camera takes another side if something or
/// somebody stands in its way there.
/// </summary>
/// <param name="middle">Of the picture: in a plan, and with the rider there.</param>
/// <param name="missions">The names of those that end with it.</param>
public sealed class CloseUp(Func<Scenery, Vector3, Vector3> middle, params string[] missions)
{
    /// <summary>From there to the camera, in the axes of the world.</summary>
    public Vector3 Eye { get; init; } = new(-0.3f, 1.1f, -5.1f);

    /// <summary>From there to the middle of what has to be seen.</summary>
    public Vector3 Offset { get; init; }

    /// <summary>Metres of it to each side, and up and down.</summary>
    public float HalfWidth { get; init; } = 0.5f;
    public float HalfHeight { get; init; } = 0.4f;

    /// <summary>The rider and his horse are part of what is shown, and not in its way.</summary>
    public bool IsWithRider { get; init; }

    /// <summary>It is seen from there alone, since all around has been built for that.</summary>
    public bool IsFixed { get; init; }

    /// <summary>So many degrees to each side of where its object looks.</summary>
    public float SeenWithin { get; init; } = 180;

    /// <summary>Nobody else is seen so many metres around it, nor around the line of sight.</summary>
    public float Stage { get; init; }

    /// <summary>What is said about it, and how far down in the picture.</summary>
    public string Words { get; init; } = "";
    public float WordsDown { get; init; } = 0.86f;

    public IEnumerable<Mission> Missions => missions.Select(name => MissionTable.Named(name));

    public Vector3 MiddleIn(Scenery plan, Vector3 rider) => middle(plan, rider);

    /// <summary>For the object in the middle of the picture.</summary>
    /// <param name="who">Hides nothing, since that is what one looks at; most of all the first one.</param>
    public InSight Of(params SceneObject[] who) =>
        new() { Offset = Offset, HalfWidth = HalfWidth, HalfHeight = HalfHeight, Who = who, Stage = Stage, SeenWithin = SeenWithin, HasOneSide = IsFixed };
}
