using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E4;

/// <summary>It can't resist a lamp either, and has brought one.</summary>
[Resource("Levels/GreatMoth")]
sealed class GreatMoth : Belonging<GreatMothModel>
{
    protected override Vector3 Size => new(6, 3, 4);
    protected override bool IsAlive => true;
}
