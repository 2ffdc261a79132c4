using Content.Sounds;
using Content.Talkers;

namespace Content.Economy;

/// <summary>A price shakes its head when the purse of whoever has come to pay it is empty too soon. If he stays, he says what is lacking.</summary>
internal sealed class TooDear(SpendArea price) : Component
{
    private const float Delay = 0.25f, Seconds = 0.6f; // it has to rise over his hat first
    private const int Strokes = 5;

    private static readonly Vector3 Tilt = new(0, 0, 9); // degrees

    private readonly Heard _knock = new("hit-nothing") { OnAppearing = false };
    private readonly Dictionary<CurrencyType, string> _words = []; // it is asked again and again while he stands there
    private bool _hasCome;

    protected override void OnCreated()
    {
        Object.Add(_knock);
        Object.Add(new Remark(NearMark.HalfStep, WhatIsLacking) { IsTried = true });
        price.OnEnter += Come;
        price.OnValueSpendEnd += Answer;
    }

    protected override void OnDestroyed()
    {
        price.OnEnter -= Come;
        price.OnValueSpendEnd -= Answer;
    }

    private void Come() => _hasCome = true;

    /// <summary>Once for each time that he comes: he may wait here while coins trickle in.</summary>
    private void Answer()
    {
        if (_hasCome && !price.IsCompleted) World.Tweens.Call(Delay, this, static one => one.Shake()).TiedTo(Object);
        _hasCome = false;
    }

    /// <summary>To who has come for it, or back to it after a few steps, and not to who only stands beside it.</summary>
    private string? WhatIsLacking()
    {
        if (price.IsTaking || price.IsAffordable || World.Find<Intent>() is not { } rider) return null;
        if (!rider.HasComeToStay(isPlain: false) || !rider.HasComeFor(price.InteractableArea)) return null;
        var wallet = World.Container.Get<IGameResourcesService>();
        foreach (var part in price.Resources)
            if (part.Currency.CurrencyType is var kind && wallet.GetCount(kind) < price.GetRemainingResource(kind))
                return _words.TryGetValue(kind, out var words) ? words : _words[kind] = $"I need more {part.Currency.Icon!.Inline} for this.";
        return null;
    }

    private void Shake()
    {
        price.MoveableLabel!.LabelsHolder.PunchTurn(Tilt, Seconds, Strokes);
        _knock.Play();
    }
}
