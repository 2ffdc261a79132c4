namespace Kestrum.Infrastructure.Application;

public interface IDestroyManual
{
    void Destroy();
}
