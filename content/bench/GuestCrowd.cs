/*
 * Keeps 60 guests moving between 12 places that all list each other as next destinations. Fill
 * installs the services, builds the places and the factory in a yard, adds the yard to the world
 * and only then creates the guests.
 */
using Content.Guests;

namespace Content.Bench;

/// <summary>60 guests who go from place to place, 12 of them, without end.</summary>
internal static class GuestCrowd
{
    private const int Places = 12, Guests = 60;

    public static void Fill(World world)
    {
        new MessagingServiceInstaller().Install(world.Container);
        new PoolInstaller().Install(world.Container);
        var yard = new SceneObject("Yard");
        yard.Add(new Ground { Low = new(-40), High = new(40) });
        // One list for all: each place is given it while it is still growing. Handing over a copy
        // would leave the first place without destinations.
        var places = new List<ActorInteractablePlace>();
        for (var i = 0; i < Places; i++)
        {
            var place = yard.AddChild("Place");
            // Four in a row: place 7 stands at x = 24, z = 0.
            place.Position = new(i % 4 * 16 - 24, 0, i / 4 * 16 - 16);
            place.Add(new Obstacle { Shape = Shape.Box(3, 1, 1) });
            places.Add(place.Add(new ChainActorInteractablePlace
            {
                ActorHolder = GuestQueue.Add(place, new(0, 0, 1.5f), QueueSpots.Line(Guests / Places + 2)),
                NextDestinations = places,
                InteractionChain = new(place.Add(new DelayInteractionBehavior { Delay = 3 })),
            }));
        }
        // The template has an empty mesh, so the guests cost logic but bring no geometry.
        var factory = yard.Add(new CustomerActorFactory
        {
            CustomersWorldHolder = yard,
            Destinations = places,
            ActorTemplate = GuestTemplate.Make([new(new Mesh([], []), 1)]),
        });
        world.Lasting.Add(yard);
        for (var i = 0; i < Guests; i++) factory.Create();
    }
}
