/// <summary>
/// Tests WaterPump: while somebody stands in its area it pumps balls of 10 litres and sends each
/// along a path to the emptiest trough with room. Only troughs whose place is built take part; the
/// others stay endless and their pipes hidden. Build sets up the pump with nothing built, so a test
/// first builds the places it needs, then lets visitors enter and leave and reads the litres.
/// </summary>
public class PumpTests
{
    /// <summary>Troughs as (capacity, litres); a ball takes 2 s to pump and 1 s to arrive.</summary>
    public static TheoryData<string, (float, float)[], float, float[]> Fillings => new()
    {
        { "too short for a ball", [(100, 0)], 1.5f, [0] },
        { "a ball for each full turn", [(100, 0)], 5, [20] },
        { "what is on its way counts", [(100, 30), (100, 30)], 4.5f, [40, 40] },
        { "up to the brim", [(100, 95)], 9, [100] },
        { "a small full trough gets nothing", [(10, 10), (100, 50)], 4.5f, [10, 70] },
    };

    /// <summary>
    /// In the last row the small trough holds less than the other but is full, so both balls go to
    /// the large one: 50 + 20 = 70. From 95 litres a ball adds only the 5 that fit.
    /// </summary>
    [Theory, MemberData(nameof(Fillings))]
    public void Water_goes_to_the_emptiest_trough_that_has_room(string what, (float, float)[] troughs, float seconds, float[] liters)
    {
        using var shop = new Workshop();
        var pump = Build(shop, troughs);
        var rider = shop.Somebody();
        foreach (var pipe in pump.Connections) pipe.Place.Build();
        shop.Enter(rider, seconds);
        // The wait lets a ball that was sent before the rider left arrive and be counted.
        shop.Leave(rider, andWait: 5);
        Assert.True(liters.SequenceEqual(pump.Connections.Select(pipe => pipe.LiquidHolder.CurrentLiters)), what);
    }

    [Fact]
    public void Only_built_places_depend_on_the_pump_and_a_passer_by_does_not_stop_it()
    {
        using var shop = new Workshop();
        var pump = Build(shop, (100, 0), (100, 0));
        var helper = shop.Somebody();
        var rider = shop.Somebody();
        var (first, second) = (pump.Connections[0], pump.Connections[1]);
        shop.Enter(helper, 3);
        Assert.False(pump.IsPumping);

        second.Place.Build();
        shop.Enter(rider, 0.2f);
        shop.Leave(rider, andWait: 3.2f);
        Assert.Equal((true, false, false, true), (first.LiquidHolder.Infinity, first.Pipe.Active, second.LiquidHolder.Infinity, second.Pipe.Active));
        // 3.4 s after the place was built, one ball has been pumped in 2 s and has arrived 1 s
        // later, while helper, who has not left, keeps the pump going.
        Assert.Equal((true, 10), (pump.IsPumping, second.LiquidHolder.CurrentLiters));
    }

    [Fact]
    public void Switched_off_it_leaves_endless_troughs_and_forgets_the_water_on_its_way()
    {
        using var shop = new Workshop();
        var pump = Build(shop, (10, 0));
        var trough = pump.Connections[0].LiquidHolder;
        pump.Connections[0].Place.Build();
        shop.Enter(shop.Somebody(), 2.5f);
        // At 2.5 s the ball is still on its way, but its 10 litres will fill the trough, so no
        // work is left.
        Assert.False(pump.HasWork);
        pump.Object.Active = false;
        shop.Run(2);
        Assert.True(trough.Infinity);
        pump.Object.Active = true;
        Assert.Equal((false, 0, true), (trough.Infinity, trough.CurrentLiters, pump.HasWork));
    }

    private static WaterPump Build(Workshop shop, params (float Capacity, float Liters)[] troughs)
    {
        var path = shop.Put(new SplinePathPlayer { Path = new([default, Vector3.UnitX]), DefaultSpeedSettings = new(1, 1, Curve.Line()) });
        return shop.Put(new WaterPump
        {
            UniqueID = "pump",
            InteractableArea = shop.Area,
            SiphonHandle = shop.Thing(),
            WaterPrefab = new("Ball", _ => { }),
            Connections = [.. troughs.Select(Connect)],
        });

        PipeConnection Connect((float Capacity, float Liters) trough)
        {
            // Troughs begin endless and pipes switched off, so a finite trough or a visible pipe
            // shows that the pump has acted.
            var water = new LiquidHolder { Type = LiquidType.Water, Capacity = trough.Capacity, StartLiters = trough.Liters, Infinity = true };
            return new(new TestBuilder(), shop.Put(water), path, shop.Thing().Off());
        }
    }
}
