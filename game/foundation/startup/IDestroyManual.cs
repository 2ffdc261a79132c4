/*
 * Teardown called by hand, as LevelInitializer does from its Dispose.
 */
namespace Kestrum.Infrastructure.Application;

internal interface IDestroyManual
{
    void Destroy();
}
