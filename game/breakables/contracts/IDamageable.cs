/*
 * Adds health events to IHittable, each passing the thing itself and the blow's
 * DamageableEventArgs.
 */
namespace GameModules.BreakableSystem;

public delegate void DamageableEventHandler(IDamageable sender, DamageableEventArgs args);

public interface IDamageable : IHittable
{
    event DamageableEventHandler? OnHealthUpdate, OnHealthOver;
}
