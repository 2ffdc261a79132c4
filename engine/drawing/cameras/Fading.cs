using System.Numerics;

namespace Engine;

/// <summary>
/// What is on its way out of the picture or back into it. It goes softly, and comes back more softly still: whoever rides past looks at neither.
/// </summary>
internal sealed class Fading
{
    private const float Going = 0.5f, Coming = 0.75f; // seconds
    private const float Lull = 2; // seconds: what hides nothing any more may do so again at once, and coming and going startles more than being gone
    private const float Glass = 0.3f; // of a pole, whose foot alone would look like a stub, and of what all have come to see

    private readonly List<(View View, float Gone, float Free)> _views = []; // how far it has got, and for how many seconds it has hidden nobody

    public void Add(View view)
    {
        if (!Has(view)) _views.Add((view, 0, 0));
    }

    public bool Has(View view)
    {
        foreach (var (one, _, _) in _views)
            if (one == view) return true;
        return false;
    }

    /// <summary>It comes back without a lull.</summary>
    public void Return(View view)
    {
        for (var i = 0; i < _views.Count; i++)
            if (_views[i].View == view) _views[i] = _views[i] with { Free = Lull };
    }

    /// <summary>It is not on its way back yet.</summary>
    public bool IsGone(View view)
    {
        foreach (var (one, _, free) in _views)
            if (one == view) return free < Lull;
        return false;
    }

    /// <summary>The one that has stood below that spot.</summary>
    public View? FindBelow(Vector3 spot)
    {
        foreach (var (view, _, _) in _views)
            if (view.IsWorking && Support.Bears(view, spot)) return view;
        return null;
    }

    /// <param name="hiding">Those that are still in the way.</param>
    public void Step(float seconds, List<View> hiding)
    {
        for (var i = _views.Count - 1; i >= 0; i--)
        {
            var (view, gone, free) = _views[i];
            free = view.IsWorking && hiding.Contains(view) ? 0 : free + seconds;
            gone = Math.Clamp(gone + (free < Lull ? seconds / Going : -seconds / Coming), 0, 1);
            view.Opacity = 1 - Smooth.Step(gone) * (1 - LeftOf(view));
            _views[i] = (view, gone, free);
            if (free < Lull || gone > 0) continue;
            Restore(view);
            _views.RemoveAt(i);
        }
    }

    /// <summary>They are whole again at once.</summary>
    public void Spare(List<View> views)
    {
        for (var i = _views.Count - 1; i >= 0; i--)
        {
            if (!views.Contains(_views[i].View)) continue;
            Restore(_views[i].View);
            _views.RemoveAt(i);
        }
    }

    public void End()
    {
        foreach (var (view, _, _) in _views) Restore(view);
        _views.Clear();
    }

    private static void Restore(View view) => (view.Opacity, view.LiesOnVeil) = (1, false);

    private static float LeftOf(View view) => view.Foot == Foot.Pole || view.Object.Find<Centrepiece>() != null ? Glass : 0;
}
