/*
 * Makes the picture on a helper's card by placing a copy of his figure in a separate studio,
 * letting it wave for a moment and drawing it once.
 */
namespace Content.Helpers;

/// <summary>Photographs people for their cards, in a world of their own.</summary>
internal static class Portraits
{
    private const int Size = 400, Steps = 14;

    private static readonly Vector3 From = new(0.25f, 1.35f, -4.2f), At = new(0, 1.12f, 0);

    /// <summary>From the knees up, waving.</summary>
    public static Sprite Of(Template figure, World game)
    {
        using var studio = game.OpenStudio();
        var person = figure.Copy(studio.Container, studio.Lasting, default, Angles.Turn(0, 168, 0));
        person.Get<Animator>().SetBool(Cues.Waving, true);
        // 14 steps of 1/30 second let about 0.47 seconds pass, so that the wave has begun when the
        // camera draws.
        for (var step = 0; step < Steps; step++) studio.Step(1 / 30f);
        var camera = studio.Lasting.AddChild("Camera").Add(new PictureCamera(Size, Size) { Subject = person, FieldOfView = 19 });
        camera.Object.LookFrom(From, At);
        camera.Draw();
        return Sprite.Of($"portrait-{figure.Name}", camera.Picture);
    }
}
