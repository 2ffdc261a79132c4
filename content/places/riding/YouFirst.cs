/*
 * Turns the events of a HorseTreat into lines that the rider speaks to the player's default horse.
 * Being told or invited starts Say, which waits until the camera has stopped framing, then speaks
 * one of the fitting lines through OwnWords. _saying and _words are kept so that TakeBack can stop
 * the routine and withdraw the line when the treat is broken off.
 */
using Content.Talkers;

namespace Content.Places;

/// <summary>The rider tells his own horse that a treat is for her, so that nobody takes her for a guest's.</summary>
internal sealed class YouFirst(HorseTreat treat) : Component
{
    private readonly NamedWords _firstWords = new(
        "You first, {0}!",
        "{0} tries it first!",
        "The first turn is yours, {0}.",
        "Come and try it, {0}!");

    private readonly NamedWords _elsewhereWords = new(
        "Only the best for {0}.",
        "This one is for you, {0}.",
        "{0} has earned this, too!");

    private readonly NamedWords _againWords = new(
        "Once more, {0}?",
        "You like that, {0}!",
        "All for you, {0}.",
        "{0} knows the way!",
        "Again? Of course, {0}.",
        "{0}, you are spoilt!");

    private readonly NamedWords _beforeWords = new("You first, {0}! I hop off for that.");

    private ICameraController _camera = null!;
    private IStableService _stable = null!;
    private Sayings _sayings = null!;
    private Routine _saying;
    private string _words = "";

    protected override void OnStarted()
    {
        // Lives on in the handlers: after OnTold the next OnInvited says nothing and only clears
        // it, so the invitation after that is spoken again.
        var isTold = false;
        treat.OnTold += () => _saying = Run(Say(_beforeWords));
        treat.OnTold += () => isTold = true;
        treat.OnInvited += () =>
        {
            // A repeat counts before the place: in the stall, too, it gets _againWords.
            if (!isTold) _saying = Run(Say(treat.IsAgain ? _againWords : treat.IsInStall ? _firstWords : _elsewhereWords));
            isTold = false;
        };
        treat.OnBrokenOff += TakeBack;
        if (!_stable.TryGetDefaultHorse(out var horse)) return;
        _beforeWords.For(horse);
        _firstWords.For(horse);
        _elsewhereWords.For(horse);
        _againWords.For(horse);
    }

    [Inject]
    private void Construct(IStableService stable, Sayings sayings, ICameraController camera)
    {
        _camera = camera;
        _stable = stable;
        _sayings = sayings;
    }

    /// <summary>His words would lie over what has just been built.</summary>
    private IEnumerator<Wait> Say(NamedWords words)
    {
        while (_camera.IsFraming) yield return Wait.Frame;
        // Looked up only after the wait, as both may have changed meanwhile. If he is already
        // speaking, the line is dropped, not queued.
        if (World.Find<OwnWords>() is not { IsSilent: true } voice || !_stable.TryGetDefaultHorse(out var horse)) yield break;
        _words = _sayings.Choose(words.For(horse));
        voice.SayHere(_words, isOfMoment: true);
    }

    private void TakeBack()
    {
        // Stopped first, or a Say still waiting for the camera could speak after the words are
        // withdrawn.
        _saying.Stop();
        World.Find<OwnWords>()?.TakeBack(_words);
    }
}
