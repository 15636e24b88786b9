using Game.Ai.Behaviours;

namespace Game.Ai.Minds;

/// <summary>Never shoots. It steals, and races from hole to hole with it; but it always comes back to the cheese.</summary>
[Resource("11AI/Level0/BTAI_2_Thief")]
sealed class Thief : Mind
{
    protected override SceneObject[] Branches => [Do("scurry", new BTScurry())];
}
