namespace GameCore.Gameplay.Environment;

/// <summary>Decides who stands on the board of a yard: those who have passed the place in front of it and are not done yet.</summary>
public sealed class TrackMonitor : Component
{
    public readonly record struct PlayerInfo(IActor Actor, string FullName);

    private const int MostNameDraws = 50, UsualCrowd = 16;

    private readonly List<IActor> _trackedActors = new(UsualCrowd), _unregisteredPlayers = new(UsualCrowd);
    private readonly List<PlayerInfo> _players = new(UsualCrowd);
    private Action<IActor>? _forget;
    private Action? _closeUp, _showCount;

    /// <summary>The place in front of the yard. Its next destinations are the places in it.</summary>
    public required ActorInteractablePlace BindingInteractablePlace { get; init; }

    /// <summary>How many are listed at once. The others move up as room is made.</summary>
    public int MonitorCapacity { get; init; } = 5;

    public required NameGeneratorPreset NameGeneratorPreset { get; init; }
    public required TrackMonitorWUI MonitorWUI { get; init; }

    /// <summary>Counted anew each time, since places are built while the board stands.</summary>
    private int CountSlots()
    {
        var count = 0;
        foreach (var place in BindingInteractablePlace.NextDestinations) count += place.ActorHolder.Slots.Count;
        return count;
    }

    protected override void OnCreated()
    {
        BindingInteractablePlace.OnFirstEntered += Track;
        foreach (var place in BindingInteractablePlace.NextDestinations)
        {
            place.OnReservedActorSlot += Admit;
            place.OnFirstExited += Finish;
            place.OnOpened += Recount;
        }
    }

    protected override void OnStarted()
    {
        MonitorWUI.Initialize();
        ShowCount();
    }

    protected override void OnDestroyed()
    {
        BindingInteractablePlace.OnFirstEntered -= Track;
        foreach (var place in BindingInteractablePlace.NextDestinations)
        {
            place.OnReservedActorSlot -= Admit;
            place.OnFirstExited -= Finish;
            place.OnOpened -= Recount;
        }
        foreach (var actor in _trackedActors) actor.OnDespawned -= _forget;
    }

    private void Track(ActorInteractablePlace place, ActorInteractablePlaceEventArgs args)
    {
        if (args.Actor is not { } actor) return;
        if (_trackedActors.Contains(actor))
        {
            World.Log.Error("Actor is already tracked");
            return;
        }
        _trackedActors.Add(actor);
        actor.OnDespawned += _forget ??= Forget;
    }

    private void Admit(ActorInteractablePlace place, ActorInteractablePlaceEventArgs args)
    {
        if (args.Actor is not { } actor || !_trackedActors.Contains(actor)) return;
        if (_unregisteredPlayers.Contains(actor) || PlaceOf(actor) >= 0) return;
        _unregisteredPlayers.Add(actor);
        ListWaiting();
    }

    private void Finish(ActorInteractablePlace place, ActorInteractablePlaceEventArgs args)
    {
        if (args.Actor != null) Forget(args.Actor);
    }

    private void Forget(IActor actor)
    {
        if (!_trackedActors.Remove(actor)) return;
        actor.OnDespawned -= _forget;
        _unregisteredPlayers.Remove(actor);
        if (PlaceOf(actor) is not (>= 0 and var place)) return;
        _players.RemoveAt(place);
        MonitorWUI.Unregister(actor, _closeUp ??= CloseUp);
    }

    private void CloseUp()
    {
        ShowCount();
        MonitorWUI.OrderBy(_players);
        ListWaiting();
    }

    /// <summary>For as long as there is room, the one who has waited longest first.</summary>
    private void ListWaiting()
    {
        while (_players.Count < MonitorCapacity && _unregisteredPlayers.Count > 0)
        {
            var player = new PlayerInfo(_unregisteredPlayers[0], DrawName());
            _unregisteredPlayers.RemoveAt(0);
            _players.Add(player);
            MonitorWUI.Register(player.Actor, player.FullName, _players.Count, _showCount ??= ShowCount);
        }
    }

    /// <summary>One that is not on the board yet, if the names allow it.</summary>
    private string DrawName()
    {
        for (var draws = 1; ; draws++)
        {
            var name = NameGenerator.GenerateFullName(NameGeneratorPreset, World.LookChance);
            if (draws == MostNameDraws || !IsListed(name)) return name;
        }
    }

    /// <summary>In the next frame, by when the new place has gathered its slots.</summary>
    private void Recount() => World.Routines.Start(CountSoon(), Object);

    private IEnumerator<Wait> CountSoon()
    {
        yield return Wait.Frame;
        ShowCount();
    }

    private int PlaceOf(IActor actor) => _players.FindIndex(actor, static (player, actor) => player.Actor == actor);

    private bool IsListed(string name) => _players.FindIndex(name, static (player, name) => player.FullName == name) >= 0;

    private void ShowCount() => MonitorWUI.SetHeader(_players.Count, CountSlots());
}
