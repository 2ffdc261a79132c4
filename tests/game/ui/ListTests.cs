/// <summary>Cards in a column or a row, and tabs.</summary>
public sealed class ListTests : IDisposable
{
    private readonly Stage _stage = new();
    /// <summary>
    /// Collects the words of the callbacks in the order in which they come. The test runner makes a
    /// new instance for each test, so it begins empty.
    /// </summary>
    private string _told = "";

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void A_column_makes_room_closes_its_gaps_and_serves_removals_first()
    {
        var column = _stage.Put().Add(new ListLayoutGroup { TopPadding = 20 });
        var (a, b, c, d, e) = (Card("a"), Card("b"), Card("c"), Card("d"), Card("e"));
        column.Add(a, Tell("+a"));
        column.Add(b, Tell("+b"));
        // An index below 0 is taken as the front: c ends up above b, which was there before it.
        column.InsertAt(-3, c, Tell("+c"));
        column.InsertAt(0, d, Tell("+d")); // has to wait, and comes last
        column.Add(e, Tell("+e"));
        // The adding of e is still waiting at this point, so the two wishes cancel each other and
        // neither callback is told.
        column.Remove(e, Tell("-e"));
        // Overtakes d, which has waited longer; that is why -a stands before +d in what is told.
        column.Remove(a, Tell("-a"));
        _stage.Run(4);
        Assert.Equal("+a +b +c -a +d ", _told);
        // The first card keeps the padding of 20, and the others follow 110 further down each,
        // with no gap left where a was.
        Assert.Equal("c -20, b -130, d -240", Seen(column, card => card.Position.Y));
    }

    [Fact]
    public void A_row_goes_on_after_a_wish_that_came_twice()
    {
        var row = _stage.Put().Add(new HorizontalListLayoutGroup { InitialElements = [Card("a")] });
        // The row needs a step to take in its first cards before one can be read from Cards.
        _stage.Test.Step();
        var (a, b, c, d) = (row.Cards[0], Card("b"), Card("c"), Card("d"));
        row.Add(b);
        row.Remove(a);
        // Asks for something that is already under way. The second wish still has to tell that it
        // is done, and must not hold up c and d behind it.
        row.Remove(a, Tell("gone"));
        row.Add(c);
        row.Add(c, Tell("there"));
        row.Add(d);
        _stage.Run(4);
        // Three cards lie 210 apart around the middle, and c is there once although it was added
        // twice.
        Assert.Equal(("gone there ", "b -210, c 0, d 210"), (_told, Seen(row, card => card.Position.X)));
    }

    [Fact]
    public void A_card_that_was_on_its_way_into_a_cleared_row_stays_away()
    {
        var row = _stage.Put().Add(new HorizontalListLayoutGroup());
        var a = Card("a");
        var b = Card("b");
        row.Add(a, Tell("+a"));
        row.Clear();
        row.Add(b);
        _stage.Run(1);
        // The card a tells that it has come although the row was cleared meanwhile, but it must
        // not be seen, and b has the middle to itself.
        Assert.Equal(("+a ", "b 0"), (_told, Seen(row, card => card.Position.X)));
        row.Add(a, Tell("too late"));
        _stage.AssertEndsWith(row.Object);
        Assert.Equal("+a ", _told);
    }

    [Fact]
    public void One_tab_is_chosen_and_its_icon_rises_over_its_name()
    {
        var shop = Tab(SelectButtonsID.Shop, 0);
        var runes = Tab(SelectButtonsID.Runes, 1);
        var screen = new SelectionScreen { Panels = [shop, runes], OnStartSelected = shop };
        // Has to listen before the screen is put on the stage, because the first choice is told
        // without a click.
        screen.OnSelectedButtonChanged += chosen => _told += $"{chosen} ";
        _stage.Put(screen);
        _stage.Run(0.1f);
        _stage.Click(runes.Object);
        // A click on the tab that is already chosen must not be told again.
        _stage.Click(runes.Object);
        _stage.Run(1);
        Assert.Equal("Shop Runes ", _told);
        Assert.Equal((0, 1), (shop.Animations.Text.Object.LocalScale.X, runes.Animations.Text.Object.LocalScale.X));
        // Window heights grow downwards. The icon is 60 high around 540, so its lower edge rests
        // at 570, and the chosen one has risen by 30.
        Assert.Equal(570, shop.Animations.Icon.Rectangle.OnWindow.Bottom, 0.1f);
        Assert.Equal(540, runes.Animations.Icon.Rectangle.OnWindow.Bottom, 0.1f);
    }

    private static string Seen(AnimatedLayoutGroup list, Func<Rectangle, float> place)
    {
        // Leaves out cards that are switched off or not at full size, which are those that have
        // gone or are still growing or shrinking.
        var seen = list.Object.Children.Where(card => card.Active && card.LocalScale == Vector3.One);
        // Subtracting Y from X gives one order for both kinds of list: a row grows in X, while a
        // column goes down into negative Y.
        return string.Join(", ", seen.OrderBy(card => card.OwnPosition.X - card.OwnPosition.Y).Select(card => $"{card.Name} {(int)place(card.Rectangle)}"));
    }

    private ListLayoutElement Card(string name) => _stage.Put().Named(name).Add(new ListLayoutElement());

    private Action Tell(string what) => () => _told += $"{what} ";

    private SelectionScreenPanel Tab(SelectButtonsID id, float across)
    {
        var button = new Button();
        var icon = new Image();
        var background = new Image();
        var name = new Text();
        var tab = _stage.Put(button).At(across, 0.5f).Holding(Tree.Box().Full().With(background), Tree.Box().Size(60, 60).With(icon), Tree.Box().With(name));
        return tab.Add(new SelectionScreenPanel { ID = id, Button = button, Animations = new() { Icon = icon, Background = background, Text = name } });
    }
}
