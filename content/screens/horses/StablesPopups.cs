/*
 * Builds the popups for renaming and for selling a horse, each as a full-size outer box that
 * carries the popup's component and holds a dimmed content with the card in it. Dimmed leaves that
 * content switched off, and the component gets its Group so that it has something to open. Both
 * cards get their close button through CloseOf, which makes use of the one that Popup has already
 * put in.
 */
using Content.Interface;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>The two questions of the stables screen.</summary>
internal static class StablesPopups
{
    public static SceneObject Rename()
    {
        var field = new TextField();
        var line = Box().Named("name_field").Size(Rectangle.Fill, 84).With(field)
            .On((brush, box) => brush.Field(box, field));
        var confirm = Press(Green, "That's it!").AsButton("rename_confirm").Size(320, 100);
        // Of the 360 in height the padding takes 140. Field and button need 84 + 100 = 184 of the
        // remaining 220, which leaves 36 for the gap between them.
        var card = Popup("A new name", Honey, 680, 360, Column(Wide, line, confirm).Pad(50, 100, 50, 40));
        var content = Dimmed(card);
        return Box(content).Named("RenamePopup").Full().With(new RenamePopupUI
        {
            Content = content.Get<Group>(),
            InputField = field,
            ConfirmButton = confirm.Get<SimpleButtonUI>(),
            CloseButton = CloseOf(card, "rename_close"),
        });
    }

    /// <summary>
    /// The coins' animator comes from the caller, because they fly to a purse outside this popup;
    /// they start from the price shown here.
    /// </summary>
    public static SceneObject Sell(UIParticleAnimator coins)
    {
        var tile = HorseCells.Tile.Build();
        var name = Label("", Lead);
        var price = Label("", Heading.In(Theme.Good)).Named("sale_price");
        var horse = Row(Wide, tile, Column(Tight, name, Row(Tight, price, Free(Icon.Coin, 64))).Aligned(0));
        var warning = Label("", Small).Named("sell_warning");
        var confirm = Press(Cream, "Sell").AsButton("sell_confirm").Size(170, 72);
        var keep = Press(Green, "No, stay!", Icon.Heart).Confirming().AsButton("sell_keep").Size(400, 110);
        var answers = Row(Wide, confirm, keep).Aligned(0.5f);
        var card = Popup("A new home?", Honey, 820, 510, Column(Margin, horse, warning, answers).Pad(50, 100, 50, 40));
        var content = Dimmed(card);
        // The tile is the one used in the list of horses, but here it is only a picture, so its
        // group lets the pointer through.
        tile.Add(new Group { CatchesPointer = false });
        return Box(content).Named("SellPopup").Full().With(new SellPopupUI
        {
            Content = content.Get<Group>(),
            Cell = tile.Get<HorseStableCellUI>(),
            NameText = name.Get<Text>(),
            PriceText = price.Get<Text>(),
            WarningText = warning.Get<Text>(),
            KeepButton = keep.Get<SimpleButtonUI>(),
            ParticleAnimator = coins,
            MoneyIcon = Icon.Coin.Sprite,
            MoneyStartPoint = price.Rectangle,
            ConfirmButton = confirm.Get<SimpleButtonUI>(),
            CloseButton = CloseOf(card, "sell_close"),
        });
    }

    /// <summary>
    /// The shade is painted 200 beyond the box on each side, so no bright rim is left at the edges.
    /// </summary>
    private static SceneObject Dimmed(SceneObject card) =>
        Box(card).Full().With(new Group(), new Shield()).On(static (brush, box) => brush.Panel(box.Grow(200), 0, Shade.WithOpacity(0.55f))).Off();

    /// <summary>
    /// The card must have a child named "close". It is renamed here, so it can't be found a second
    /// time under the old name.
    /// </summary>
    private static SimpleButtonUI CloseOf(SceneObject card, string name) => card.Child("close")!.Named(name).Add(new SimpleButtonUI());
}
