/*
 * Lets a loading screen come and go, gradually or at once.
 */
namespace Kestrum.SceneFader;

public interface ISceneFaderAnimation
{
    IProgressOperation Show();

    void ShowImmediately();

    IProgressOperation Hide();

    void HideImmediately();
}
