namespace Content.Talkers;

/// <summary>
/// Most fences are leapt, and guests ride on from the far bank of a ford, where the player turns back. He says why, or it would look like a fault.
/// Whoever follows a hedge or a bank hears each reason now and then, and sees her shake her head each time.
/// </summary>
internal sealed class GoesNoFurther : Component
{
    private const string Halt = "If we stop here, I can clear it!";
    private const string GoRound = "We have to go round!", DeepWater = "The water is too deep here.";
    private const string Ford = "Only our guests ride home that way.";
    private const float Landing = 3, Step = 0.5f, Sight = 14, Horizon = 40; // metres: to behind a house, and across a pond
    private const float Ahead = 9, Aside = 3; // metres: of what lies beside her he does not speak
    private const float ThatWay = 0.7f; // the cosine of the angle between two keys: he is sent there, so a way leads round
    private const float Lately = 20; // seconds: who is held again by then has not understood it

    private readonly Dictionary<string, double> _saidAt = [];
    private IPlayer _rider = null!;

    [Inject]
    private void Construct(IMessagingClient messages, IPlayer rider)
    {
        _rider = rider;
        messages.Subscribe<HorseRefusedMessage>(Explain, SubscriptionType.Disposable);
    }

    private void Explain(HorseRefusedMessage message)
    {
        if (Object.Get<OwnWords>() is not { IsSilent: true } voice) return;
        var (here, way) = (_rider.Intent.Here, message.Way);
        if (World.Find<Remark>(one => one.ReasonAt(here) != null && IsAhead(one.Object))?.ReasonAt(here) is { } gate)
        {
            voice.SayHere(gate); // whenever he tries it
        }
        else if (World.Find<SplineRoad>(road => road.IsWorking && road.Destinations.Any(LeadsHome)) != null)
        {
            if (!voice.HasJustSaidHere(Ford)) voice.SayHere(Ford);
        }
        else if ((FindWork(here, way) ?? FindReason(here, way)) is var reason
            && (!_saidAt.TryGetValue(reason, out var before) || World.Clock.RealTime > before + Lately))
        {
            _saidAt[reason] = World.Clock.RealTime;
            voice.SayHere(reason);
        }

        bool LeadsHome(SplineDestination to) => to.Place is DespawnActorInteractablePlace { IsWorking: true } home && IsAhead(home.Object);

        bool IsAhead(SceneObject one)
        {
            var there = Flattening.Flat(one.Position - here);
            var ahead = Vector2.Dot(there, Flattening.Flat(way));
            return ahead < Ahead && Vector2.Distance(there, Flattening.Flat(way) * ahead) < MathF.Min(Aside, 2 * ahead);
        }
    }

    /// <summary>Before something to clear it is not the way that ends.</summary>
    private string? FindWork(Vector3 here, Vector3 way)
    {
        if (BeforeHorse.Find(World, here, way) is not { } one) return null;
        return Object.Get<TooStrong>().WhyLater(one) ?? (one.IsMistakable ? NotMeant.Advice : Halt);
    }

    /// <summary>It depends on whether one gets to what lies behind that at all, and whether it belongs to the scene.</summary>
    private string FindReason(Vector3 here, Vector3 way)
    {
        var (isOurs, isWet) = (false, false);
        for (var far = Step; far < Horizon; far += Step)
        {
            var spot = here + way * far;
            isWet |= World.Space.IsWater(spot);
            if (far < Landing || !World.Space.Ways.IsFree(spot)) continue;
            if (World.Space.Ways.IsReachable(here, spot)) return isWet ? $"{DeepWater} {GoRound}" : GoRound;
            isOurs |= far < Sight;
        }
        if (_rider.Intent.Goal is { } goal && Vector3.Dot((goal.Position - here).WithY(0).Direction(), way) > ThatWay) return GoRound;
        return isOurs || IsLand(here + way * Sight) ? "No way leads there." : "Our land ends here.";
    }

    private bool IsLand(Vector3 spot) =>
        World.Space.Ground is { } ground && Flattening.Flat(spot) is var flat && Vector2.Clamp(flat, ground.Low, ground.High) == flat;
}
