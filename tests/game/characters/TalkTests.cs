/*
 * Checks what figures say and where their words, prices and wishes stand in the picture. Yard
 * builds the small world that the tests run in, apart from the one about OwnWords, which takes a
 * RidingWorld with NoScreens. The picture tests add a camera first, then the objects, let time run
 * so that plates settle, and compare rectangles in the window through Plates.OnWindow. Overlap is
 * judged by the shorter side of the shared rectangle, and visibility by the opacity of a Canvas or
 * Group.
 */
using Content.Art.Effects;
using Content.Art.People;
using Content.Horses;
using Content.Interface;
using Content.Talkers;
using Content.Templates;

public class TalkTests
{
    /// <summary>
    /// One template serves the rival, the neighbour and the guest. It needs no more than an
    /// Animator, because the tests read only states, bones and positions.
    /// </summary>
    private static readonly Template Figure = new("Figure", one => one.Add(new Animator(new PersonSkeleton(), PersonMoves.Layers)));

    [Fact]
    public void The_rival_hits_in_vain_falls_when_it_breaks_and_goes_to_rest()
    {
        using var game = Yard();
        // A health of 10 lets a single blow of 10 break it below, at a moment the test chooses.
        var boulder = new BreakableItem
        {
            UniqueID = "boulder",
            Data = new() { Name = "boulder", Health = 10, DestructionSequenceData = new([new(new Mesh([], []), 0, 100)]) },
            Renderers = [],
            Trigger = new(),
            ShakePivot = new("Pivot"),
        };
        var group = new BreakableGroup { GroupData = new("boulders") };
        var root = new SceneObject("Yard");
        root.Add(group);
        var rock = root.AddChild("Rock");
        rock.Add(boulder);
        rock.Add(boulder.Trigger);
        rock.Add(boulder.ShakePivot);
        Jacob.Build(root, new("Work", 0, -3, 0, 1, 1), new("Rest", 6, -3, 0, 1, 1), group, Figure, new EffectArt()["news"]);
        game.World.Lasting.Add(root);
        // The group is started only after the boulder hangs in the tree and the rival has been
        // built with the group.
        group.Initialize();
        group.Run();
        var jacob = root.Child("Jacob")!;
        var animator = jacob.Get<Animator>();
        var bubble = jacob.Get<SpeechBubbleWUI>();
        List<string> said = [];
        // Ten seconds bring him to the work spot, whose numbers 0 and -3 are x and z. However long
        // he hits, the boulder is still there for the test to break.
        game.Run(10);
        Assert.Equal(("Breaking", new Vector3(0, 0, -3)), (animator.State, jacob.Position));

        boulder.DamageReceive(10, default);
        // 150 looks at 0.1 seconds apart cover 15 seconds. A sentence counts only when nearly
        // opaque and different from the last one noted, so fading does not add it twice.
        for (var i = 0; i < 150; i++)
        {
            game.Run(0.1f);
            if (bubble.Content.Opacity > 0.9f && said.LastOrDefault() != bubble.SpeechText.Value) said.Add(bubble.SpeechText.Value);
        }
        Assert.Equal(["Ow. Planned!", "My blows, your luck!"], said);
        Assert.Equal(6, jacob.Position.X, 0.1f);
        Assert.Equal("Going", animator.State);
    }

    [Fact]
    public void Without_a_boulder_the_rival_waits_at_his_spot()
    {
        using var game = Yard();
        var root = new SceneObject("Yard");
        // With no boulder there is nothing to work at, so he must end at the rest spot, x = 6, and
        // log no error on the way.
        Jacob.Build(root, new("Work", 0, -3, 0, 1, 1), new("Rest", 6, -3, 0, 1, 1), boulder: null, Figure, new EffectArt()["news"]);
        game.World.Lasting.Add(root);
        game.Run(10);
        Assert.Equal(6, root.Child("Jacob")!.Position.X, 0.1f);
        Assert.Equal(0, game.World.Log.Errors);
    }

    [Fact]
    public void The_old_neighbour_talks_to_whoever_comes_near()
    {
        using var game = Yard();
        var root = new SceneObject("Yard");
        Richard.Build(root, new("Bench", 0, 0, 0, 1, 1), Figure);
        var visitor = Visitor.Put(root, default);
        game.World.Lasting.Add(root);
        var bubble = root.Get<SpeechBubbleWUI>();
        // The visitor goes from far to near and away again. One second is enough for the bubble to
        // appear fully or to vanish fully, hence the exact 1 and 0.
        foreach (var (x, isHeard) in ((float, bool)[])[(9, false), (2, true), (9, false)])
        {
            visitor.Position = new(x, 0, 0);
            game.Run(1);
            Assert.Equal(isHeard ? 1 : 0, bubble.Content.Opacity);
        }

        // The sentence of the first meeting is put in beforehand. Twenty more visits then bring
        // the set to 12, so 11 of them are answered with something new and the others with
        // silence. A repeated sentence would make Add return false.
        HashSet<string> heard = [bubble.SpeechText.Value];
        for (var i = 0; i < 20; i++)
        {
            visitor.Position = new(2, 0, 0);
            game.Run(0.5f);
            if (bubble.Content.Opacity > 0) Assert.True(heard.Add(bubble.SpeechText.Value), "He repeats himself.");
            visitor.Position = new(9, 0, 0);
            game.Run(0.5f);
        }
        Assert.Equal(12, heard.Count);

        // After a minute without company he may speak again. The text is not compared, since by
        // now it may be one already heard.
        game.Run(60);
        visitor.Position = new(2, 0, 0);
        game.Run(0.5f);
        Assert.True(bubble.Content.Opacity > 0, "He has nothing more to say to who comes back after a minute.");
    }

    [Fact]
    public void No_sentence_comes_back_before_all_others_were_heard_whoever_says_them()
    {
        using var game = Yard();
        string[] phrases = ["One.", "Two.", "Three.", "Four.", "Five."];
        // Three speakers get the same array. What was said must be remembered across them, not for
        // each bubble alone.
        SpeechBubbleWUI[] buyers = [Put(), Put(), Put()];
        game.Run(1);
        List<string> heard = [];
        // Five phrases and three buyers do not divide evenly, so the four rounds begin with buyers
        // 0, 2, 1 and 0. A memory kept per speaker would therefore repeat itself within a round.
        for (var i = 0; i < 4 * phrases.Length; i++)
        {
            var bubble = buyers[i % buyers.Length];
            bubble.Show();
            heard.Add(bubble.SpeechText.Value);
            game.Run(1);
        }
        // Order within a round is free, so both sides are sorted: a block of five passes only if
        // it holds all five phrases once.
        Assert.All(heard.Chunk(phrases.Length), round => Assert.Equal(phrases.Order(), round.Order()));

        SpeechBubbleWUI Put()
        {
            var buyer = new SceneObject("Buyer");
            game.World.Lasting.Add(buyer);
            return Bubble.Over(buyer, phrases);
        }
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(1.1f, 1)]
    [InlineData(-1.1f, 1)]
    [InlineData(0, 0.1f)] // seconds: nor does it move away from there while one begins to read
    public void Nothing_said_hides_a_price(float aside, float after)
    {
        using var game = Yard();
        // 11 up and 12 back give an angle of about 42 degrees, so the camera looks at the ground
        // near the origin, where the speaker stands.
        var eye = new SceneObject("Eye") { LocalPosition = new(0, 11, -12), LocalRotation = Angles.Turn(42, 0, 0) };
        eye.Add(new Camera());
        game.World.Lasting.Add(eye);
        var speaker = new SceneObject("Speaker");
        game.World.Lasting.Add(speaker);
        var price = Parts.Tag("1000", Theme.Cream).With(new Readable());
        // The price is moved sideways after it was hung up, so the bubble has to find its place by
        // where the price really is.
        Floating.Over(speaker, "Price", 2.6f, isInFront: true).Holding(price).LocalPosition += Vector3.UnitX * aside;
        game.Run(1);
        var bubble = Bubble.Over(speaker, "That much?");
        bubble.Show();
        game.Run(after);
        var (said, toRead) = (Plates.OnWindow(bubble.Content.Object), Plates.OnWindow(price));
        // Without this check the test would pass with an empty rectangle or an invisible bubble,
        // as neither hides anything.
        Assert.True(said.Width > 0 && toRead.Width > 0 && bubble.Object.Get<Canvas>().Opacity == 1);
        var hidden = said.Overlap(toRead);
        // Two plates cover each other only if the shared part has both width and height. The
        // shorter side is therefore zero when they merely touch, and one pixel is forgiven.
        Assert.Equal(0, MathF.Min(hidden.Width, hidden.Height), 1f);
    }

    [Theory, InlineData(0, 1.2f), InlineData(1, 1.6f), InlineData(-0.6f, 0.6f)]
    public void Nothing_that_others_say_hides_the_rider(float aside, float behind)
    {
        using var game = Yard();
        game.World.Lasting.AddChild("Eye", new(0, 11, -12), Angles.Turn(42, 0, 0)).Add(new Camera());
        // The player's camera target is placed in the scene and moved, because that is where this
        // test lets the rider stand.
        var rider = game.World.Lasting.Add(game.Get<IPlayer>().CameraTarget);
        rider.Position = new(aside, 0, behind);
        // The silhouette is given by two points, at 0.8 and 2.3 metres, and the rectangle that
        // must stay uncovered is measured from this component.
        var figure = rider.Add(new Silhouette { Figure = rider, Parts = [new(0, 0.8f, 0), new(0, 2.3f, 0)] });
        var bubble = Bubble.Over(game.World.Lasting.AddChild("Speaker"), "All full here! The guests still wait.");
        bubble.Show();
        game.Run(1);
        var hidden = Plates.OnWindow(bubble.Content.Object).Overlap(Plates.OnWindow(figure));
        // Halving before rounding forgives an overlap of up to one pixel: 1 / 2 rounds to 0, while
        // 1.2 / 2 rounds to 1. The opacity of 1 rules out that the words kept clear by vanishing.
        Assert.Equal((1, 0), (bubble.Object.Get<Canvas>().Opacity, MathF.Round(MathF.Min(hidden.Width, hidden.Height) / 2)));
    }

    [Theory, InlineData(true), InlineData(false)]
    public void What_the_rider_says_and_what_others_say_never_lie_over_each_other(bool isHisLast)
    {
        foreach (var up in (float[])[1, 3.2f, 4]) // metres: further up in the picture no words fit over others
            foreach (var aside in (float[])[-2, -0.5f, 0.3f, 1])
                foreach (var behind in (float[])[-0.8f, 0, 0.8f])
                {
                    // A new world for each of the 36 arrangements keeps the words and placements
                    // of one from reaching the next.
                    using var game = Yard();
                    game.World.Lasting.AddChild("Eye", new(0, 11, -12), Angles.Turn(42, 0, 0)).Add(new Camera());
                    var his = Bubble.OverRider(game.World.Lasting.AddChild("Rider", new(0, 0, up)), seconds: 0);
                    his.ChangeSpeech(["Again? Of course, Mary."]);
                    var others = Bubble.Over(game.World.Lasting.AddChild("Helper", new(aside, 0, up + behind)), "All full here! The guests still wait.");
                    // Both orders are tried, with a second between them, so the later words meet a
                    // bubble that has already settled.
                    foreach (var words in (SpeechBubbleWUI[])(isHisLast ? [others, his] : [his, others]))
                    {
                        words.Show();
                        game.Run(1);
                    }
                    // The rider's words must be readable in either order. If room is short, it is
                    // the others' bubble that may disappear, and then there is no overlap left to
                    // measure.
                    Assert.Equal(1, his.Object.Get<Canvas>().Opacity);
                    if (others.Object.Get<Canvas>().Opacity == 0) continue; // there is no room for both
                    var both = Plates.OnWindow(his.Content.Object).Overlap(Plates.OnWindow(others.Content.Object));
                    Assert.InRange(MathF.Min(both.Width, both.Height), 0, KeepsOffHud.Room + 1); // of their rims
                }
    }

    [Theory, InlineData(0, 1.2f), InlineData(0.8f, 1.6f), InlineData(-0.6f, 2)]
    public void What_the_rider_says_hides_nobody_of_whom_he_speaks(float aside, float behind)
    {
        using var game = new RidingWorld(screens: new NoScreens());
        game.World.Lasting.AddChild("Eye", new(0, 11, -12), Angles.Turn(42, 0, 0)).Add(new Camera());
        var horse = game.World.Lasting.AddChild("Horse", new(aside, 0, behind));
        var figure = horse.Add(HorseTemplates.SilhouetteOf(horse));
        // The horse is handed over together with the words, which tells them whose silhouette to
        // keep clear of. Their bubble is not returned, so it is looked up in the world afterwards.
        game.Player.Object.Add(new OwnWords()).Say("Star will carry me once the stables are open.", horse);
        game.Run(1);
        var said = Plates.OnWindow(game.World.Find<SpeechBubbleWUI>()!.Content.Object);
        var hidden = said.Overlap(Plates.OnWindow(figure));
        Assert.Equal((true, 0), (said.Width > 0, MathF.Round(MathF.Min(hidden.Width, hidden.Height) / 2)));
    }

    [Theory]
    [InlineData(0.2f, 8, false, true)] // the price weighs more
    [InlineData(0.2f, 1, true, false)] // but the rider is at the work
    [InlineData(3, 8, true, true)]
    public void Of_plates_over_each_other_only_the_one_that_matters_is_read(float apart, float fromRider, bool isWorkRead, bool isPriceRead)
    {
        using var game = Yard();
        game.World.Lasting.AddChild("Eye", new(0, 1, -12)).Add(new Camera());
        var work = Plate(PlateWeight.Work, new(fromRider, 0, 0));
        // In the row with 1 the price is put 4 metres back, about 4.2 from the origin, while the
        // work is 1 away. Seen from the camera they still overlap: 1.2 / 16 and 1 / 12 are nearly
        // the same. So distance decides there, not weight.
        var price = Plate(PlateWeight.Price, new(fromRider + apart, 0, fromRider < 2 ? 4 : 0));
        game.Run(1);
        // Both plates are asked, because the third row, three metres apart, must leave both
        // readable: giving way is right only where plates overlap.
        Assert.Equal((isWorkRead, isPriceRead), (!work.GivesWay, !price.GivesWay));

        // Hangs a box of 100 by 100 over a spot, equal in size for both kinds, so that only weight
        // and distance differ.
        ShyPlate Plate(PlateWeight weight, Vector3 spot)
        {
            var place = game.World.Lasting.AddChild($"{weight}", spot);
            var plate = new ShyPlate { Weight = weight, IsHis = true };
            Floating.Over(place, "Plate", 1).Holding(Tree.Box().Size(100, 100).With(plate));
            return plate;
        }
    }

    [Theory, InlineData(0.9f), InlineData(1.2f), InlineData(1.9f)]
    public void A_price_goes_above_or_below_the_face_of_the_ridden_horse(float height)
    {
        using var game = Yard();
        game.World.Lasting.AddChild("Eye", new(0, 1, -12)).Add(new Camera());
        var rider = game.World.Lasting.Add(game.Get<IPlayer>().CurrentMoveController.Transform);
        // The face is 0.9 to the side and 1.5 up, close to the pad at 0.6. The heights tried, 0.9
        // to 1.9, lie on both sides of it.
        Vector3 face = new(0.9f, 1.5f, 0);
        var figure = rider.Add(new Silhouette { Figure = rider, Parts = [default, face], Faces = [face] });
        var price = Parts.Tag("1000", Theme.Cream).With(new KeepsInSight());
        Floating.Over(game.World.Lasting.AddChild("Pad", new(0.6f, 0, 0)), "Price", height, isInFront: true).Holding(price);
        game.Run(1);
        // Only the rectangle of the face counts here. The price may cover other parts of the
        // figure.
        var hidden = Plates.OnWindow(price).Overlap(Plates.OnWindow(figure, face));
        Assert.Equal((1, 0), (price.Parent!.Get<Canvas>().Opacity, MathF.Round(MathF.Min(hidden.Width, hidden.Height) / 2)));
    }

    [Theory, InlineData(0.86f, true), InlineData(0.5f, false)]
    public void Words_about_a_great_moment_come_at_the_other_edge_of_the_picture_rather_than_over_a_face(float faceDown, bool isAbove)
    {
        using var game = Yard();
        var camera = game.World.Lasting.AddChild("Eye", new(0, 1, -12)).Add(new Camera());
        var window = game.World.Input.Size;
        var guest = Figure.Copy(game.World.Container, game.World.Lasting);
        // The figure runs for a moment first, so that the head bone has a pose to be measured
        // from.
        game.Run(0.1f);
        // Shifts the whole guest by the distance between the wanted point, 12 metres before the
        // camera, and the head. The face then lies at the given share of the window's height,
        // counted from the top.
        guest.Position += camera.At(window * new Vector2(0.5f, faceDown), 12) - guest.Get<Animator>().Bone("Head").Position;
        var words = Floating.Over(game.World.Lasting.AddChild("Joy"), "Name", 0, isInFront: true).Holding(Parts.Tag("Star is yours!", Theme.Honey));
        // The caption wants the same 0.86 as the first row's face, so there the words must move to
        // the upper half. With the face at 0.5 they stay in the lower one.
        words.Add(new Caption(0.86f));
        game.Run(1);
        Assert.Equal(isAbove, camera.ToScreen(words.Position).Y < window.Y / 2);
    }

    [Theory, InlineData(0.4f, true), InlineData(1.2f, false)]
    public void A_price_turns_to_glass_before_the_rider_but_not_over_his_hat(float height, bool isGlass)
    {
        using var game = Yard();
        game.World.Lasting.AddChild("Eye", new(0, 1, -12)).Add(new Camera());
        var price = Parts.Tag("1000", Theme.Cream).With(new ShyPlate());
        Floating.Over(game.World.Lasting.AddChild("Pad"), "Price", height, isInFront: true).Holding(price);
        game.Run(1);
        // Glass shows in the Group's opacity, not in the Canvas: the price stays in place and is
        // merely seen through.
        Assert.Equal(isGlass, price.Get<Group>().Opacity < 1);
    }

    [Theory, InlineData(1.2f, true), InlineData(4, false)]
    public void What_hangs_before_his_next_steps_turns_to_glass(float behind, bool isGlass)
    {
        using var game = Yard();
        game.World.Lasting.AddChild("Eye", new(0, 11, -12), Angles.Turn(42, 0, 0)).Add(new Camera());
        // The line runs from x = 1.6 to 6, past the guest at 3. At a depth of 1.2 it lies behind
        // the wish in the picture, at 4 it is clear of it.
        game.World.Lasting.AddChild("Guide").Add(new GroundLine()).Show([new(1.6f, 0, behind), new(6, 0, behind)]);
        var wish = Tree.Box().Size(300, 100).With(new ShyPlate());
        Floating.Over(game.World.Lasting.AddChild("Guest", new(3, 0, 0)), "Wish", 1).Holding(wish);
        game.Run(1);
        Assert.Equal(isGlass, wish.Get<Group>().Opacity < 1);
    }

    [Theory, InlineData(0.02f, true), InlineData(0.12f, false)]
    public void No_digit_of_a_price_is_cut_off_by_the_edge_of_the_window(float share, bool isSeen)
    {
        using var game = Yard();
        game.World.Lasting.AddChild("Eye", new(0, 1, -12)).Add(new Camera());
        var pad = game.World.Lasting.AddChild("Pad");
        var price = Parts.Tag("28,000", Theme.Cream);
        var plate = Floating.Over(pad, "Price", 1).Holding(price);
        // With this set, the plate is not to stand there with a part cut off: the end of the test
        // finds it either fully opaque or not.
        plate.Get<KeepsOffHud>().IsAllOrNothing = true;
        // Pushes the pad left by 5 millimetres a step until the given share of the price's width
        // is past the window's left edge. Time runs with each push, so the plate can react on the
        // way. A price 100 wide stops with 2 pixels outside in the first row and 12 in the second.
        for (game.Run(0.1f); Plates.OnWindow(price) is var box && -box.X < share * box.Width; game.Run(0.02f)) pad.Position -= Vector3.UnitX * 0.005f;
        // A further second lets any fading end before the opacity is read.
        game.Run(1);
        Assert.Equal(isSeen, plate.Get<Canvas>().Opacity == 1);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void What_is_said_and_what_was_earned_stays_beside_the_panel_that_the_camera_brings_near(bool isSaid)
    {
        using var game = Yard();
        var eye = game.World.Lasting.AddChild("Eye", new(1, 11, -12), Angles.Turn(42, 0, 0));
        eye.Add(new Camera());
        var panel = Tree.Box().Size(540, 420).At(0, 0);
        // HudEdges makes the panel known as something that words have to keep off.
        game.World.Lasting.AddChild("Window").With(new Canvas(), new HudEdges(panel)).Holding(panel);
        var rider = game.World.Lasting.AddChild("Speaker");
        SceneObject words;
        // Both branches leave in words the object whose rectangle is measured. Its canvas is
        // searched above it, so the loop below serves speech and sums alike.
        if (isSaid)
        {
            var bubble = Bubble.OverRider(rider, 9);
            bubble.SetText("Guests can wait!");
            bubble.Show();
            words = bubble.Content.Object;
        }
        else
        {
            var sums = IncomeLabels.Over(rider);
            sums.UpdateIncome(CurrencyType.Money, 26631);
            words = sums.Content;
        }
        game.Run(0.3f);
        var canvas = words.FindAbove<Canvas>()!;
        // The camera glides from x = 1 to 3.2 in steps of 0.1, which moves the speaker towards the
        // panel. Checking after every single step catches words that touch the panel for just one
        // frame.
        for (; eye.Position.X < 3.2f; eye.Position += Vector3.UnitX * 0.1f)
        {
            game.Step();
            Assert.Equal((1, 0), (canvas.Opacity, Plates.OnWindow(words).Overlap(panel.Rectangle.OnWindow).Width));
        }
    }

    [Theory]
    [InlineData(1, 0, 60)]
    [InlineData(-1, 0, 60)]
    [InlineData(0, -1, 60)]
    [InlineData(1, 0, 8)] // a slow computer
    [InlineData(-1, 0, 8)]
    public void Nobody_reads_half_a_sentence_nor_one_twice_when_who_speaks_leaves_the_picture(float aside, float ahead, float framesASecond)
    {
        using var game = Yard();
        var eye = game.World.Lasting.AddChild("Eye", new(0, 11, -12), Angles.Turn(42, 0, 0));
        eye.Add(new Camera());
        var card = Tree.Box().Size(540, 300).At(0, 0);
        game.World.Lasting.AddChild("Window").With(new Canvas(), new HudEdges(card)).Holding(card);
        var bubble = Bubble.Over(game.World.Lasting.AddChild("Speaker"), "A horse forgives a lot. Not cold hands.");
        bubble.Show();
        game.Run(1);
        var canvas = bubble.Object.Get<Canvas>();
        Assert.Equal(1, canvas.Opacity);
        var window = new Rect(0, 0, game.World.Input.Size.X, game.World.Input.Size.Y);
        // The camera rides 16 metres off. last takes over the opacity after every turn, also after
        // a continue, so each frame is compared with the one before.
        for (var (way, last) = (0f, 1f); way < 16; last = canvas.Opacity)
        {
            // 8 metres a second give 0.13 metres a frame at 60 frames, but a whole metre at 8. The
            // bubble must begin to leave early enough for the coarse steps too.
            var step = 8 / framesASecond; // at a gallop
            eye.Position += new Vector3(aside, 0, ahead) * step;
            way += step;
            game.Run(1 / framesASecond, framesASecond);
            // The opacity may only fall. A bubble that faded and came back would be read twice.
            Assert.InRange(canvas.Opacity, 0, last);
            if (canvas.Opacity == 0) continue;
            var said = Plates.OnWindow(bubble.Content.Object);
            var seen = said.Overlap(window);
            // The part inside the window must be as large as the whole, so nothing is cut off for
            // as long as the words can be seen at all.
            Assert.Equal(said.Width * said.Height, seen.Width * seen.Height, 1f);
            Assert.Equal(0, said.Overlap(card.Rectangle.OnWindow).Width);
        }
        Assert.Equal(0, canvas.Opacity);
    }

    /// <summary>
    /// Every call makes a new world with its own container, which the caller disposes. IPlayer is
    /// bound to a standing rider, and Sayings is bound for what bubbles say.
    /// </summary>
    private static EconomyWorld Yard() => new(bind: container =>
    {
        container.BindExisting<IResourceDropperService>(new NoDrops());
        container.BindExisting(Standing.At<IPlayer>(new("Rider")));
        container.Bind<Sayings>();
    });

    /// <summary>
    /// Takes segments and forgets them, so no chain of screens runs and the debug list stays empty.
    /// </summary>
    private sealed class NoScreens : IUIChainService
    {
        public bool IsRunningInBackground => true;
        public void Initialize() { }
        public void Reset() { }
        public void AddSegment(ChainSegment segment) { }
        public void RemoveSegment(ChainSegment segment) { }
        public List<UIChainDebugEntry> GetDebugSnapshot() => [];
    }

    /// <summary>
    /// Swallows both kinds of drops, so nothing falls into the scene when something breaks.
    /// </summary>
    private sealed class NoDrops : IResourceDropperService
    {
        public void DropResource(Template resourceParticlePrefab, StageResource resource, SceneObject placePoint, float delay = 0) { }
        public void DropResource(
            CurrencyData currencyData,
            Template resourceParticlePrefab,
            PlaceValueNumberInt income,
            int partsCount,
            SceneObject placePoint,
            float delay = 0)
        { }
    }
}
