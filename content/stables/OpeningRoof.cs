using Content.Art.Pieces;

namespace Content.Stables;

/// <summary>The roof parts in the middle and glides away while the rider is in the hall, and closes again behind him.</summary>
internal sealed class OpeningRoof(View[] halves) : Component, IFrameStep
{
    private const float Seconds = 1.5f, FirstLook = 0.5f, Aside = 12, Up = 2.5f, Threshold = 0.9f;

    private IPlayer _player = null!;
    private SceneLoader _loader = null!;
    private float _seen;

    /// <summary>From 0, closed, to 1.</summary>
    public float Openness { get; private set; }

    public static OpeningRoof Over(SceneObject hall, PieceArt pieces) =>
        new([.. ((string[])["hall_lid_left", "hall_lid_right"]).Select(half => hall.AddChild(half).Add(new View(pieces[half])))]);

    void IFrameStep.FrameStep(float seconds)
    {
        if (_loader.LoadingState != LoadingState.FullLoaded || (_seen += seconds) < FirstLook) return; // it opens before the player's eyes
        var isInside = Object.ToLocal(_player.MoveController.Transform.Position).Z < StableHall.HalfDepth + Threshold;
        var openness = Math.Clamp(Openness + (isInside ? seconds : -seconds) / Seconds, 0, 1);
        if (openness == Openness) return;
        Openness = openness;
        var way = Smooth.Step(openness);
        for (var i = 0; i < halves.Length; i++)
        {
            halves[i].Object.LocalPosition = new((i == 0 ? Aside : -Aside) * way, Up * way, 0);
            halves[i].Opacity = MathF.Min(2.5f * (1 - openness), 1);
            halves[i].Enabled = openness < 1;
        }
    }

    [Inject]
    private void Construct(IPlayer player, SceneLoader loader)
    {
        _player = player;
        _loader = loader;
    }
}
