/*
 * Plays particle effects on entry and stops those still alive on exit, asking for a clear only
 * when the exit is immediate.
 */
namespace GameCore.Feel;

internal sealed class VFXFeelModule(params ParticleEmitter[] vfxObjects) : IFeelModule
{
    public void Enter(FeelController controller)
    {
        foreach (var effect in vfxObjects) effect.Play();
    }

    public void Exit(bool immediate)
    {
        foreach (var effect in vfxObjects)
            if (effect.IsAlive()) effect.Stop(clear: immediate);
    }
}
