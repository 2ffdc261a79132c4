using System.Numerics;

namespace Engine;

/// <summary>
/// A way to look at the world. The one whose object was switched on last is live: the <see cref="CameraBrain"/> takes the
/// picture from there. It keeps an offset from its target and looks at it; without a target it stays as it was placed.
/// </summary>
public sealed class VirtualCamera : Component
{
    private Vector3 _middle; // what it looks at, lagging behind the target
    private bool _isPlaced;

    public SceneObject? Follow { get; set; }

    /// <summary>From the target to the camera, in the axes of the world.</summary>
    public Vector3 FollowOffset { get; set; } = new(0, 14, -10);

    /// <summary>From the target to the point that it looks at.</summary>
    public Vector3 Aim { get; set; }

    /// <summary>What it has come nearer for, if anything: nobody may pass and nothing may stand before that.</summary>
    public Vector3? Detail { get; set; }

    /// <summary>A great moment that it has come close to, from a side that is free. What belongs to that never makes room.</summary>
    public InSight? Moment { get; set; }

    /// <summary>For as long as this is set its target counts as being there, wherever that goes.</summary>
    public Vector3? HeldAt { get; set; }

    /// <summary>Seconds that it takes to catch up with its target.</summary>
    public float Damping { get; set; } = 0.25f;

    public float FieldOfView { get; set; } = 40;

    public Vector3 Position { get; private set; }

    public Quaternion Rotation { get; private set; } = Quaternion.Identity;

    /// <summary>Forgets where it was, so that it is placed anew without lagging.</summary>
    public void Jump() => _isPlaced = false;

    protected override void OnEnabled() => World.Views.VirtualCameras.Add(this);

    protected override void OnDisabled() => World.Views.VirtualCameras.Remove(this);

    internal void Update(float seconds)
    {
        if (!Follow.IsAlive())
        {
            if (!_isPlaced)
            {
                Position = Object.Position;
                Rotation = Object.Rotation;
            }
            return;
        }
        var target = HeldAt ?? Follow.Position;
        _middle = _isPlaced && Damping > 0 ? Vector3.Lerp(_middle, target, 1 - MathF.Exp(-seconds * 3 / Damping)) : target;
        _isPlaced = true;
        Position = _middle + Aim + FollowOffset;
        Rotation = Angles.Look(-FollowOffset);
    }
}
