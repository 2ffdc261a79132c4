using Content.Films;
using Content.Interface;

namespace Content.Monetisation;

/// <summary>A photograph on its page. The cover of the album lies over both until it has been taken. While one reads, the next one is.</summary>
internal sealed class AlbumPhoto(Group cover, Group page) : Graphic
{
    private const float Border = 16;
    private const float Opening = 0.3f, Reading = 2; // seconds

    private Darkroom _darkroom = null!;
    private Sprite? _picture;
    private Routine _work;

    public void Show(ComicPlan shown, ComicPlan next)
    {
        _picture = _darkroom.Find(shown);
        cover.Object.Active = _picture == null;
        page.Opacity = _picture == null ? 0 : 1; // or it would be seen through a cover that is still coming
        _work = World.Routines.Start(Turn(shown, next));
    }

    protected override void OnDestroyed() => _work.Stop();

    protected override void Paint(Brush brush, Rect box)
    {
        brush.Shadow(box.Move(0, 8), 10, 18, Theme.Shade);
        brush.Panel(box, 8, Theme.White);
        var paper = box.Grow(-Border);
        brush.Panel(paper, 4, Theme.WellLow, Theme.Well);
        if (_picture != null) brush.Picture(_picture, paper, 4);
    }

    private IEnumerator<Wait> Turn(ComicPlan shown, ComicPlan next)
    {
        yield return Wait.RealSeconds(Motions.Pop.Seconds);
        if (_picture == null)
        {
            using var taking = _darkroom.Take(shown);
            while (taking.MoveNext()) yield return taking.Current;
            _picture = _darkroom.Find(shown);
            page.Opacity = 1;
            cover.CatchesPointer = false; // from here on the page answers, and the frame of the keys comes to it
            cover.FadeTo(0, Opening).With(Ease.InCubic).InRealTime().OnComplete(() => cover.Object.Active = false);
        }
        yield return Wait.RealSeconds(Reading);
        using var steps = _darkroom.Take(next);
        while (steps.MoveNext()) yield return steps.Current;
    }

    [Inject]
    private void Construct(Darkroom darkroom) => _darkroom = darkroom;
}
