/*
 * Builds a board of eight buttons and the window client that answers them. Build installs
 * messaging and offers first, then the client with SampleWindows, and only then the board, whose
 * buttons name a window type and a window name. A type used here needs a config or a window in
 * SampleWindows, so the two have to change together. The board also carries a strip of stats and a
 * plate for a timed offer.
 */
using Content.Horses;
using Content.Interface;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;
using static GameCore.Gameplay.Advertisement.RvOfferWindowType;

namespace Content.Monetisation;

/// <summary>The kinds of offer window that the story has no use for, each behind a button that is named after it.</summary>
internal sealed class OfferShowroom() : ScenePlan("OfferShowroom")
{
    public override void Build(Container container, SceneObject root)
    {
        new LocalMessagingClientInstaller().Install(container);
        container.Get<IMessagingClient>().Initialize();
        var portrait = new Template("Horse", one => one.Size(330, 330).With(new Image { Sprite = container.Get<NamedHorses>().Comet.Icon }));
        var horse = new DailyHorseOfferContainer(container.Get<PurchaseServiceConfig>()[PurchasingObjects.ChainOffer3], portrait, IsActive: true);
        new OffersInstaller(new([new DailyHorseOfferConfig(horse)])).Install(container);
        container.Get<IOfferService>().Initialize();
        new RvOfferUIInstaller(new SampleWindows(container).Client, root).Install(container);
        new OneScreenComposer(container.Get<UIRoot>(), container.Get<IRvOfferUIClient>()).Initialize();
        root.Add(Board(container).Full().With(new Canvas()));
    }

    private static SceneObject Board(Container container)
    {
        // Eight buttons in three columns give rows of three, three and two.
        var buttons = Grid(
            3,
            Gap,
            Opens(DailyHorse),
            Opens(StarterPack),
            Opens(VipPack),
            Opens(Plank),
            AsksForPony(PonyManager),
            AsksForPony(PremiumAssistant),
            AsksForMother(RainbowHorse),
            AsksForMother(VipHorse));
        var sheet = Column(Wide, Label("Offer windows", Heading), buttons.Wide(), Stats(), OpenOffer(container));
        return Box(sheet.Pad(Wide).Size(1400, Rectangle.Fit).OnCard());
    }

    private static SceneObject Button(RvOfferWindowType type) =>
        Press(Blue, $"{type}", size: 38).Size(Rectangle.Fill, 90).AsButton($"open {type}");

    private static SceneObject Opens(RvOfferWindowType type) => Button(type).With(new OfferOpenButton { WindowType = type, WindowName = $"{type}" });

    private static SceneObject AsksForPony(RvOfferWindowType type)
    {
        // The button is made first because the offer component needs the BaseButtonUI that is
        // already on it.
        var button = Button(type);
        return button.With(new PonyManagerUiButtonOffer { Button = button.Get<BaseButtonUI>(), Offer = new() { WindowType = type, WindowName = "Biscuit" } });
    }

    private static SceneObject AsksForMother(RvOfferWindowType type)
    {
        var button = Button(type);
        return button.With(new MotherHorseButton { Button = button.Get<BaseButtonUI>(), Offer = new() { WindowType = type, WindowName = "Clover" } });
    }

    /// <summary>A lower area outside of any window.</summary>
    private static SceneObject Stats()
    {
        // The presets are the ones that dress the lower areas of windows, so a change in
        // OfferStyles shows here with no window open.
        var area = Box().Size(OfferWindow.InnerWidth, Rectangle.Fit);
        var stats = OfferWindows.Stats(new(OfferStyles.Speed, "+20"), new(OfferStyles.Income, "+10%"));
        return area.With(new StatBonusZoneSpawner { Presets = OfferStyles.Libraries.DownAreaPresets, Area = area, Config = stats });
    }

    /// <summary>Is there while the offer of tokens is.</summary>
    private static SceneObject OpenOffer(Container container)
    {
        var time = Label("", Body).Named("tokens for");
        var plate = Purse(Icon.SkipToken, time.With(new PopupLifecycleTimerDisplay { WindowType = NoAdsPack, TimerText = time.Get<Text>() }));
        // The listener switches the plate but sits on the box around it, so it stays on an active
        // object while the plate is off.
        var listener = new PopupLifecycleButtonListener { WindowType = NoAdsPack, AvailableState = plate };
        container.Get<IPopupLifecycleService>().Activate(NoAdsPack);
        container.AlsoStart(listener);
        return Box(plate).With(listener);
    }

    /// <summary>It is the special occasion until the offer has been taken once.</summary>
    private sealed class MotherHorseButton : UiButtonOffer
    {
        /// <summary>
        /// Kept by each button for itself: accepting the offer behind RainbowHorse leaves the one
        /// behind VipHorse at its special showing.
        /// </summary>
        private bool _wasTaken;

        /// <summary>
        /// Reads the flag anew in each call: true at first, still true after a window that was
        /// closed without accepting, and false once OnOfferAccepted has run.
        /// </summary>
        protected override ShowRvOfferContainer CreateContainer() => new MotherHorseRvOfferContainer { UseCustomSequence = !_wasTaken };

        protected override void OnOfferAccepted() => _wasTaken = true;
    }
}
