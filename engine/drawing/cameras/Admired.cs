using System.Numerics;

namespace Engine;

/// <summary>What the followed one has just paid for or been shown: he looks at that until he goes on.</summary>
internal sealed class Admired
{
    private const float Moment = 3.5f; // seconds for which something that has just been built stays whole, though he stands behind it
    private const float Stride = 2, FarOff = 12; // metres that he has gone on, and after which he sees it no more

    private readonly List<View> _new = [], _shown = [];
    private Vector3 _builtFrom; // where he was then
    private Vector3? _shownFrom;
    private bool _hasGoneOn; // since then
    private float _sinceNew; // seconds

    /// <summary>Gives all that is seen of these.</summary>
    public List<View> Show(IEnumerable<SceneObject> shown)
    {
        (_shownFrom, _hasGoneOn) = (null, false);
        _shown.Clear();
        foreach (var one in shown) one.FindAll(_shown);
        return _shown;
    }

    public void Add(View built, Vector3 from)
    {
        _new.Add(built);
        (_builtFrom, _sinceNew) = (from, 0);
    }

    public void Step(float seconds) => _sinceNew += seconds;

    /// <param name="target">Whom the camera follows.</param>
    /// <param name="isHim">It is himself.</param>
    public void Note(Vector3 target, bool isHim)
    {
        if (Vector3.Distance(target, _builtFrom) > Stride) _new.Clear();
        if (!isHim) return;
        var gone = Vector3.Distance(target, _shownFrom ??= target);
        _hasGoneOn |= gone > Stride;
        if (gone > FarOff) _shown.Clear();
    }

    public bool Has(View view) => _new.Contains(view) || _shown.Contains(view);

    /// <summary>Right now, so that it stays whole whomever it hides.</summary>
    public bool IsLookedAt(View view) => _sinceNew < Moment && _new.Contains(view) || !_hasGoneOn && _shown.Contains(view);
}
