namespace Kestrum.Core.Input;

public sealed class InputInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<SteeringHolds>();
        container.Bind<IInputBasicService, InputBasicService>().AtOnce();
        container.Bind<IInputDragService, InputDragService>().AtOnce();
        container.Bind<ISwipeDirectionsService, Swipe4DirectionsService>();
        container.Bind<IInputSwipeService, InputSwipeService>().AtOnce();
    }
}
