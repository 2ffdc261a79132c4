namespace GameCore.Gameplay.Tasks;

// Which coins he fetches, and when.
internal sealed partial class Earnings
{
    /// <summary>What he lacks lies about, if in many places.</summary>
    private bool IsAllThere()
    {
        PlaceValueNumberInt all = 0;
        foreach (var pile in _piles)
            if (pile.IsWorking) all += pile.GetCurrentIncome();
        return all >= _lacking;
    }

    /// <summary>Whatever he is about, nobody passes a pile that holds most of what he lacks.</summary>
    private IncomeHolder? FindAtHand()
    {
        if (_pile is { IsWorking: true } pile && HoldsMost(pile)) return _pile;
        foreach (var one in _piles)
            if (one.IsWorking && HoldsMost(one)) return one;
        return null;

        bool HoldsMost(IncomeHolder one) =>
            Way(one.Object) < Setup + Beside && (float)one.GetCurrentIncome() >= (float)_lacking * MostPart;
    }

    /// <summary>Once is enough: where guests pay all the time, the next coins lie there at once.</summary>
    private bool IsPickedUp(IncomeHolder pile)
    {
        var wasBeingCollected = _isBeingCollected;
        _isBeingCollected = pile.IsBeingCollected; // for that moment the coins are neither on the pile nor in the wallet
        return !_isBeingCollected && (wasBeingCollected || pile.IsEmpty);
    }

    /// <param name="least">The part of what is missing that a pile must hold to be worth the way.</param>
    /// <param name="isHurried">He goes where he has it all soonest; else far piles wait until work leads there anyway.</param>
    private SceneObject? Collect(float least, bool isHurried = false)
    {
        var best = 0f;
        foreach (var pile in _piles)
        {
            if (!pile.IsWorking || pile.IsEmpty) continue;
            var own = (float)pile.GetCurrentIncome() / (float)_lacking;
            if (isHurried && own < FairPart) continue; // whoever is in a hurry does not stop for a few coins
            var part = MathF.Min(isHurried ? CoinsAround(pile) / (float)_lacking : own, 1);
            var way = Way(pile.Object);
            if (part < (way < Setup + Beside ? MathF.Min(least, GoodPart) : least)) continue;
            var rest = part < 1 ? OneMore + Detour * (1 - part) : 0;
            var worth = isHurried ? 1 / (way + rest) : part / (way * way);
            if (worth > best)
            {
                _pile = pile;
                best = worth;
            }
        }
        return _pile?.Object;
    }

    /// <summary>Together with the piles beside it, which he fetches on the same way.</summary>
    private float CoinsAround(IncomeHolder pile)
    {
        var coins = 0f;
        foreach (var one in _piles)
            if (one.IsWorking && Vector3.Distance(one.Object.Position, pile.Object.Position) < OneWay) coins += (float)one.GetCurrentIncome();
        return coins;
    }
}
