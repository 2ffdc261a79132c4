using System.Collections;

namespace Content.Plays;

/// <summary>
/// "posts SECONDS PIECE": rides at every trunk, lamp or post of that kind with each key held, from a stand and at a gallop, right at it and a little
/// beside it. She goes round it by herself: nothing so thin stops her for longer than that.
/// </summary>
internal sealed class PostWords(IPlayStage stage, PlayLine line, string piece)
{
    private const float Thin = 0.8f, High = 0.6f; // metres
    private const float Beyond = 2, Detour = 3, Exactly = 0.3f; // metres
    private const float Beside = 0.35f; // metres
    private static readonly float[] RunUps = [1.2f, 3]; // metres: from a stand right before it, and at a gallop
    private const float Key = 45; // degrees
    private const float Riding = 2.5f, Setting = 0.3f; // seconds: until she should be past it, and until she runs
    private const float Standing = 0.5f; // metres a second

    private static readonly (float Miss, float RunUp)[] Starts = [.. from miss in (float[])[-Beside, 0, Beside] from runUp in RunUps select (miss, runUp)];

    private readonly Way _way = new();

    private World World => stage.World;
    private Ways Ways => World.Space.Ways;
    private RidingMoveController Horse => World.Find<RidingHorseActor>()!.RidingMoveController;

    /// <summary>Then he may have come for that, and she stays.</summary>
    private bool IsOnMark => World.Find<Intent>() is { IsOnMark: true };

    public static void Teach(PlayWords words) => words.Line("posts", line =>
    {
        var most = line.Amount(0, "seconds for which one may stop her");
        var piece = line.Word(1, "the piece");
        line.EndsAfter(2);
        return stage => new PostWords(stage, line, piece).RideAt(most);
    });

    private IEnumerable RideAt(float most)
    {
        var (tried, held, home) = (0, 0, Horse.Object.Position);
        foreach (var post in World.All<Obstacle>().FindAll(IsPost))
            for (var yaw = 0f; yaw < 360; yaw += Key)
                foreach (var (miss, runUp) in Starts)
                {
                    var (way, aside) = (Angles.Along(yaw), Angles.Along(yaw + 90));
                    var foot = post.Object.ToWorld(post.Shape.Center).WithY(0);
                    var start = foot + aside * miss - way * runUp;
                    if (!LeadsPast(start, way, runUp + Beyond) || !Ways.IsReachable(home, start)) continue;
                    if (World.Find<Thoroughfare>(door => door.IsNear(start)) != null) continue; // whoever stops there is gone
                    foreach (var frame in RideWords.MountAt(stage, line, start, yaw)) yield return frame;
                    var (stood, began) = (0f, World.Clock.Time);
                    while (World.Clock.Time < began + Riding && Vector3.Dot(Horse.Object.Position - foot, way) < Beyond / 2 && Horse.IsEnabled)
                    {
                        HoofWords.Steer(World, way);
                        yield return null;
                        if (World.Clock.Time > began + Setting && Horse.GetSpeed() < Standing && !IsOnMark) stood += World.Clock.Delta;
                    }
                    HoofWords.Press(World, default);
                    yield return null;
                    tried++;
                    if (stood <= most) continue;
                    held++;
                    stage.Print($"{piece} at {foot.X:0.0} {foot.Z:0.0} stops her for {stood:0.0} s, ridden {yaw:0}, {miss:0.0} beside it, from {runUp:0.0}");
                }
        stage.Print($"{tried} rides at thin things, held {held} times");
        if (tried == 0 || held > 0) throw line.Wrong("a way round every post", $"{held} of {tried} rides that were stopped");
    }

    private bool IsPost(Obstacle one)
    {
        var size = one.Shape.Size;
        return one.Object.Name == piece && (one.Layer & Layers.Solid) != 0 && MathF.Max(size.X, size.Z) < Thin && size.Y > High;
    }

    /// <summary>With a short way round it, on one side at least.</summary>
    private bool LeadsPast(Vector3 start, Vector3 way, float length)
    {
        var end = start + way * length;
        return Ways.IsFree(start) && Ways.IsFree(end) && Ways.Find(start, end, _way) && _way.Length < length + Detour
            && Vector3.Distance(_way.Corners[^1].WithY(0), end.WithY(0)) < Exactly;
    }
}
