using Content.Films;

namespace Content.Monetisation;

/// <summary>
/// Takes the photographs of Rose's album, and keeps the one that comes next. Where no graphics card helps each takes one long frame, which nobody
/// notices while a page lies still.
/// </summary>
internal sealed class Darkroom(World game)
{
    private ComicPlan? _page;
    private Sprite? _photo;

    public Sprite? Find(ComicPlan page) => page == _page ? _photo : null;

    /// <summary>Done at once for one that is there already.</summary>
    public IEnumerator<Wait> Take(ComicPlan page)
    {
        if (page == _page) yield break;
        using var steps = Filming.Take(game, page, picture => (_page, _photo) = (page, Sprite.Of("album", picture)));
        while (steps.MoveNext()) yield return steps.Current;
    }
}
