/*
 * Turns an amount of currency into a burst of flying pieces. Both DropResource methods make an
 * array with one amount per piece, and Drop does the rest. It enters the sum in ResourcesUnderWay,
 * spawns a pooled burst and publishes a message for each piece that flies. When the burst
 * despawns, GiveBack lands the pieces that were never announced.
 */
namespace GameModules.BreakableSystem;

internal sealed class ResourceDropperService(
    World world, IPoolService poolService, IParticleProcessorService particleProcessor, IMessagingClient messagingClient, ResourcesUnderWay underWay)
    : IResourceDropperService
{
    public void DropResource(Template resourceParticlePrefab, StageResource resource, SceneObject placePoint, float delay = 0) =>
        Drop(resource.Currency, resourceParticlePrefab,
            IncomePoolableParticle.RepeatIncome(resource.ResourceCapacity.IncomePerItem, resource.ResourceCapacity.Count), placePoint, delay);

    public void DropResource(
        CurrencyData currencyData,
        Template resourceParticlePrefab,
        PlaceValueNumberInt income,
        int partsCount,
        SceneObject placePoint,
        float delay = 0) =>
        Drop(currencyData, resourceParticlePrefab, IncomePoolableParticle.DivideIncome(income, partsCount), placePoint, delay);

    private void Drop(CurrencyData currency, Template template, PlaceValueNumberInt[] amounts, SceneObject placePoint, float delay)
    {
        // No pieces means that nothing is entered and no burst is taken from the pool.
        if (amounts.Length == 0) return;
        PlaceValueNumberInt sum = 0;
        foreach (var amount in amounts) sum += amount;
        underWay.Add(new(currency.CurrencyType, sum));

        // Counts the announced pieces and is shared by Fly and GiveBack. With five pieces of 10
        // and a burst cut short after index 2 it is 3, so GiveBack lands indexes 3 and 4, 20 in
        // all.
        var told = 0;
        var burst = poolService.Spawn<IncomePoolableParticle>(template, placePoint.Position, Quaternion.Identity);
        burst.OnDespawned += GiveBack;
        world.Routines.Start(particleProcessor.ProcessParticle(burst.Particle, amounts.Length, delay, Fly), burst.Object);

        void Fly(int index, ParticleInfo particle)
        {
            // Relies on pieces coming in rising order, as it counts all earlier ones as announced
            // too.
            told = index + 1;
            messagingClient.Publish(new OnResourceUIVisualize(currency, particle.RelativePosition, amounts[index]));
        }

        void GiveBack(IncomePoolableParticle one)
        {
            // The burst is used again from the pool, and a handler left on it would also run at
            // the end of a later drop.
            one.OnDespawned -= GiveBack;
            for (; told < amounts.Length; told++) underWay.Land(new(currency.CurrencyType, amounts[told])); // pieces that were cut short
            poolService.Despawn(one);
        }
    }
}
