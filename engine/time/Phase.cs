namespace Engine;

/// <summary>
/// The points of a frame at which a service may hook in, in their order. Between them run the components' own steps,
/// routines and tweens; see <see cref="World.Step"/>.
/// </summary>
public enum Phase
{
    /// <summary>Window events have become the state of the input; presses reach the interface.</summary>
    Input,

    /// <summary>Before the physics steps, once a frame so that they glide evenly: bodies and walkers move.</summary>
    Movement,

    /// <summary>In each physics step, after the components' fixed steps: overlaps that ended, then those that began.</summary>
    Overlaps,

    /// <summary>Just before the components' frame steps.</summary>
    Steps,

    Particles,

    /// <summary>Parameters, clip events, root motion, reaching hands and feet.</summary>
    Animation,

    /// <summary>Decides which screens are shown, once.</summary>
    Screens,

    Cameras,
    Layout,
    Drawing,

    /// <summary>After destruction and the change of scene.</summary>
    End,
}
