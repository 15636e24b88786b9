/*
 * Logs its own object's name and that of whatever enters, read before the lambda runs.
 */
namespace Game.DevTools.Trials;

/// <summary>Tells who comes in.</summary>
sealed class TriggerTest : Component, ITriggerListener
{
    public void OnTriggerEnter(Collider other)
    {
        var name = other.Object.Name;
        DLog.L(() => $"{Object.Name}TriggerEnter{name}");
    }
}
