/*
 * Hands the given name straight to the scene loader, so the caller picks the level.
 */
namespace Game.DevTools.Trials;

sealed class LoadExamples : Component
{
    public void LoadExample(string level) => Scene.Load(level);
}
