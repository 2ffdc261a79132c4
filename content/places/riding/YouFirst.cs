using System.Globalization;
using Content.Talkers;

namespace Content.Places;

/// <summary>The rider tells his own horse that a treat is for her, so that nobody takes her for a guest's.</summary>
internal sealed class YouFirst(HorseTreat treat) : Component
{
    private static readonly string[] Words = ["You first, {0}!", "{0} tries it first!", "Only the best for {0}.", "How do you like it, {0}?"];
    private static readonly string[] AgainWords = ["Once more, {0}?", "You like that, {0}!", "All for you, {0}.", "{0} knows the way!"];

    private IStableService _stable = null!;

    protected override void OnStarted() => treat.OnInvited += Say;

    [Inject]
    private void Construct(IStableService stable) => _stable = stable;

    private void Say()
    {
        if (World.Find<OwnWords>() is not { IsSilent: true } voice || !_stable.TryGetDefaultHorse(out var horse)) return;
        var choice = treat.IsAgain ? AgainWords : Words;
        var words = choice[(int)World.Clock.Time % choice.Length];
        voice.SayHere(string.Format(CultureInfo.InvariantCulture, words, horse.Personal.Name));
    }
}
