using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E2;

/// <summary>It has seen what Jack holds, and has been looking forward to this all its life.</summary>
[Resource("Props/FireElephant")]
sealed class FireElephant : Belonging<FireElephantModel>
{
    protected override Vector3 Size => new(4.8f, 3.4f, 5.2f);
    protected override bool IsAlive => true;
}
