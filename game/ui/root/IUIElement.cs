/*
 * Adds to a chain element a preparation that is followed as an operation.
 */
namespace GameCore.UISystem;

public interface IUIElement : IUIChainElement
{
    IProgressOperation Initialize();
}
