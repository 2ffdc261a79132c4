/*
 * Builds the yard's controls and ties them to three callbacks from the caller, so that nothing
 * here needs to know the scene.
 */
using Content.Interface;

namespace Content.Yard;

/// <summary>What can be pressed and written in the test yard.</summary>
internal static class YardScreen
{
    public const string FirstName = "Mary";

    public static SceneObject Build(Action jump, Action look, Action<string> name)
    {
        // Field, label and the stroller's sign all start from FirstName, so they agree before
        // Changed is first raised.
        var field = new TextField { Longest = 12, Value = FirstName };
        field.Changed += name;
        var written = Tree.Box(Tree.Label(FirstName, Theme.Body)).Named("name").Size(300, 72).InHole().With(field);
        return Tree.Box(Tree.Row(Theme.Gap, Press("Jump", jump), Press("Look", look), written)
            .Pad(Theme.Gap)
            .OnPlate()
            .At(0.5f, 1, 0, -40))
            .Full().Named("screen").With(new Canvas());
    }

    private static SceneObject Press(string text, Action act)
    {
        var button = Parts.Press(Theme.Green, text).Named(text.ToLowerInvariant());
        button.Get<Button>().Clicked += act;
        return button;
    }
}
