/// <summary>Draws on a card that answers at once and shows nothing.</summary>
public sealed class DrawingTests
{
    /// <summary>
    /// Both have the same three corners but are two Mesh objects, so the renderer has to treat them
    /// as different meshes.
    /// </summary>
    private static readonly Mesh Box = Triangle("box"), Ball = Triangle("ball");

    /// <summary>
    /// The corners lie at 1 along the three axes and are raised by low, which moves the shape
    /// inside the mesh while the object stays where it is. With low = 1.2 they are (1, 1.2, 0), (0,
    /// 2.2, 0) and (0, 1.2, 1), so the lowest point is at 1.2.
    /// </summary>
    private static Mesh Triangle(string name, float low = 0)
    {
        Vertex At(Vector3 place) => new() { Position = place + Vector3.UnitY * low };
        return new([At(Vector3.UnitX), At(Vector3.UnitY), At(Vector3.UnitZ)], [0, 1, 2], name);
    }

    /// <summary>
    /// The camera stands at (0, 10, -10) and looks down at 45 degrees, so the middle of its picture
    /// is the origin. The camera is put before the renderer is shown the world, and from then on
    /// stepping the world is what draws.
    /// </summary>
    private static Renderer Watch(TestWorld test)
    {
        test.Put(new Camera()).Place(new(0, 10, -10), Angles.Look(new(0, -1, 1)));
        var renderer = new Renderer(new(SilentGl.Open()));
        renderer.Show(test.World);
        return renderer;
    }

    [Fact]
    public void Many_of_one_mesh_take_one_call_a_pass_as_do_many_different_ones_and_what_is_out_of_sight_none()
    {
        using var test = new TestWorld();
        var renderer = Watch(test);
        test.Step();
        // An empty world may take calls of its own, so they are counted first and the later
        // numbers are compared with this one.
        var nothing = renderer.DrawCalls;
        // The boxes fill a grid from -5 to 4 on x and z, around the point the camera looks at. The
        // ball that follows at z = -300 is behind the camera, which stands at z = -10 and looks
        // towards greater z, and so must cost nothing.
        for (var i = 0; i < 100; i++) test.Put(new View(Box)).Position = new(i % 10 - 5, 0, i / 10 - 5);
        test.Put(new View(Ball)).Position = new(0, 0, -300);
        test.Step();
        Assert.Equal(nothing + 2, renderer.DrawCalls); // its shadow and itself

        var ball = test.Put(new View(Ball) { Outline = Color.White });
        test.Step();
        // Two of the six belong to the boxes, so the ball with its outline adds four.
        Assert.Equal(nothing + 6, renderer.DrawCalls);
        // Each view gets a new Mesh made from the ball's arrays, which gives 300 different meshes
        // of the same shape. ToList is needed because Select is lazy: without it nothing would be
        // put into the world before the next step.
        var different = Enumerable.Range(0, 300).Select(_ => test.Put(new View(new(Ball.Vertices, Ball.Indices)))).ToList();
        test.Step();
        Assert.Equal(nothing + 6, renderer.DrawCalls); // they go with the ball
        // With these and the ball inactive, the boxes alone are left and the number falls back to
        // two above the empty world. That also shows that DrawCalls counts one picture and does
        // not add up over several.
        different.ForEach(static one => one.Active = false);
        ball.Active = false;
        test.Step();
        Assert.Equal(nothing + 2, renderer.DrawCalls);
    }

    [Fact]
    public void Of_a_long_fence_only_the_posts_in_sight_are_worked_on()
    {
        const int Posts = 1000; // two triangles each, a metre apart
        int[] post = [0, 1, 2, 2, 1, 3];
        // Corners 0 and 1 of a post are at its left, 2 and 3 a tenth further right, and odd ones
        // are at the top. Corner 6, for example, is the third of post 1: x = 1 + 2 / 2 * 0.1 = 1.1
        // and y = 0.
        var corners = Enumerable.Range(0, 4 * Posts).Select(static i => new Vertex { Position = new(i / 4 + i % 4 / 2 * 0.1f, i % 2, 0) });
        // Six indices make a post, and they refer to its own four corners: index 7 is 4 * 1 +
        // post[1] = 5. The highest is 4 * 999 + 3 = 3999, which fits into a ushort.
        var fence = new Mesh([.. corners], [.. Enumerable.Range(0, 6 * Posts).Select(i => (ushort)(4 * (i / 6) + post[i % 6]))]);
        // The box of sight reaches from x = 400 to 500 and is wide enough in height and depth to
        // hold the whole post, so x alone decides what is seen.
        var view = new Frustum(Matrix4x4.CreateOrthographicOffCenterLeftHanded(400, 500, -5, 5, -5, 5));
        List<(int From, int To)> seen = [];
        new Patches(fence, fence.Indices).Find(seen, view, new(Matrix4x4.Identity, Vector3.One));
        // Neighbouring patches in sight must come back joined as one range, since each range given
        // back would have to be drawn by itself.
        var (from, to) = Assert.Single(seen);
        // From and To count indices, so dividing by 6 gives the post. Posts 400 to 500 have to be
        // inside the range, and up to 70 more at either end are allowed, because a patch is taken
        // whole when a part of it is in sight.
        Assert.InRange(from / 6, 330, 400);
        Assert.InRange(to / 6, 500, 570);
    }

    [Fact]
    public void Grass_is_looked_for_in_small_patches_that_leave_no_plant_out()
    {
        // The fixed seed gives the same plants in each run, so a failure can be repeated.
        var chance = new Random(1);
        // A plant lies anywhere from 0 to 100 on x and within the strip of its row, which is 4
        // deep: row 3 covers z from 12 to 16.
        Vector4 PlantIn(int row) => new(100 * chance.NextSingle(), 0, 4 * (row + chance.NextSingle()), 0);
        // The plants are ordered by x within a row, and the rows follow each other, so neighbours
        // in the array are mostly neighbours on the ground. The query is lazy and draws new random
        // numbers whenever it is run, which is why it is run once, into the array below.
        var rows = Enumerable.Range(0, 8).Select(row => Enumerable.Range(0, 500).Select(_ => PlantIn(row)).OrderBy(static plant => plant.X));
        Vector4[] plants = [.. rows.SelectMany(static row => row)];
        // This is where the next patch has to begin. As each patch must start where the last one
        // ended, and the last must end at the length of the array, no plant can be left out or be
        // in two patches.
        var next = 0;
        foreach (var (from, to, middle, half) in new Growth(Box, plants).Patches)
        {
            Assert.Equal(next, from);
            // Half sizes are multiplied here, so 6 stands for a patch of 4 * 6 = 24 square metres.
            Assert.InRange(half.X * half.Z, 0, 6); // or a strip of the picture would draw much that only the next one shows
            // The comparison is strict, so a plant may not lie right on the border of its patch.
            // Height is left out, as the plants are all at y = 0.
            foreach (var plant in plants[from..to]) Assert.True(Vector3.Abs(plant.AsVector3() - middle) is var away && away.X < half.X && away.Z < half.Z);
            next = to;
        }
        Assert.Equal(plants.Length, next);
    }

    [Fact]
    public void What_lights_up_goes_out_again()
    {
        using var test = new TestWorld();
        var view = new View(Box);
        var highlight = new Highlight();
        test.Put(view, highlight);
        highlight.Flash();
        test.Step();
        Assert.NotEqual(Color.Clear, view.Flash);
        // A flash ends by itself within this second, and the highlight then switches itself off,
        // so that it costs nothing while there is nothing to show.
        test.Run(1);
        Assert.Equal((Color.Clear, false), (view.Flash, highlight.Enabled));
        // Unlike a flash, this state has no end of its own: after half a second the colour and the
        // full outline are still there, until the property is set back.
        highlight.IsHighlighted = true;
        highlight.Load(new());
        test.Run(0.5f);
        Assert.NotEqual(Color.Clear, view.Flash);
        Assert.Equal(1, view.Outline.A);
        highlight.IsHighlighted = false;
        test.Run(0.3f); // the line shrinks for a moment
        Assert.Equal((Color.Clear, 0, false), (view.Flash, view.Outline.A, highlight.Enabled));
    }

    /// <summary>
    /// The world holds one of each kind of thing that could allocate while it is drawn: opaque and
    /// half transparent views, particles, a line and a mark on the ground, and something that
    /// moves.
    /// </summary>
    [Fact]
    public void A_steady_picture_allocates_nothing()
    {
        using var test = new TestWorld();
        // The renderer is not kept here, because Show has already tied it to the world and
        // stepping is enough to draw.
        Watch(test);
        for (var i = 0; i < 50; i++) test.Put(new View(i % 2 == 0 ? Box : Ball) { Opacity = i == 0 ? 0.5f : 1 });
        // At 50 a second the emitter comes to its limit of 20 after 0.4 seconds if none has died
        // by then, so the measured steps are not about a growing number of particles.
        var mover = test.Put(new View(Box), new ParticleEmitter(new() { Rate = 50, Loops = true, Most = 20 }));
        test.Put(new GroundLine()).Get<GroundLine>().Show([default, Vector3.UnitX, Vector3.One]);
        test.Put(new GroundMark());
        // This first round lets lists grow and code be compiled, so that the second, which is
        // measured, shows the steady state alone.
        Steps();
        Assert.Equal(0, Garbage.Of(Steps));

        void Steps()
        {
            // 200 steps are a little over three seconds. The mover goes from 0 to 1.99 and starts
            // again at 0 in the next round, so its place has to be worked out anew in nearly every
            // picture.
            for (var i = 0; i < 200; i++)
            {
                mover.Position = new(i * 0.01f, 0, 0);
                test.World.Step(1 / 60f);
            }
        }
    }

    /// <summary>
    /// A view looks for a value among its own first and then in its material. The other view shares
    /// the material and must not see what was set on the first one.
    /// </summary>
    [Fact]
    public void A_value_set_on_one_view_leaves_the_shared_material_alone()
    {
        using var test = new TestWorld();
        var coat = new Material();
        var (one, other) = (new View(Box, coat), new View(Box, coat));
        one.Set("_Noise1Power", new Vector4(3));
        // This is set on the material after the views were made, and is still found through a view
        // below, so views do not keep the values that the material had at the beginning.
        coat.Set("_Coat2Alpha", 0.5f);
        Assert.Equal((3f, 0f), (one.Get("_Noise1Power").X, other.Get("_Noise1Power").X));
        // Reset drops the view's own values, so the same question is now answered by the material:
        // 0 instead of 3 for the first name, and 0.5 for the second.
        one.Reset();
        Assert.Equal((0f, 0.5f), (one.Get("_Noise1Power").X, one.Get("_Coat2Alpha").X));
        // An unknown name throws instead of giving zero, so a misspelt one is noticed at once.
        Assert.Throws<ArgumentException>(() => coat["_Coat3"]);
    }

    [Fact]
    public void Parts_that_are_combined_stay_where_they_were()
    {
        using var test = new TestWorld();
        var wood = new Material();
        // Combining is left to the test, because the corners have to be read once while the parts
        // are still separate.
        var combine = new RuntimeMeshCombine { IsCombineOnStart = false };
        var house = test.Put(combine);
        // The house is moved and turned so that places within it differ from places in the world.
        // A combined mesh that took one for the other would show up in the comparison.
        house.Place(new(5, 1, 0), Angles.Turn(0, 90, 0));
        // Two parts have no material and three have the wooden one, and each material mixes in
        // places that lie between those of the other. The parts therefore have to be gathered by
        // material, not in the order in which they come.
        foreach (var (x, material) in (ReadOnlySpan<(int, Material?)>)[(0, null), (2, wood), (4, null), (6, wood), (8, wood)])
            house.AddChild("part").Add(new View(x < 5 ? Box : Ball, material)).Object.LocalPosition = new(x, 0, x);
        test.Step();
        var before = Corners();
        combine.CombineMeshes();
        // One view is left for each material, and the single parts no longer work. The second call
        // below must find nothing more to combine, and neither double the result nor lose it.
        Assert.Equal(2, Seen().Count());
        Assert.All(before.Zip(Corners()), pair => Assert.Equal(0, Vector3.Distance(pair.First, pair.Second), 0.001f));
        combine.CombineMeshes();
        Assert.Equal(2, Seen().Count());

        // The query runs anew at each call, so it counts the five parts before combining and the
        // two results afterwards.
        IEnumerable<View> Seen() => house.All<View>().Where(view => view.IsWorking);

        // Gives the corners of the working views in world space, 5 * 3 = 15 before combining.
        // Combining may change their order, so they are sorted by place. Rounding to two digits
        // for the sorting keeps tiny errors of the calculation from exchanging two corners, while
        // the comparison itself uses the exact values.
        Vector3[] Corners() =>
        [
            .. Seen().SelectMany(view => view.Mesh!.Indices.Select(index => view.Object.ToWorld(view.Mesh.Vertices[index].Position)))
                .OrderBy(corner => MathF.Round(corner.X, 2)).ThenBy(corner => MathF.Round(corner.Y, 2)).ThenBy(corner => MathF.Round(corner.Z, 2)),
        ];
    }

    [Fact]
    public void Copies_of_pictures_keep_their_middle_and_are_never_squeezed()
    {
        var picture = new Picture(6, 2);
        for (var i = 0; i < 12; i++) picture.Pixels[i * 4] = (byte)i; // 0 to 5 above 6 to 11
        // The red bytes number the pixels, which makes the result readable. A square out of 6 by 2
        // uses the full height and the two middle columns: 2 and 3 above 8 and 9.
        Assert.Equal([2, 3, 8, 9], Numbers(picture.MyResize(2, 2)));
        // The same middle square is enlarged here, so each of its pixels appears twice across and
        // twice down.
        Assert.Equal([2, 2, 3, 3, 2, 2, 3, 3, 8, 8, 9, 9, 8, 8, 9, 9], Numbers(picture.MyResize(4, 4)));
        // 3 by 1 has the same proportions as 6 by 2, so nothing is cut off and each result stands
        // for a block of two by two. The remainder by 6 gives the column, so the test does not
        // care from which of the two rows it was taken.
        Assert.Equal([1, 3, 5], Numbers(new Picture(6, 2, picture.Pixels).MyResize(3, 1)).Select(number => number % 6));
        // The rectangle starts at column 4 of row 1 and is two wide and one high, which gives
        // pixels 6 + 4 = 10 and 11.
        Assert.Equal([10, 11], Numbers(Sprite.Of("corner", picture, new(4, 1, 2, 1)).CreateReadableTexture()));
        Assert.Contains(Numbers(new Sprite("sky", static painter => painter.Wash(0xFF0000, 0xFF0000), 4, 4).CreateReadableTexture()), red => red == 255);

        // A pixel has four bytes, and the first is the red one that carries the number.
        static byte[] Numbers(Picture picture) => [.. picture.Pixels.Where((_, i) => i % 4 == 0)];
    }

    [Fact]
    public void Particles_are_emitted_by_count_stepped_by_hand_and_read_one_by_one()
    {
        using var test = new TestWorld();
        // Without cone or pull the particles go straight up at 2 a second, so their place can be
        // worked out exactly.
        var emitter = new ParticleEmitter(new() { PlaysAtOnce = false, Lifetime = new(1), Speed = new(2), Cone = 0, Pull = default, Most = 30 });
        test.Put(emitter).Position = new(5, 0, 0);
        emitter.Emit(40);
        // Ten of the forty are dropped, because Most limits the number alive and not the number
        // asked for at once.
        Assert.Equal(30, emitter.Count);
        emitter.Simulate(0.5f);
        test.Run(3); // stands still between steps by hand
        // Half of the lifetime of one second is used up by the step by hand, and the three seconds
        // of the world have taken nothing more. In that half second a particle rose 2 * 0.5 = 1
        // from the place of its emitter, which gives (5, 1, 0) in the world.
        Assert.Equal((30, 0.5f), (emitter.Count, emitter.Particles[7].Remaining));
        Assert.Equal(new Vector3(5, 1, 0), emitter.Particles[7].Position);
        // From here on the particles age with the world. They have 0.5 left, so 0.6 is enough to
        // end them.
        emitter.Play();
        test.Run(0.6f);
        Assert.Equal(0, emitter.Count);
    }

    [Fact]
    public void The_sun_sees_whatever_is_in_the_picture_and_little_else()
    {
        const float Reach = 17;
        const int Texels = 1000;
        using var test = new TestWorld();
        var (eye, middle, sun) = (new Vector3(0, 9, -10), Vector3.UnitY, new Light().Sun);
        var camera = new Camera();
        test.Put(camera).Place(eye, Angles.Look(middle - eye));
        // The inverse leads from places in the picture back into the world, which lets the view of
        // the sun be fitted to what the camera sees.
        Matrix4x4.Invert(camera.Matrix, out var rays);
        // The first view covers everything around the middle as far as the reach. The second is
        // also told the eye and its rays, and may leave out what is not in the picture.
        var (round, seen) = (FrameBlock.SunView(sun, middle, Reach, Texels), FrameBlock.SunView(sun, middle, Reach, Texels, eye, rays));
        for (var i = 0; i < 1000; i++)
        {
            // The digits of i choose the spot: ones for x, tens for z, hundreds for the height.
            // 237 gives x = 7 * 4 - 18 = 10, y = 2 * 0.8 = 1.6 and z = 3 * 4 - 14 = -2.
            var spot = new Vector3(i % 10 * 4 - 18, i / 100 * 0.8f, i / 10 % 10 * 4 - 14);
            // A spot counts when it is in the picture, before the eye and within the round view,
            // since the narrower view need not reach further than the round one.
            if (camera.ToView(spot) is { X: > 0 and < 1, Y: > 0 and < 1, Z: > 0 } && IsIn(round, spot)) Assert.True(IsIn(seen, spot), $"{spot}");
        }
        // M11 is the scale across the map. A greater one means that the same number of texels is
        // spent on less ground, so the shadows get finer.
        Assert.True(seen.M11 > 1.2f * round.M11, "Its map is spread over far more than one sees");

        // The map covers -1 to 1 both ways. Depth is not compared, as the test is about what lies
        // beside the map.
        static bool IsIn(in Matrix4x4 view, Vector3 spot) => Vector3.Transform(spot, view) is var at && MathF.Max(MathF.Abs(at.X), MathF.Abs(at.Y)) < 1;
    }

    [Fact]
    public void A_camera_tells_where_a_point_is_seen_and_what_lies_under_a_pixel()
    {
        using var test = new TestWorld();
        // Pixels depend on the size of the window, so it is set before a point is turned into one.
        test.World.Input.Size = new(800, 600);
        var camera = new Camera();
        test.Put(camera).Place(new(3, 10, -10), Angles.Look(new(0, -1, 1)));
        var spot = new Vector3(4, 0, 1);
        var pixel = camera.ToScreen(spot);
        var (from, along) = camera.Ray(new(pixel.X, pixel.Y));
        // A ray is followed until it is at height 0, where the spot lies. One that starts at
        // height 10 and falls by 0.5 for each unit gets there after -10 / -0.5 = 20 units. The way
        // to the pixel and back must end where it began.
        Assert.Equal(0, Vector3.Distance(spot, from + along * (-from.Y / along.Y)), 0.01f);
        // The camera stands at z = -10 and looks towards greater z, so a point at z = -20 is
        // behind it, which a negative depth tells.
        Assert.True(camera.ToView(new(3, 10, -20)).Z < 0);
    }

    /// <summary>
    /// A wall two metres wide fades when it is right before him but not when it stands three metres
    /// aside. One of 16 centimetres stays although it is right before him, as it is too narrow to
    /// hide him.
    /// </summary>
    [Theory, InlineData(0, 1, true), InlineData(3, 1, false), InlineData(0, 0.08f, false)]
    public void What_hides_the_followed_one_lets_him_shine_through(float aside, float halfWidth, bool fades)
    {
        using var test = new TestWorld();
        var eye = test.Put(new Camera(), new CameraBrain(), new SeeThrough());
        var rider = test.Put();
        test.Put(new VirtualCamera { Follow = rider });
        var wall = Wall(halfWidth);
        // The camera is on the side of lesser z, so a negative z puts the wall between it and the
        // rider at the origin.
        test.Put(wall).Position = new(aside, 0, -1.5f);
        test.Run(1);
        Assert.Equal(fades, wall.Opacity < 0.5f);
        // Nine metres on, he is clear of the wall, which must come back fully and not just nearly.
        rider.Position = new(9, 0, 0);
        test.Run(3);
        Assert.Equal(1, wall.Opacity);
    }

    [Fact]
    public void What_he_works_at_stays_whole_even_before_him_and_what_hides_it_goes()
    {
        using var test = new TestWorld();
        var eyes = new SeeThrough();
        test.Put(new Camera(), new CameraBrain(), eyes);
        test.Put(new VirtualCamera { Follow = test.Put() });
        View tree = Wall(0.5f), cypress = Wall(0.5f);
        test.Put(tree).Position = new(0, 0, -1.5f);
        test.Put(cypress).Position = new(2, 0, -1.5f);
        var rock = test.Put();
        rock.Position = new(2, 0, 0);
        test.Run(1);
        // The tree hides the followed one and goes. The cypress hides just the rock, which does
        // not count until it is taken in hand.
        Assert.Equal((0, 1), (tree.Opacity, cypress.Opacity));
        // What is in hand must be seen, so the tree comes back even though it still stands before
        // the followed one.
        eyes.TakeInHand(tree.Object);
        test.Run(1);
        Assert.Equal(1, tree.Opacity);
        // Now the rock counts as something to be seen, so the cypress goes. The tree loses its
        // exception at the same time and goes again.
        eyes.TakeInHand(rock);
        eyes.LeaveAlone(tree.Object);
        test.Run(1);
        Assert.Equal((0, 0), (tree.Opacity, cypress.Opacity));
    }

    /// <summary>
    /// A house that makes room stays, but for as much of it as lies between the eye and the price that he comes to, the mark on which he stands, who is
    /// served there, and what he works at, however far apart these are. What is seen anyway needs no room, and neither does a guest of whom he is clear.
    /// </summary>
    [Fact]
    public void Room_is_made_for_all_that_he_is_to_see_there()
    {
        using var test = new TestWorld();
        var eyes = new SeeThrough();
        test.Put(new Camera(), new CameraBrain(), eyes);
        var rider = test.Put();
        test.Put(new VirtualCamera { Follow = rider });
        // The wall reaches four metres to each side and stands behind the rider, so it hides not
        // him but the things beyond it.
        var wall = Wall(4);
        test.Put(wall).Position = new(0, 0, 1.5f);
        Vector3 mark = new(0.5f, 0, 2), guest = new(-3.5f, 1, 3), price = new(0, 0.5f, 4.5f), rock = new(2.5f, 0, 2.5f);
        test.Put(new InSight { HalfWidth = 0.3f, Within = 3 }).Position = mark;
        test.Put(new InSight { HalfWidth = 0.3f, Within = 2.6f, From = [mark] }).Position = guest;
        test.Put(new InSight { HalfWidth = 0.3f, Within = 6 }).Position = price;
        // This one is within reach but too far aside to be behind the wall, so no room may be made
        // for it.
        test.Put(new InSight { HalfWidth = 0.3f, Within = 20 }).Position = new(9, 0.5f, 3);
        var work = test.Put();
        work.Position = rock;
        eyes.TakeInHand(work);
        test.Run(2);
        Assert.Equal(0, wall.Opacity);
        // The ends are compared by x alone and in rising order, -3.5, 0, 0.5 and 2.5, since the
        // order in which the ways are kept does not matter.
        Assert.Equal([guest.X, price.X, mark.X, rock.X], Ends().Select(static end => end.X).Order());
        eyes.LeaveAlone(work);
        // He is now 3.5 from the mark, which counts within 3 only, while the price is about 3.9
        // away and counts within 6. With the rock left alone, the price is the one that remains.
        rider.Position = new(-3, 0, 2); // beside the guest, and off the mark
        test.Run(2);
        Assert.Equal([price], Ends());

        // Room holds a way for each thing that needs it, and the place is where that way ends. The
        // query reads the world anew at each call.
        IEnumerable<Vector3> Ends() => Enumerable.Range(0, test.World.Views.Room.Count).Select(way => test.World.Views.Room[way]);
    }

    /// <summary>
    /// The opacity goes to 0 in both cases. IsVeil tells the difference: an ordinary board is still
    /// drawn around the room that is made, whereas one that goes whole leaves nothing behind.
    /// </summary>
    [Theory, InlineData(false, true), InlineData(true, false)]
    public void A_sign_is_seen_whole_or_not_at_all(bool isSign, bool staysAroundRoom)
    {
        using var test = new TestWorld();
        test.Put(new Camera(), new CameraBrain(), new SeeThrough());
        test.Put(new VirtualCamera { Follow = test.Put() });
        var board = Wall(2);
        board.GoesWhole = isSign;
        test.Put(board).Position = new(0, 0, -1.5f);
        test.Run(1);
        Assert.Equal((0, staysAroundRoom), (board.Opacity, board.IsVeil));
    }

    /// <summary>A tree before the way, near the eye, would leave a shred of leaves at each side of that.</summary>
    [Theory, InlineData(1, -5, false), InlineData(1, -2, true), InlineData(3, -5, true)]
    public void What_is_narrow_makes_room_as_a_whole_near_the_eye(float halfWidth, float ahead, bool staysAroundRoom)
    {
        using var test = new TestWorld();
        test.Put(new Camera(), new CameraBrain(), new SeeThrough());
        // The eye is ten metres back and five up, so a tree at -5 is half way to it and one at -2
        // is close to the followed one. Just the narrow tree at -5 goes as a whole; the wider one
        // at the same place stays around the room.
        test.Put(new VirtualCamera { Follow = test.Put(), FollowOffset = new(0, 5, -10) });
        var tree = Wall(halfWidth);
        test.Put(tree).Position = new(0, 0, ahead);
        test.Run(1);
        Assert.Equal((0, staysAroundRoom), (tree.Opacity, tree.IsVeil));
    }

    [Fact]
    public void A_roof_does_not_flicker_while_the_followed_one_moves_along_its_edge()
    {
        using var test = new TestWorld();
        test.Put(new Camera(), new CameraBrain(), new SeeThrough());
        var rider = test.Put();
        test.Put(new VirtualCamera { Follow = rider });
        var roof = Wall(1);
        test.Put(roof).Position = new(0, 0, -1.5f);
        test.Run(1);
        // The roof ends at x = 1, and he goes to 1.6 and back to 0.8 in turn, 1.8 seconds at each.
        // Being just past the edge must not bring the roof back, or it would come and go with each
        // of his turns.
        for (var turn = 0; turn < 4; turn++)
        {
            rider.Position = new(turn % 2 == 0 ? 1.6f : 0.8f, 0, 0);
            test.Run(1.8f);
            Assert.Equal(0, roof.Opacity);
        }
    }

    /// <summary>
    /// The stand has a board at a height of 1.2. A cup at that height lies on it and fades, and one
    /// at 0.1 is below it and stays. In the last case the object is on the ground but its mesh
    /// starts at 1.2, so what counts is where the mesh is and not where the object is.
    /// </summary>
    [Theory]
    [InlineData(1.2f, 0, true)]
    [InlineData(0.1f, 0, false)]
    [InlineData(0, 1.2f, true)] // like a fire that was made for its hearth
    public void What_lies_on_something_fades_with_it(float height, float low, bool fades)
    {
        using var test = new TestWorld();
        test.Put(new Camera(), new CameraBrain(), new SeeThrough());
        test.Put(new VirtualCamera { Follow = test.Put() });
        var stand = Wall(1, shelf: 1.2f);
        test.Put(stand).Position = new(0, 0, -1.5f);
        var cup = new View(Triangle("cup", low)) { ShadesGround = low > 0 };
        // The board reaches from z = -1.5 to -2.1, so the place of the cup is over it, close to
        // its front edge.
        test.Put(cup).Position = new(0.3f, height, -2.05f);
        test.Run(1);
        Assert.Equal((true, fades), (stand.Opacity < 0.5f, cup.Opacity < 0.5f));
    }

    [Fact]
    public void What_is_built_before_the_followed_one_is_seen_whole_before_it_fades()
    {
        using var test = new TestWorld();
        test.Put(new Camera(), new CameraBrain(), new SeeThrough());
        test.Put(new VirtualCamera { Follow = test.Put() });
        // The world has to run before the wall comes. What is there from the beginning fades
        // within a second in other tests here, and what comes later is taken for newly built.
        test.Run(1);
        var wall = Wall(1);
        test.Put(wall).Position = new(0, 0, -1.5f);
        // After two seconds the wall is still shown whole, and after six it has given way,
        // although nobody has moved.
        test.Run(2);
        Assert.Equal(1, wall.Opacity);
        test.Run(4);
        Assert.True(wall.Opacity < 0.5f);
    }

    [Fact]
    public void What_is_built_stays_whole_before_what_lies_behind_it_until_the_followed_one_goes_on()
    {
        using var test = new TestWorld();
        test.Put(new Camera(), new CameraBrain(), new SeeThrough());
        var rider = test.Put();
        test.Put(new VirtualCamera { Follow = rider });
        // The thing to be seen is beyond the stall, while the rider is on the near side of it and
        // is not hidden.
        test.Put(new InSight { HalfWidth = 0.3f, HalfHeight = 0.3f, Within = 6 }).Position = new(0, 0.5f, 3);
        test.Run(1);
        var stall = Wall(1);
        test.Put(stall).Position = new(0, 0, 1.5f);
        // Six seconds would be enough for a wall that hides the rider himself. One that merely
        // hides something behind it has no such limit and waits until he moves.
        test.Run(6);
        Assert.Equal(1, stall.Opacity);
        // He is now 5.5 from the thing on the ground, still within its 6, so it goes on counting
        // and the stall has to make room.
        rider.Position = new(0, 0, -2.5f);
        test.Run(1);
        Assert.True(stall.Opacity < 0.5f);
    }

    [Fact]
    public void What_one_has_just_been_shown_is_whole_at_once_and_stays_so_until_one_goes_on()
    {
        using var test = new TestWorld();
        var sight = new SeeThrough();
        test.Put(new Camera(), new CameraBrain(), sight);
        var rider = test.Put();
        rider.Add(new Silhouette { Figure = rider, Parts = [new(0, 0.8f, 0), new(0, 1.4f, 0)], IsUpright = true });
        test.Put(new VirtualCamera { Follow = rider });
        var statue = Wall(5);
        test.Put(statue).Position = new(0, 0, -1.5f);
        test.Run(1);
        Assert.True(statue.Opacity < 0.5f);
        sight.Show([statue.Object]);
        // No step lies between the call and this check, so Show has to set the opacity itself and
        // not leave it to the next picture.
        Assert.Equal(1, statue.Opacity);
        test.Run(6);
        Assert.Equal(1, statue.Opacity);
        // The statue reaches five metres to each side and still hides him here. That he has moved
        // is what ends the time in which it is kept whole.
        rider.Position = new(3, 0, 0);
        test.Run(1);
        Assert.True(statue.Opacity < 0.5f);
    }

    /// <summary>
    /// Both the statue and what is sought stand at the same distance aside. At 4 the statue covers
    /// x from 2 to 6 and so hides what is sought but not the player at 0, and it stays.
    /// </summary>
    [Theory, InlineData(0, true), InlineData(4, false)]
    public void What_a_feast_is_about_turns_to_glass_for_the_player_alone(float aside, bool fades)
    {
        using var test = new TestWorld();
        test.Put(new Camera(), new CameraBrain(), new SeeThrough());
        test.Put(new VirtualCamera { Follow = test.Put() });
        test.Put(new InSight { HalfWidth = 0.3f, IsSought = true }).Position = new(aside, 0, 0);
        var statue = Wall(2);
        test.Put(statue, new Centrepiece()).Position = new(aside, 0, -1.5f);
        test.Run(1);
        Assert.Equal(fades, statue.Opacity < 0.5f);
        // The centrepiece turns to glass and does not vanish: it is left between 0.2 and 0.5,
        // where other things go down to 0.
        Assert.True(statue.Opacity > 0.2f);
    }

    [Fact]
    public void What_is_built_before_somebody_who_goes_on_fades_at_once()
    {
        using var test = new TestWorld();
        test.Put(new Camera(), new CameraBrain(), new SeeThrough());
        var rider = test.Put();
        test.Put(new VirtualCamera { Follow = rider });
        test.Run(1);
        var hall = Wall(5);
        test.Put(hall).Position = new(0, 0, -1.5f);
        test.Run(1);
        // The hall is five metres wide to each side, so he is still behind it after three. Moving
        // on ends the wait for what is newly built, and it fades within the next second.
        rider.Position = new(3, 0, 0);
        test.Run(1);
        Assert.True(hall.Opacity < 0.5f);
    }

    /// <summary>
    /// The camera follows a point four metres ahead of the horse. Walls before the two parts of the
    /// silhouette, at 0 and 0.8, fade, and one before the followed point does not, because with a
    /// silhouette its parts are what has to be seen.
    /// </summary>
    [Theory, InlineData(0, true), InlineData(0.8f, true), InlineData(4, false)]
    public void A_horse_and_its_rider_are_seen_while_the_camera_looks_ahead_of_them(float along, bool fades)
    {
        using var test = new TestWorld();
        test.Put(new Camera(), new CameraBrain(), new SeeThrough());
        var horse = test.Put();
        horse.Add(new Silhouette { Figure = horse, Parts = [new(0, 1.8f, 0), new(0.8f, 1, 0)] });
        test.Put(new VirtualCamera { Follow = horse.AddChild("Ahead", new(4, 0, 0)) });
        var wall = Wall(0.3f);
        test.Put(wall).Position = new(along, 0, -0.1f);
        test.Run(1);
        Assert.Equal(fades, wall.Opacity < 0.5f);
    }

    [Fact]
    public void A_post_that_hides_a_horse_from_head_to_tail_fades_only_once()
    {
        using var test = new TestWorld();
        test.Put(new Camera(), new CameraBrain(), new SeeThrough());
        var horse = test.Put();
        // The two parts are a metre apart and the post is half a metre wide. When the front part
        // has passed the post, neither is hidden until the hind one arrives, and in that gap the
        // post must not come back.
        horse.Add(new Silhouette { Figure = horse, Parts = [new(0.5f, 1, 0), new(-0.5f, 1, 0)] });
        test.Put(new VirtualCamera { Follow = horse });
        var post = Wall(0.25f);
        test.Put(post).Position = new(1.6f, 0, -0.1f);
        var (before, comesBack) = (1f, 0);
        for (var step = 0; step < 240; step++)
        {
            // This makes 4.8 metres a second, so the gap of half a metre lasts about six steps.
            // After 240 steps the horse has long passed the post.
            horse.Position += new Vector3(0.08f, 0, 0);
            test.Run(1 / 60f);
            // A return is counted when the post was gone in the last step and can be seen in this
            // one.
            if (before <= 0 && post.Opacity > 0) comesBack++;
            before = post.Opacity;
        }
        Assert.Equal(1, comesBack);
    }

    /// <summary>
    /// Someone 60 centimetres wide right before the followed one turns to glass. A metre aside he
    /// hides nothing, and at ten centimetres he is too narrow to matter.
    /// </summary>
    [Theory, InlineData(0.3f, 0, true), InlineData(0.3f, 1, false), InlineData(0.05f, 0, false)]
    public void Who_stands_before_the_followed_one_turns_to_glass_with_his_hat_until_he_moves_on(float halfWidth, float aside, bool fades)
    {
        using var test = new TestWorld();
        test.Put(new Camera(), new CameraBrain(), new SeePast());
        var rider = test.Put();
        rider.Add(new Silhouette { Figure = rider, Parts = [new(0, 0.8f, 0), new(0, 1.4f, 0)] });
        test.Put(new VirtualCamera { Follow = rider });
        var guest = test.Put(OneBone.Doing("Wave"));
        guest.Position = new(aside, 0, -0.2f);
        // The hat is an ordinary view and too narrow to hide much by itself. It has to change
        // because it belongs to the same person as the body.
        View[] views = [new FigureView(Wall(halfWidth).Mesh), new View(Wall(0.1f).Mesh)];
        foreach (var view in views) guest.AddChild("Part").Add(view);
        test.Run(1);
        Assert.All(views, view => Assert.Equal(fades, view.Opacity < 0.6f));
        guest.Position = new(2, 0, -0.2f);
        test.Run(1);
        Assert.All(views, view => Assert.Equal(1, view.Opacity));
    }

    /// <summary>
    /// What is sought is at z = 4, beyond the rider. Someone 2.5 before it fades, but not if it is
    /// not sought or if he is a metre aside, and at half a metre he is so near that he counts as
    /// belonging to it.
    /// </summary>
    [Theory]
    [InlineData(-2.5f, 0, true, true)]
    [InlineData(-2.5f, 0, false, false)]
    [InlineData(-2.5f, 1, true, false)]
    [InlineData(-0.5f, 0, true, false)] // he has a part in it
    public void Who_stands_before_what_the_arrow_points_at_turns_to_glass(float ahead, float aside, bool isSought, bool fades)
    {
        using var test = new TestWorld();
        test.Put(new Camera(), new CameraBrain(), new SeePast());
        var rider = test.Put();
        rider.Add(new Silhouette { Figure = rider, Parts = [new(0, 0.8f, 0), new(0, 1.4f, 0)] });
        test.Put(new VirtualCamera { Follow = rider });
        test.Put(new InSight { HalfWidth = 0.3f, IsSought = isSought }).Position = new(0, 0, 4);
        var guest = test.Put(OneBone.Doing("Wave"));
        guest.Position = new(aside, 0, 4 + ahead);
        FigureView view = new(Wall(0.3f).Mesh);
        guest.AddChild("Part").Add(view);
        test.Run(1);
        Assert.Equal(fades, view.Opacity < 0.6f);
    }

    /// <summary>
    /// The thing is a heap taken in hand, a price, a guest who is served, or a place with nobody at
    /// it. The horse must stand before it and stay there: behind it, or gone after 0.2 seconds, it
    /// does not fade.
    /// </summary>
    [Theory]
    [InlineData("heap", -0.5f, 1, true)]
    [InlineData("heap", -0.5f, 0.2f, false)] // he only passes by
    [InlineData("heap", 0.5f, 1, false)]
    [InlineData("price", -0.5f, 1, true)]
    [InlineData("guest", -1.2f, 1, true)]
    [InlineData("guest", -0.2f, 1, false)] // whom he serves
    [InlineData("nobody", -1.2f, 1, false)]
    public void Who_stays_before_what_the_rider_is_at_turns_to_glass(string work, float ahead, float seconds, bool fades)
    {
        using var test = new TestWorld();
        var eyes = new SeeThrough();
        test.Put(new Camera(), new CameraBrain(), eyes, new SeePast());
        var rider = test.Put();
        rider.Add(new Silhouette { Figure = rider, Parts = [new(0, 0.8f, 0), new(0, 1.4f, 0)], IsUpright = true });
        test.Put(new VirtualCamera { Follow = rider });
        var thing = test.Put();
        thing.Position = new(1.2f, 0, 0);
        if (work == "heap") eyes.TakeInHand(thing);
        else thing.Add(new InSight { HalfWidth = 0.5f, From = work == "price" ? null : [rider.Position] });
        // For a guest a figure is put at the place. Without one, in the case of nobody, there is
        // nothing to be seen there and the horse stays whole.
        if (work == "guest") test.Put(new FigureView(Wall(0.1f).Mesh)).Position = thing.Position;
        var horse = test.Put(OneBone.Doing("Wave"), new Bulk());
        horse.Position = thing.Position + new Vector3(0, 0, ahead);
        FigureView view = new(Wall(0.3f).Mesh);
        horse.AddChild("Part").Add(view);
        test.Run(seconds);
        // The one that only passes by leaps three metres aside after its short stay, and the
        // others stand where they are for the rest of the time.
        horse.Position += new Vector3(seconds < 1 ? 3 : 0, 0, 0);
        test.Run(0.3f);
        Assert.Equal(fades, view.Opacity < 0.6f);
    }

    [Theory, InlineData(1.2f, true), InlineData(0.6f, false)]
    public void Who_hides_the_riders_horse_turns_to_glass_though_his_own_face_is_seen_above(float height, bool fades)
    {
        using var test = new TestWorld();
        test.Put(new Camera(), new CameraBrain(), new SeePast()).Position = new(0, 1.4f, -9);
        var horse = test.Put();
        // Two parts, at 1.8 and 2.3, are above the guest in both cases. From an eye at 1.4,
        // straight lines to the other five pass below a top at 1.2, so most of horse and rider is
        // hidden. A top at 0.6 covers just the two lowest.
        Vector3[] parts = [new(0, 1.8f, 0), new(0, 2.3f, 0), new(0, 1.1f, 0.5f), new(0, 1, -0.5f), new(0, 0.9f, 0), new(0, 0.3f, 0.5f), new(0, 0.3f, -0.5f)];
        horse.Add(new Silhouette { Figure = horse, Parts = parts });
        test.Put(new VirtualCamera { Follow = horse, FollowOffset = new(0, 1.4f, -9) });
        var guest = test.Put(OneBone.Doing("Wave"));
        // The wall of the figure is four metres high, so sinking it by that much puts its upper
        // edge at the height given.
        guest.Position = new(0, height - 4, -1);
        FigureView view = new(Wall(0.5f).Mesh);
        guest.AddChild("Part").Add(view);
        test.Run(1);
        Assert.Equal(fades, view.Opacity < 0.6f);
    }

    [Fact]
    public void Who_gets_on_a_horse_stays_whole_with_it_while_its_mane_is_before_him()
    {
        using var test = new TestWorld();
        test.Put(new Camera(), new CameraBrain(), new SeePast());
        var horse = test.Put(OneBone.Doing("Wave"));
        FigureView mane = new(Wall(0.5f).Mesh);
        // The mane is wide enough and near enough to hide the rider, and would turn to glass if it
        // belonged to somebody else. It stays whole because he sits under the same horse.
        horse.AddChild("Mane", new(0, 0, -0.3f)).Add(mane);
        var rider = horse.AddChild("Rider");
        rider.Add(new Silhouette { Figure = rider, Parts = [new(0, 0.8f, 0), new(0, 1.4f, 0)] });
        test.Put(new VirtualCamera { Follow = rider });
        test.Run(1);
        Assert.Equal(1, mane.Opacity);
    }

    /// <summary>How much all that stands shades the ground is worked out anew for each thing that comes, which takes as long as a few pictures.</summary>
    [Fact]
    public void A_horse_that_comes_into_view_again_does_not_shade_the_ground_for_good()
    {
        using var test = new TestWorld();
        FigureView coat = new(Wall(1).Mesh);
        coat.Instance.Worn = 3; // the line of its material in the last picture
        test.Put(coat);
        // The version would rise if the coming of the coat had started the work again. That it is
        // still 0 right after the Put shows that a figure with a line from an earlier picture is
        // not taken for a new thing that stands.
        Assert.Equal(0, test.World.Views.GroundVersion);
    }

    /// <summary>
    /// The detail is at the origin. Someone four metres before it vanishes altogether and does not
    /// turn to glass. Within a metre he has a part in it and stays, and so does the followed one
    /// wherever he is.
    /// </summary>
    [Theory, InlineData(-4, false, true), InlineData(-1, false, false), InlineData(0, false, false), InlineData(-4, true, false)]
    public void Who_passes_before_a_detail_is_not_seen_unless_he_has_a_part_in_it_or_is_the_followed_one(float ahead, bool isFollowed, bool fades)
    {
        using var test = new TestWorld();
        test.Put(new Camera(), new CameraBrain(), new SeePast());
        var guest = test.Put(OneBone.Doing("Wave"));
        guest.Add(new Silhouette { Figure = guest, Parts = [new(0, 0.8f, 0), new(0, 1.4f, 0)] });
        test.Put(new VirtualCamera { Follow = isFollowed ? guest : test.Put(), Detail = Vector3.Zero });
        guest.Position = new(2.5f, 0, ahead);
        FigureView view = new(Wall(0.3f).Mesh);
        guest.AddChild("Part").Add(view);
        test.Run(1);
        Assert.Equal(fades ? 0 : 1, view.Opacity);
    }

    /// <summary>
    /// The roof covers x from 1 to 3 and so does not hide the detail itself. It has to go because
    /// it is near the eye and takes up much of the picture, which holds just while there is a
    /// detail and while the roof is well before it.
    /// </summary>
    [Theory, InlineData(-3, true, true), InlineData(-3, false, false), InlineData(-1, true, false), InlineData(1, true, false)]
    public void No_roof_fills_the_picture_of_a_detail_that_the_camera_has_come_nearer_for(float ahead, bool isNear, bool fades)
    {
        using var test = new TestWorld();
        test.Put(new Camera(), new CameraBrain(), new SeeThrough());
        test.Put(new VirtualCamera { Follow = test.Put(), FollowOffset = new(0, 3, -6.6f), Detail = isNear ? Vector3.Zero : null });
        var roof = Wall(1);
        test.Put(roof).Position = new(2, 0, ahead);
        test.Run(1);
        Assert.Equal(fades, roof.Opacity < 0.5f);
    }

    /// <summary>
    /// The lamp is 20 centimetres wide and stands 0.9 aside, so it hides nothing. It goes when it
    /// is 1.6 before the detail, and stays at 0.5 or when the camera follows without a detail.
    /// </summary>
    [Theory, InlineData(0.9f, -1.6f, true, true), InlineData(0.9f, -1.6f, false, false), InlineData(0.9f, -0.5f, true, false)]
    public void No_lamp_stands_before_the_head_of_a_horse_that_the_camera_has_come_nearer_for(float aside, float ahead, bool isNear, bool fades)
    {
        using var test = new TestWorld();
        test.Put(new Camera(), new CameraBrain(), new SeeThrough());
        test.Put(new VirtualCamera { Follow = test.Put(), FollowOffset = new(0, 3, -6.6f), Detail = isNear ? new(0, 1.3f, 0) : null });
        var lamp = Wall(0.1f);
        test.Put(lamp).Position = new(aside, 0, ahead);
        test.Run(1);
        Assert.Equal(fades, lamp.Opacity < 0.5f);
    }

    /// <summary>
    /// The pole is ten centimetres wide, less than what may stand before the followed one, yet it
    /// fades before a face. It stays when it is 0.8 aside, or when the face is 20 metres away from
    /// the followed one.
    /// </summary>
    [Theory, InlineData(0, 3, true), InlineData(0.8f, 3, false), InlineData(0, 20, false)]
    public void A_face_near_the_followed_one_is_seen_past_a_pole(float aside, float away, bool fades)
    {
        using var test = new TestWorld();
        test.Put(new Camera(), new CameraBrain(), new SeeThrough());
        test.Put(new VirtualCamera { Follow = test.Put() });
        test.Put(new InSight { Offset = new(0, 1.4f, 0), HalfWidth = 0.3f }).Position = new(away, 0, 0);
        var pole = Wall(0.05f);
        test.Put(pole).Position = new(away + aside, 0, -0.6f);
        test.Run(1);
        Assert.Equal(fades, pole.Opacity < 0.5f);
    }

    /// <summary>
    /// A wall behind what is shown does not matter, and one before it makes the camera turn. A wall
    /// that is invisible for the moment still counts, unless it is leaving, for then it will not
    /// come back into the picture.
    /// </summary>
    [Theory]
    [InlineData(3, 1, false, false)]
    [InlineData(-1, 1, false, true)]
    [InlineData(-1, 0, false, true)] // it has only made room for the rider, and comes back
    [InlineData(-1, 0, true, false)]
    public void The_camera_comes_close_from_a_side_that_is_free(float ahead, float opacity, bool isLeaving, bool turns)
    {
        using var test = new TestWorld();
        var shown = new InSight { HalfWidth = 0.3f };
        test.Put(shown);
        var wall = Wall(0.5f);
        test.Put(wall).Position = new(0, 0, ahead);
        (wall.Opacity, wall.IsLeaving) = (opacity, isLeaving);
        var (vantage, wished) = (new Vantage(test.World), new Vector3(0, 0.5f, -5));
        var found = vantage.Find(shown, wished);
        // The wish is kept when nothing is in its way, so a distance of more than a tenth means
        // that another side was chosen. Whichever it is, it must be free when looked at again.
        Assert.Equal(turns, Vector3.Distance(found, wished) > 0.1f);
        Assert.True(vantage.Look(shown, found).IsFree);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Who_stands_before_a_great_moment_is_not_seen_unless_it_is_about_him(bool isAboutHim)
    {
        using var test = new TestWorld();
        test.Put(new Camera(), new CameraBrain(), new SeePast());
        var guest = test.Put(OneBone.Doing("Wave"));
        guest.Position = new(0, 0, -1);
        FigureView view = new(Wall(0.5f).Mesh);
        guest.AddChild("Part").Add(view);
        // Who names those whom the moment is about. The guest stands right before it and vanishes,
        // unless he is one of them.
        var shown = test.Put(new InSight { HalfWidth = 0.2f, Who = isAboutHim ? [guest] : [] });
        test.Put(new VirtualCamera { Follow = shown, FollowOffset = new(0, 0.5f, -5) });
        test.Run(1);
        Assert.Equal(isAboutHim ? 1 : 0, view.Opacity);
    }

    [Theory]
    [InlineData(1, 0, false, 0)] // in the midst of it
    [InlineData(1, 0, true, 1)]
    [InlineData(1.5f, -4, false, 0)] // beside the line of sight, at the edge of the picture
    [InlineData(3, 0, false, 1)] // on the road beyond
    public void Nobody_else_is_seen_on_the_stage_of_a_great_moment(float aside, float ahead, bool isAboutHim, float opacity)
    {
        using var test = new TestWorld();
        test.Put(new Camera(), new CameraBrain(), new SeePast());
        var guest = test.Put(OneBone.Doing("Wave"));
        guest.Position = new(aside, 0, ahead);
        FigureView view = new(Wall(0.3f).Mesh);
        guest.AddChild("Part").Add(view);
        // The stage reaches two metres around the moment. At 1 aside the guest is on it, and at 3
        // he is off it and stays. At (1.5, -4) he is off it too, but only a metre from the eye in
        // depth, and goes.
        InSight moment = new() { HalfWidth = 0.2f, Stage = 2, Who = isAboutHim ? [guest] : [] };
        test.Put(new VirtualCamera { Follow = test.Put(moment), FollowOffset = new(0, 0.5f, -5), Moment = moment });
        test.Run(1);
        Assert.Equal(opacity, view.Opacity);
    }

    /// <summary>A load follows who walks, not his bones.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void Who_leaves_the_stage_of_a_great_moment_takes_his_load_along_and_brings_it_back(bool isRider)
    {
        using var test = new TestWorld();
        test.Put(new Camera(), new CameraBrain(), new SeePast());
        var carrier = test.Put(isRider ? new CharacterBody() : new Walker());
        carrier.Position = new(1, 0, 0);
        var figure = carrier.AddChild("Figure");
        figure.Add(OneBone.Doing("Wave"));
        FigureView body = new(Wall(0.3f).Mesh);
        figure.AddChild("Part").Add(body);
        View bucket = new(Wall(0.1f).Mesh);
        // The load hangs from the carrier and not from the figure with the bones, so looking for
        // views under the figure alone would leave a bucket floating in the air.
        carrier.AddChild("Stack").Add(bucket);
        InSight moment = new() { HalfWidth = 0.2f, Stage = 2 };
        VirtualCamera camera = new() { Follow = test.Put(moment), FollowOffset = new(0, 0.5f, -5), Moment = moment };
        test.Put(camera);
        test.Run(1);
        Assert.Equal((0, 0), (body.Opacity, bucket.Opacity));
        // With the moment over, body and load have to come back together, as both are hidden for
        // the same reason.
        camera.Moment = null;
        test.Run(1);
        Assert.Equal((1, 1), (body.Opacity, bucket.Opacity));
    }

    [Fact]
    public void A_hall_stays_around_what_is_seen_in_it()
    {
        using var test = new TestWorld();
        test.Put(new Camera(), new CameraBrain(), new SeeThrough());
        test.Put(new VirtualCamera { Follow = test.Put() });
        // This spot is inside the bounds of the hall, which reach from x = 1 to 4 and from z = -1
        // to 5, although its front wall at z = -1 stands between the spot and the camera. The
        // followed one at the origin is outside them.
        test.Put(new InSight { HalfWidth = 0.4f }).Position = new(2, 0, 0);
        Vertex At(float x, float y, float z) => new() { Position = new(x, y, z) };
        var hall = new View(new Mesh([At(1, 0, -1), At(1, 2, -1), At(4, 2, -1), At(4, 0, 5)], [0, 1, 2, 0, 2, 3])) { ShadesGround = true };
        test.Put(hall);
        test.Run(1);
        Assert.Equal(1, hall.Opacity);
    }

    /// <summary>Nor does any of it stay around the room that is made for him.</summary>
    [Theory, InlineData(-10, 0), InlineData(-5, 1)]
    public void No_roof_dwarfs_the_rider_even_beside_him(float roofAt, float seen)
    {
        using var test = new TestWorld();
        test.Put(new Camera(), new CameraBrain(), new SeeThrough());
        // The eye is at z = -13. A roof at -10 is three metres before it and would fill much of
        // the picture, so it goes without a rest. One at -5 is eight metres away and stays whole.
        test.Put(new VirtualCamera { Follow = test.Put(), FollowOffset = new(0, 2, -13) });
        var roof = Wall(3);
        test.Put(roof).Position = new(3.5f, 0, roofAt); // it hides nobody
        test.Run(1);
        Assert.Equal((seen, seen > 0), (roof.Opacity, roof.IsVeil));
    }

    [Fact]
    public void The_camera_flies_through_nothing_that_can_be_seen()
    {
        using var test = new TestWorld();
        var eye = test.Put(new Camera(), new CameraBrain(), new SeeThrough());
        var camera = new VirtualCamera { Follow = test.Put(), FollowOffset = new(0, 2, -13) };
        test.Put(camera);
        var roof = Wall(3);
        test.Put(roof).Position = new(3.5f, 0, -6); // it hides nobody
        test.Run(1);
        Assert.Equal(1, roof.Opacity);
        // The camera moves on by 0.1 in each step, about six metres a second. The loop asks for
        // the place of the eye itself and not for the offset, so it ends when the eye has really
        // come level with the roof.
        for (var step = 0; eye.Position.Z < roof.Object.Position.Z; step++)
        {
            camera.FollowOffset = new(0, 2, -13 + 0.1f * step);
            test.Run(1 / 60f);
        }
        // The roof has to be nearly gone by the time the eye is there, so the fading must begin
        // well before that.
        Assert.True(roof.Opacity < 0.3f);
    }

    /// <param name="halfWidth">To each side.</param>
    /// <param name="shelf">How high a board sticks out of it towards the camera.</param>
    private static View Wall(float halfWidth, float shelf = 0)
    {
        // Just x is scaled by the half width, so all walls are four metres high and have a board
        // 0.6 deep, whatever their width.
        Vertex At(float x, float y, float z = 0) => new() { Position = new(x * halfWidth, y, z) };
        // The first four corners are the upright wall, and the last four the board that goes from
        // it towards lesser z. With a shelf of 0 the board lies flat on the ground and hides
        // nothing.
        Vertex[] corners = [At(-1, 0), At(-1, 4), At(1, 4), At(1, 0), At(-1, shelf), At(-1, shelf, -0.6f), At(1, shelf, -0.6f), At(1, shelf)];
        return new(new Mesh(corners, [0, 1, 2, 0, 2, 3, 4, 5, 6, 4, 6, 7])) { ShadesGround = true };
    }
}
