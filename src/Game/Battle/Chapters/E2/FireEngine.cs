using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E2;

/// <summary>It has seen what Jack holds, and has been looking forward to this all its life.</summary>
[Resource("Props/FireEngine")]
sealed class FireEngine : Belonging<FireEngineModel>
{
    protected override Vector3 Size => new(4.4f, 3.4f, 6.4f);
    protected override bool IsAlive => true;
}
