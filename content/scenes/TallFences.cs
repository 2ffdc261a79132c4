using Content.Art.Pieces;

namespace Content.Scenes;

/// <summary>
/// A low fence, a gate or the edge of a terrace invites a rider to leap over it, wherever it stands. Where no way leads to what lies behind, since
/// the scene ends there or the story still keeps that closed, something tall stands on it, so that nobody tries. It goes once there is a way.
/// </summary>
internal sealed class TallFences(PieceArt pieces, Scenery scenery) : Component, IFrameStep
{
    private const float Nearest = 1, Furthest = 4.6f, Step = 0.6f; // metres from a fence: between them a leap over it begins and ends

    private readonly List<Fence> _fences = [];
    private readonly List<Vector3> _before = [], _behind = [];
    private int _next = -1, _version = -1;
    private int _left; // to look at since the ways have changed

    public void Watch(Thing thing, SceneObject one) => _fences.Add(new(thing.Piece, one));

    /// <summary>All of them at the start, and one in each frame once the ways have changed.</summary>
    void IFrameStep.FrameStep(float seconds)
    {
        if (_version != World.Space.Ways.Version) (_version, _left) = (World.Space.Ways.Version, _fences.Count);
        if (_left == 0) return;
        _left--;
        if (_next < 0) _fences.ForEach(LookAt);
        if (++_next >= _fences.Count) _next = 0;
        LookAt(_fences[_next]);
    }

    private void LookAt(Fence fence)
    {
        if (!fence.Object.IsActive) return;
        var isClosed = (fence.Top != null || !fence.IsKnown) && IsClosed(fence.Object); // a gate that shuts for a while changes nothing
        if (isClosed && fence.Top == null) Raise(fence);
        else if (!isClosed && fence.Top != null) Lower(fence);
        fence.IsKnown = true;
    }

    private void Raise(Fence fence)
    {
        var piece = PieceArt.Fences[fence.Piece];
        fence.Top = fence.Object.AddChild("Top");
        fence.Top.LocalScale = new(pieces.Spread(fence.Piece).X / pieces.Spread(piece).X, 1, 1);
        fence.Top.Add(new View(pieces[piece]) { ShadesGround = true, SleepsWithLand = true });
        foreach (var solid in fence.Object.All<Obstacle>()) solid.Layer &= ~InteractionLayers.Hurdles;
    }

    private static void Lower(Fence fence)
    {
        fence.Top!.FadeAway();
        fence.Top = null;
        foreach (var solid in fence.Object.All<Obstacle>()) solid.Layer |= InteractionLayers.Hurdles;
    }

    private bool IsClosed(SceneObject fence)
    {
        var (isEnd, isOtherEnd) = (Survey(fence.Position, fence.Forward, _before), Survey(fence.Position, -fence.Forward, _behind));
        if (_before.Count == 0 && !isEnd || _behind.Count == 0 && !isOtherEnd) return false; // a house stands there, as everybody sees
        foreach (var one in _before)
            foreach (var other in _behind)
                if (World.Space.Ways.IsReachable(one, other)) return false;
        return true;
    }

    /// <summary>Finds the free ground on one side. True where the scene ends there.</summary>
    private bool Survey(Vector3 fence, Vector3 way, List<Vector3> spots)
    {
        spots.Clear();
        for (var far = Nearest; far < Furthest; far += Step)
            if (World.Space.Ways.IsFree(fence + way * far)) spots.Add(fence + way * far);
        var end = Flattening.Flat(fence + way * Furthest);
        return Vector2.Clamp(end, scenery.Low, scenery.High) != end;
    }

    private sealed class Fence(string piece, SceneObject one)
    {
        public string Piece => piece;
        public SceneObject Object => one;
        public SceneObject? Top { get; set; }
        public bool IsKnown { get; set; }
    }
}
