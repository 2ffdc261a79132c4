using System.Collections;

namespace Content.Interface;

/// <summary>What the scripted player does about a screen while it is open. Each stands beside the screen that it answers.</summary>
/// <param name="Find">The frames of the answer, or nothing while the screen is not there.</param>
internal sealed record Answer(Func<Hand, IEnumerable?> Find)
{
    public static Answer To<TScreen>(Func<TScreen, Hand, IEnumerable> act) where TScreen : UIRootElementMono =>
        new(hand => hand.World.Find<TScreen>(static one => one.IsDisplaying) is { } screen ? act(screen, hand) : null);
}
