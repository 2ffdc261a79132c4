using Content.Economy;

namespace Content.Plays;

/// <summary>
/// "watch-places" looks on from there, until it is said again or the game restarts, and names each place that one does not see whole while it
/// rises. "half-seen" is how many these were, and "risen" how many have risen.
/// </summary>
internal sealed class RisingWords : LooksOn
{
    private const float Rising = 0.3f; // seconds after which it is nearly as large as it will be

    private readonly Dictionary<RisesInPicture, double> _due = []; // when those that are not paid yet would be looked at
    private readonly IPlayStage _stage;
    private int _halfSeen, _risen;

    private RisingWords(IPlayStage stage) => _stage = stage;

    public static void Teach(PlayWords words) => Teach<RisingWords>(words, "watch-places", static stage => new(stage),
        ("half-seen", static watch => $"{watch._halfSeen}"),
        ("risen", static watch => $"{watch._risen}"));

    protected override void Look()
    {
        foreach (var one in Working<RisesInPicture>(_stage.World))
        {
            if (!one.HasRisen) _due[one] = _stage.World.Clock.Time + Rising;
            else if (_due.TryGetValue(one, out var due) && due <= _stage.World.Clock.Time)
            {
                _due.Remove(one);
                Judge(one);
            }
        }
    }

    private void Judge(RisesInPicture one)
    {
        _risen++;
        if (one.IsUp && WholePicture.IsSeen(_stage.World, one.Corners, _stage.World.Views.Camera!.ToView)) return;
        _halfSeen++;
        _stage.Print($"{one.Price.UniqueID} rises late, half out of the picture or below a panel");
    }
}
