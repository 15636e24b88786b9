using Game.Ai.Behaviours;

namespace Game.Ai.Minds;

/// <summary>Stands there, and lets itself be shot at.</summary>
[Resource("11AI/Training/Training0")]
sealed class Dummy : Mind
{
    protected override SceneObject[] Branches => [Do("stand", new BTRotateTurret { interval = 4 })];
}
