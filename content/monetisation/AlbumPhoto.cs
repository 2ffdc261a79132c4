using Content.Films;
using Content.Interface;

namespace Content.Monetisation;

/// <summary>A photograph on its page. It is taken while one already reads, and then comes up as if it were being developed.</summary>
internal sealed class AlbumPhoto : Graphic
{
    private const float Border = 16, DevelopingSeconds = 0.5f;

    private Sprite? _picture;
    private double _takenAt;
    private Routine _work;

    public void Show(ComicPlan page) => _work = World.Routines.Start(Take(page));

    protected override void OnDestroyed() => _work.Stop();

    protected override void Paint(Brush brush, Rect box)
    {
        brush.Shadow(box.Move(0, 8), 10, 18, Theme.Shade);
        brush.Panel(box, 8, Theme.White);
        var paper = box.Grow(-Border);
        brush.Panel(paper, 4, Theme.WellLow, Theme.Well);
        if (_picture == null) return;
        var veil = 1 - Math.Clamp((float)(brush.Time - _takenAt) / DevelopingSeconds, 0, 1);
        brush.Picture(_picture, paper, 4, cover: Theme.WellLow.WithOpacity(veil));
    }

    /// <summary>Where no graphics card helps, that takes one long frame. Nobody notices it once the page lies still.</summary>
    private IEnumerator<Wait> Take(ComicPlan page)
    {
        yield return Wait.RealSeconds(Motions.Pop.Seconds);
        using var steps = Filming.Take(World, page, picture => (_picture, _takenAt) = (Sprite.Of("album", picture), World.Clock.RealTime));
        while (steps.MoveNext()) yield return steps.Current;
    }
}
