/*
 * Builds the panel of a single gift as a Template: a pictured window, a stripe, a title with an
 * amount, and at the end a claim button, a tick and a padlock that share one box. Make puts the
 * tree together and gives its parts to a BundleReward. States then lists, for locked, available
 * and claimed, the actions that show or hide those three and style the rest. Padlock supplies the
 * lock together with the action that opens it.
 */
using Content.Interface;
using GameCore.UI.Shop.Popups.BundleRewardFSM;
using static Content.Interface.Theme;
using static Engine.Outline;
using static Engine.Tree;

namespace Content.Monetisation;

/// <summary>One gift of a chain: locked, there to be had, or ticked off.</summary>
internal static class GiftPanel
{
    /// <summary>
    /// The three sizes hang together: 172 less 16 of padding above and below leaves 140 for the
    /// window. RanchGifts uses Radius for the edge of its shine and Window for a portrait that
    /// fills the frame.
    /// </summary>
    public const float Radius = 30, Height = 172, Window = 140;

    private const float Inner = 22; // radius of the window

    /// <summary>
    /// A rounded box with a smaller one cut out. Width, height and radius all leave a rim of 0.2,
    /// as in (0.92 - 0.52) / 2, so the bow is equally thick all round.
    /// </summary>
    private static readonly Sprite Shank = new("Shank", static p => p.Fill(Box(0, -.2, .92, 1.16, .46) - Box(0, -.2, .52, .76, .26), 0xC3CCD9, bevel: .12));

    private static readonly Sprite Lock = new("LockBody", static p => p
        .Fill(Box(0, .3, 1.3, 1.02, .24), 0xFFC94D, bevel: .3)
        .Fill(Disc(0, .22, .14) + Outline.Limb(0, .22, .08, 0, .5, .1), 0x5B3833, 0));

    /// <summary>
    /// The button is passed as a function and called inside the builder, so that a panel gets its
    /// own instead of sharing one.
    /// </summary>
    public static Template Make(string name, Func<SceneObject> button, AudioData chime) => new(name, one =>
    {
        var background = Area(Radius);
        var header = Area(5);
        var body = Area(Inner);
        var icon = new Image { Shade = Shade, Radius = Inner };
        var glow = new UIOutline { CornerRadius = Radius };
        var grey = new Group();
        var title = Label("", Lead with { Size = 42 }).Wide();
        var amount = Label("", Heading).Wide();
        var picture = Tree.Box(Tree.Box(Tree.Box().Full().With(icon)).Full().With(new Crop())); // what fills the window throws no shadow out of it
        var frame = Tree.Box().Full();
        var claim = button().Size(240, 84);
        var tick = Tree.Box(Picture(Icon.Check.Sprite, 64)).Size(84, 84).On(static (brush, box) => brush.Raised(box, Cream, 42));
        var arrow = Picture(Icon.Chevron.Sprite, 44).Turn(90).At(0.5f, 1, 0, 42);
        arrow.Get<Image>().Color = Soft;
        var (padlock, opening) = Padlock();

        var window = Tree.Box(picture).Size(Window, Window).With(body);
        var stripe = Tree.Box().Size(10, 108).With(header);
        var words = Column(0, title, amount).Wide();
        var gift = Row(Gap, window, stripe, words, Tree.Box(claim, tick, padlock)).Full().Pad(16, 16, 28, 16).With(background);
        one.Size(Rectangle.Fill, Height).Holding(Tree.Box().With(glow), gift, frame, arrow);
        // The group sits on the picture alone, so a claimed gift loses the colour of its picture
        // but not that of its words.
        picture.Add(grey);
        var panel = one.Add(new BundleReward
        {
            ClaimButton = claim.Get<RewardButtonUI>(),
            RewardRect = picture,
            VfxFrameParent = frame,
            Arrow = arrow,
            BackgroundIMG = background,
            HeaderIMG = header,
            BodyIMG = body,
            RewardItemIMG = icon,
            HeaderTMP = title.Get<Text>(),
            RewardItemDescriptionTMP = amount.Get<Text>(),
            GlowOutline = glow,
            PurchaseAudioData = chime,
        });
        picture.Add(Tree.Box().Size(72, 72).At(1, 1, 24, 22).On((brush, box) =>
        {
            // The node is read while painting, not while building, so a panel that is given
            // another gift shows that gift's icon. Without a node or an extra icon nothing is
            // drawn.
            if (panel.Node?.ExtraIcon is { } extra) brush.Sign(box.Middle, box.Width, extra, Cream);
        }));
        // Set after the panel exists, because the actions need the panel itself and its claim
        // button.
        panel.States = States(panel, grey, tick, padlock, opening);
    });

    private static Image Area(float radius) => new() { IsPlain = true, Radius = radius };

    /// <summary>Each state says all that it needs, since a panel from the pool may come from any other.</summary>
    private static State[] States(BundleReward panel, Group grey, SceneObject tick, SceneObject padlock, OpenPadlockStateAction opening)
    {
        var block = new SetButtonInteractableStateAction(panel.ClaimButton, false);
        var free = new SetButtonInteractableStateAction(panel.ClaimButton, true);
        return
        [
            new(BundleRewardState.Locked)
            {
                EnterActions = [block, .. Look(isActive: false, isClaimed: false), new SetEnableImmediatelyStateAction(padlock, true), opening.Closing],
                Transitions = [new(BundleRewardState.Available, free, opening)], // whoever sees the lock spring open may press at once
            },
            new(BundleRewardState.Available)
            {
                EnterActions = [.. Unlocked(isActive: true, isClaimed: false), free],
            },
            new(BundleRewardState.Claimed) { EnterActions = [block, .. Unlocked(isActive: false, isClaimed: true)] },
        ];

        // Takes the padlock away at once, so a panel that enters available or claimed without the
        // opening step does not keep the lock of an earlier gift.
        IStateAction[] Unlocked(bool isActive, bool isClaimed) => [.. Look(isActive, isClaimed), new SetEnableImmediatelyStateAction(padlock, false)];

        // The part common to the three states. For a claimed gift it gives the inactive style,
        // grey at 1, the tick shown and the button hidden; for a locked one the same style, but
        // grey at 0, no tick and the button in view.
        IStateAction[] Look(bool isActive, bool isClaimed) =>
        [
            new SetBundleRewardStyleStateAction(panel, isActive),
            new SetGrayscaleEffectStateAction(grey, isClaimed ? 1 : 0),
            new SetEnableImmediatelyStateAction(tick, isClaimed),
            new SetEnableImmediatelyStateAction(panel.ClaimButton.Object, !isClaimed),
        ];
    }

    /// <summary>It hangs at the button's corner, on a chain that runs around the button.</summary>
    private static (SceneObject Padlock, OpenPadlockStateAction Opening) Padlock()
    {
        var shank = Picture(Shank, 84);
        var sparks = new IconBurst { Sprite = Icon.Star.Sprite, Reach = 110, Size = 36 };
        var body = Tree.Box(shank, Picture(Lock, 84)).With(new Group());
        // Paints the same links as the chain below, only in honey, so the flash falls exactly on
        // them.
        var light = new Look(static (brush, box) => PaintLinks(brush, box, Honey.Top));
        var chain = Tree.Box().Size(22, 100).On(static (brush, box) => PaintLinks(brush, box, Soft)).With(light);
        var padlock = Tree.Box(chain, body, Tree.Box().With(sparks)).Named("padlock").Size(84, 84).At(0, 0.5f, -34, 0);
        var opening = new OpenPadlockStateAction
        {
            Chain = chain,
            FlickChainEffect = light,
            Padlock = body.Get<Group>(),
            Shank = shank.Rectangle,
            PadlockDestroyVFX = sparks,
            RotationShakePreset = new(0.5f, new(0, 0, 18), Vibrato: 14),
            VfxDuration = 0.3f,
        };
        return (padlock, opening);
    }

    private static void PaintLinks(Brush brush, Rect box, Color color)
    {
        // A link is 30 high and the next begins 22 further down, so they overlap by 8. In the
        // chain's box of 100 they start at 0, 22, 44 and 66, and the last ends at 96. Another
        // height may let the last link reach up to 10 past the box.
        for (var y = box.Y; y < box.Bottom - 20; y += 22) brush.Ring(new(box.X, y, box.Width, 30), box.Width / 2, 5, color, color);
    }
}
